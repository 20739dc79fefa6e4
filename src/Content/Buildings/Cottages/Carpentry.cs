using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Cottages;

/// <summary>The parts that country houses are put together from.</summary>
internal static class Carpentry
{
    public const int Timber = 0x9A6038;
    public const int Hay = 0xFFD868;

    extension(MeshKit kit)
    {
        /// <summary>Builds on each of the four walls of a house, in a frame whose z points out of the wall.</summary>
        public void Walls(float width, float depth, Action<int> build) => kit.Around(4, side =>
        {
            using (kit.At(Vector3.Forward * (side % 2 == 0 ? depth : width) / 2))
                build(side);
        });

        /// <summary>Walls with their gables and a roof whose ridge runs along z.</summary>
        public void GabledHouse(Vector3 size, float rise, Paint wall, Paint roof)
        {
            var half = size.X / 2;
            kit.Block(default, new(size.X + 0.2f, 0.45f, size.Z + 0.2f), Paint.Bricks(Stone.Darker(0.15f)), 0.06f);
            kit.Prism([new(-half, 0), new(half, 0), new(half, size.Y), new(0, size.Y + rise), new(-half, size.Y)], size.Z, wall);
            kit.Legs(Vector3.Up * 0.45f, size with { X = size.X - 0.15f, Y = size.Y - 0.45f, Z = size.Z - 0.15f }, 0.26f, Plaster);
            kit.Mirrored(() => kit.RoofSlope(new(0, size.Y + rise), new(half + 0.45f, size.Y - rise / half * 0.45f), size.Z + 0.8f, roof));
            Vector3 ridgeEnd = new(0, size.Y + rise + 0.18f, size.Z / 2 + 0.45f);
            kit.Rod(ridgeEnd with { Z = -ridgeEnd.Z }, ridgeEnd, 0.17f, roof.Lighter(0.25f));
        }

        /// <summary>Overlapping rows of shingles between two points of the xy plane.</summary>
        public void RoofSlope(Vector2 top, Vector2 eaves, float depth, Paint paint)
        {
            var (length, fall) = (Vector2.Distance(top, eaves), Mathx.Atan2(eaves.Y - top.Y, eaves.X - top.X));
            var rows = (int)(length / 0.7f);
            using var slope = kit.At(new((top + eaves) / 2, 0), roll: fall);
            kit.Box(default, new(length, 0.16f, depth - 0.1f), Plaster, 0.03f);
            kit.Row(rows, length / rows, row =>
            {
                using (kit.At(Vector3.Up * 0.14f, roll: 7))
                    kit.Box(default, new(length / rows + 0.12f, 0.12f, depth), paint.Lighter(row % 2 * 0.1f));
            });
        }

        /// <summary>A window with shutters and a flower box.</summary>
        public void Casement(Vector3 center, Paint shutters)
        {
            using var wall = kit.At(center);
            kit.Box(default, new(0.95f, 1.1f, 0.14f), White, 0);
            kit.Row(2, 0.4f, _ => kit.Sheet(Vector3.Forward * 0.08f, 0.34f, 0.9f, Paint.Pane(0x58A8E8)));
            kit.Sheet(new(0, 0.12f, 0.1f), 0.8f, 0.06f, White);
            kit.Row(2, 1.3f, _ => kit.Box(default, new(0.34f, 1.05f, 0.1f), shutters, 0));
            kit.Slab(new(0, -0.72f, 0.14f), new(1, 0.2f, 0.24f), Timber);
            kit.Row(3, 0.3f, i => kit.Slab(new(0, -0.52f, 0.16f), new(0.3f, 0.2f, 0.24f), i == 1 ? Gold : Pink, 0.6f));
        }

        public void PlankDoor(Vector3 foot, Paint paint)
        {
            kit.Block(foot, new(1.25f, 2.2f, 0.26f), Plaster);
            kit.Block(foot + Vector3.Forward * 0.05f, new(1, 2.05f, 0.26f), Paint.Stripes(paint));
            kit.Box(foot + new Vector3(0.32f, 1, 0.2f), new(0.1f), Paint.Gloss(Gold), 0);
        }

        /// <summary>A cup of petals round a bright heart.</summary>
        public void Blossom(Vector3 foot, float radius, Paint petals)
        {
            kit.Drum(foot, radius * 0.35f, radius * 0.75f, petals, 6, radius);
            kit.Spot(foot + Vector3.Up * (radius * 0.75f + 0.01f), radius * 0.42f, Hay, 5);
        }

        /// <summary>A square deck whose boards end at a height, with a low rail all round.</summary>
        public void Gallery(float width, float height)
        {
            kit.Block(Vector3.Up * (height - 0.2f), new(width, 0.2f, width), Paint.Planks(Wood));
            kit.Walls(width - 0.15f, width - 0.15f, _ =>
            {
                kit.Slab(Vector3.Up * (height + 0.5f), new(width, 0.08f, 0.1f), Plaster);
                kit.Row((int)width + 1, (width - 0.15f) / (int)width, _ => kit.Slab(Vector3.Up * height, new(0.08f, 0.5f, 0.08f), Plaster));
            });
        }
    }

    public static Solid Deck(float width, float height) => Solid.Floor(Vector3.Up * (height - 0.2f), new(width, 0.2f, width));

    public static Solid Body(float width, float height, float depth) => Solid.Floor(Vector3.Zero, new(width, height, depth));
}
