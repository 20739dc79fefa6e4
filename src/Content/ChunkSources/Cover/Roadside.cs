namespace Vantors.Content.ChunkSources.Cover;

/// <summary>Puts up what a source lists along a route: single nodes, strips of ground, and rows.</summary>
internal sealed class Roadside(Route route, NodeTree tree)
{
    /// <summary>How far strips and rows reach beyond the route's ends, unless they say otherwise.</summary>
    private const float Overrun = 48;

    /// <summary>Ground that is no deeper is a deck, with air below it.</summary>
    private const float Thin = 2;

    private const float Slack = 0.05f;

    public void AddAll(SourceValue? lines)
    {
        foreach (var line in lines?.Items ?? [])
        {
            var members = line.Content as Dictionary<string, SourceValue> ?? [];
            if (members.ContainsKey("pave"))
                Properties.Use(line, AddStrip);
            else if (members.ContainsKey("row"))
                Properties.Use(line, AddRow);
            else
                tree.AddBent(line, route.Bend);
        }
    }

    private static IEnumerable<(float From, float To)> Without((float From, float To) span, Vector2 gap) =>
        [(span.From, Math.Min(span.To, gap.X)), (Math.Max(span.From, gap.Y), span.To)];

    private void AddStrip(Properties strip)
    {
        var ground = strip["pave"];
        var tile = ground is null ? Vector3.One : tree.Measure(ground).Size;
        var sides = strip["side"] is { Content: List<SourceValue> } edges
            ? edges.Range
            : new Vector2(strip["side"]?.Number ?? 0) + new Vector2(-0.5f, 0.5f) * (strip["width"]?.Positive ?? tile.Z);
        var (up, depth) = (strip["up"]?.Number ?? 0, strip["depth"]?.Positive ?? tile.Y);
        foreach (var (stretch, from, to) in Spans(strip, Widest).Where(_ => ground is not null))
        {
            var top = stretch.Place(new Vector3((from + to) / 2, up, (sides.X + sides.Y) / 2));
            var drop = Math.Abs(stretch.Place(Vector3.Right * to).Y - top.Y + up);
            var isBank = stretch.Slope != 0 && depth > 2 * drop && depth > Thin;
            Lay(top, stretch.Slope, isBank ? 2 * drop : depth);

            // A deep block would lean out of its place, so a bank is a shallow one on a level one.
            if (isBank)
                Lay(top + Vector3.Down * (drop + Slack), 0, depth);

            void Lay(Vector3 at, float slope, float thickness) => tree.AddBent(ground!, _ => new(at, new(0, stretch.Heading, slope))
            {
                Stretch = new((to - from) / Mathx.Cos(slope) / tile.X, tile.Y > 0 ? thickness / tile.Y : 1, (sides.Y - sides.X) / tile.Z),
            });
        }

        (float, float) Widest(Stretch stretch)
        {
            var (near, far) = (stretch.Mitred(sides.X), stretch.Mitred(sides.Y));
            return (Math.Min(near.From, far.From), Math.Max(near.To, far.To));
        }
    }

    private void AddRow(Properties row)
    {
        var (side, up) = (row["side"]?.Number ?? 0, row["up"]?.Number ?? 0);
        var facing = Vector3.Up * (row["yaw"]?.Number ?? (side < 0 ? 0 : 180));
        var (fits, tilts, step) = (row["fit"]?.Flag ?? false, row["tilt"]?.Flag ?? false, row["step"]?.Positive);
        var pieces = new Queue<RowPiece>(row.Required("row").OneOrMore.Select(piece => ReadPiece(piece, facing, step)));
        var depth = pieces.Count > 0 ? pieces.Max(piece => piece.Depth) : throw row.Place.Error("the row is empty");
        foreach (var (stretch, from, to) in Spans(row, BehindCorner))
        {
            var taken = Take(pieces, to - from, fits);
            var scale = fits ? (to - from) / taken.Sum(piece => piece.Width) : 1;
            var along = from;
            foreach (var piece in taken)
            {
                var width = piece.Width * scale;
                if (piece.Node is { } node)
                    tree.AddBent(node, pose => Stand(stretch, new(along + width / 2, up, side), width, pose.Angles + facing, scale));
                along += width;
            }
        }

        // On the inside of a corner, the row before has taken the corner's plot.
        (float, float) BehindCorner(Stretch stretch) => stretch.Mitred(side) is var (from, to) && from > stretch.From
            ? (from + depth * Math.Abs(Mathx.Sin(stretch.TurnBefore)), to)
            : (from, to);

        // What stands upright on a slope rests on its lower end.
        NodePose Stand(Stretch stretch, Vector3 middle, float width, Vector3 angles, float scale)
        {
            var tilt = tilts ? stretch.Slope : 0;
            var sunk = tilt == 0 && step is null ? Math.Abs(Mathx.Sin(stretch.Slope) / Mathx.Cos(stretch.Slope)) * width / 2 : 0;
            var rotation = Quaternion.Euler(0, stretch.Heading, tilt) * Quaternion.Euler(angles);
            return new(stretch.Place(middle) + Vector3.Down * sunk, rotation.EulerAngles) { Stretch = new(scale / Mathx.Cos(tilt), 1, 1) };
        }
    }

    private RowPiece ReadPiece(SourceValue piece, Vector3 facing, float? step)
    {
        if (piece.Content is float)
            return new RowPiece(null, piece.Positive, 0);

        var size = tree.Measure(piece).Transformed(Matrix4x4.CreateFromQuaternion(Quaternion.Euler(facing))).Size;
        return new RowPiece(piece, step ?? Math.Max(0.5f, MathF.Round(size.X, 1)), step is null ? size.Z : 0);
    }

    /// <summary>The next pieces in turn: as many as have room or, if they are to be fitted, as come nearest to filling it.</summary>
    private static List<RowPiece> Take(Queue<RowPiece> pieces, float room, bool fits)
    {
        var taken = new List<RowPiece>();
        for (; pieces.Peek().Width * (fits ? 0.5f : 1) <= room + Slack; room -= taken[^1].Width)
        {
            taken.Add(pieces.Dequeue());
            pieces.Enqueue(taken[^1]);
        }

        return taken;
    }

    /// <summary>The parts of each stretch that a line covers. At corners it goes as far as <paramref name="reach"/>.</summary>
    private List<(Stretch Stretch, float From, float To)> Spans(Properties line, Func<Stretch, (float From, float To)> reach)
    {
        IEnumerable<(float From, float To)> spans = [(line["from"]?.Number ?? -Overrun, line["to"]?.Number ?? route.Length + Overrun)];
        foreach (var gap in line["gaps"]?.Items.ConvertAll(gap => gap.Range) ?? [])
            spans = spans.SelectMany(span => Without(span, gap));

        return
        [
            .. from span in spans
               from stretch in route.Stretches
               where span.From < Math.Min(span.To, stretch.To) && span.To > stretch.From
               let whole = reach(stretch)
               let start = span.From <= stretch.From ? whole.From : Math.Max(span.From, whole.From)
               let end = span.To >= stretch.To ? whole.To : Math.Min(span.To, whole.To)
               where end - start > Slack
               select (stretch, start, end),
        ];
    }

    /// <param name="Node">Null for a gap.</param>
    private sealed record RowPiece(SourceValue? Node, float Width, float Depth);
}
