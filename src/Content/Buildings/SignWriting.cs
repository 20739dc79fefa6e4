namespace Vantors.Content.Buildings;

/// <summary>Capitals made of strokes, 0.84 high, for words that are read from +z.</summary>
internal static class SignWriting
{
    public const float Pitch = 0.78f;

    private const float BrushWidth = 0.17f;

    private static readonly Vector2 Cell = new(0.125f, 0.14f);

    /// <summary>The strokes of each letter. A stroke lists its points as two digits each: x from 0 to 4 and y from 0 to 6.</summary>
    private static readonly Dictionary<char, string> Strokes = new()
    {
        ['A'] = "002640 1232",
        ['B'] = "00063645443342413000 0333",
        ['C'] = "4536160501103041",
        ['D'] = "00062644422000",
        ['E'] = "46060040 0333",
        ['F'] = "460600 0333",
        ['G'] = "45361605011030414323",
        ['H'] = "0006 4046 0343",
        ['I'] = "2026 1030 1636",
        ['K'] = "0006 460340",
        ['L'] = "060040",
        ['M'] = "0006234640",
        ['N'] = "00064046",
        ['O'] = "100105163645413010",
        ['P'] = "00063645443303",
        ['R'] = "00063645443303 2340",
        ['S'] = "453616050413334241301001",
        ['T'] = "0646 2026",
        ['U'] = "060110304146",
        ['Y'] = "062346 2320",
        ['Z'] = "06460040",
    };

    extension(MeshKit kit)
    {
        /// <summary>Has each stroke of a word drawn, around the origin.</summary>
        public void Trace(string word, Action<Vector3[]> draw)
        {
            // Seen from +z, the reader's right is -x.
            using var readable = kit.Stretched(new(-1, 1, 1));
            kit.Row(word.Length, Pitch, i =>
            {
                foreach (var stroke in Strokes[word[i]].Split(' '))
                    draw([.. stroke.Chunk(2).Select(point => new Vector3(new Vector2(point[0] - '2', point[1] - '3') * Cell, 0))]);
            });
        }

        /// <summary>Paints a word flat on a wall.</summary>
        public void Letter(string word, Vector3 center, float scale, Paint paint)
        {
            using var place = kit.At(center, scale: scale);
            kit.Trace(word, path =>
            {
                foreach (var (from, to) in path.Zip(path.Skip(1)))
                {
                    var along = (to - from).Normalized * BrushWidth * 0.35f;
                    var across = Vector3.Cross(along, Vector3.Forward).Normalized * BrushWidth / 2;
                    var (start, end) = (from - along, to + along);
                    kit.Face(Vector3.Forward, paint, start - across, end - across, end + across, start + across);
                }
            });
        }
    }
}
