using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town;

/// <summary>Shapes that turn up all over the town.</summary>
internal static class TownShapes
{
    extension(MeshKit kit)
    {
        /// <summary>Cloth in white and coloured gores, through (radius, height) points from the bottom up.</summary>
        public void Gores(Vector3 foot, Paint cloth, int sides, params Vector2[] profile)
        {
            using var upright = kit.At(foot, pitch: -90);
            kit.Hull([.. profile.Select(point => new HullSection(point.Y, 0, point.X, point.X))], sides, 1,
                (_, side) => side % 2 == 0 ? cloth : White);
        }

        /// <summary>The top of a parasol or a tent.</summary>
        public void StripedCone(Vector3 foot, float radius, float height, Paint cloth) =>
            kit.Gores(foot, cloth, radius > 2 ? 16 : 8, new(radius, -height * 0.25f), new(radius, 0), new(0, height));

        public void ClockFace(Vector3 center, float radius)
        {
            using var face = kit.At(center, scale: radius);
            kit.Disc(default, 1, 0.1f, Gold);
            kit.Disc(default, 0.84f, 0.13f, White);
            kit.Upright(new(0, 0.28f, 0.15f), 0.12f, 0.7f, Ink);
            kit.Upright(new(-0.2f, 0, 0.15f), 0.5f, 0.12f, Ink);
        }

        /// <summary>A wheel on each side at every axle, for something that heads along x.</summary>
        public void Axles(float gauge, float radius, Paint hub, params float[] axles)
        {
            foreach (var x in axles)
            {
                kit.Disc(new(x, radius, -gauge / 2), radius, gauge, Steel, 10);
                kit.Disc(new(x, radius, -gauge / 2 - 0.03f), radius * 0.6f, gauge + 0.06f, hub, 8);
            }
        }

        /// <summary>A square mast of crossed bars.</summary>
        public void Lattice(float width, float height, Paint paint)
        {
            var panels = (int)(height / width / 1.2f);
            kit.Legs(default, new(width, height, width), width * 0.15f, paint);
            kit.Stack(panels, height / panels, i => kit.Around(4, _ =>
            {
                var x = (i % 2 - 0.5f) * width;
                kit.Bar(new(x, 0, width / 2), new(-x, height / panels, width / 2), width * 0.09f, paint);
            }));
        }
    }
}
