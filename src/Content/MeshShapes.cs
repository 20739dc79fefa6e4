using Vantors.Engine.Drawing;

namespace Vantors.Content;

/// <summary>Shapes that many models need. Most save triangles on what is small, thin or flat.</summary>
internal static class MeshShapes
{
    extension(MeshKit kit)
    {
        /// <summary>A box without a bevel that stands on a point.</summary>
        public void Slab(Vector3 foot, Vector3 size, Paint paint, float taper = 1) => kit.Block(foot, size, paint, 0, taper);

        /// <summary>A thin upright sheet around a point: a picture, a screen, a label.</summary>
        public void Sheet(Vector3 center, float width, float height, Paint paint) => kit.Box(center, new(width, height, 0.02f), paint, 0);

        /// <summary>A rectangle of two triangles that faces +z.</summary>
        public void Upright(Vector3 center, float width, float height, Paint paint)
        {
            var (x, y) = (Vector3.Right * width / 2, Vector3.Up * height / 2);
            kit.Face(Vector3.Forward, paint, center - x - y, center + x - y, center + x + y, center - x + y);
        }

        /// <summary>A round spot on the ground, seen from above.</summary>
        public void Spot(Vector3 center, float radius, Paint paint, int sides = 12) => kit.Face(
            Vector3.Up, paint,
            [.. Enumerable.Range(0, sides).Select(i => center + Quaternion.Yaw(i * 360f / sides) * Vector3.Forward * radius)]);

        /// <summary>A thin bar between two points.</summary>
        public void Bar(Vector3 from, Vector3 to, float thickness, Paint paint) => kit.Beam(from, to, thickness, paint, 0);

        /// <summary>An upright cylinder with sharp edges that stands on a point.</summary>
        public void Drum(Vector3 foot, float radius, float height, Paint paint, int sides = 10, float? topRadius = null)
        {
            Vector2 low = new(radius, 0), high = new(topRadius ?? radius, height);
            using (kit.At(foot))
                kit.Lathe(paint, sides, Vector2.Zero, low, low, high, high, new(0, height));
        }

        /// <summary>A cylinder that lies along z: a dial, a wheel, a porthole.</summary>
        public void Disc(Vector3 back, float radius, float thickness, Paint paint, int sides = 12)
        {
            using (kit.At(back, pitch: 90))
                kit.Drum(Vector3.Zero, radius, thickness, paint, sides);
        }

        /// <summary>Four rings in two colours: a dartboard, a bullseye. Each stands out of the one around it.</summary>
        public void Target(Vector3 back, float radius, float thickness, Paint outer, Paint inner, int sides = 16)
        {
            for (var ring = 0; ring < 4; ring++)
            {
                // It begins within the larger one, or they would share a plane at the back.
                var depth = 0.01f * ring;
                kit.Disc(
                    back + Vector3.Forward * depth, radius * (1 - 0.24f * ring), thickness + depth, ring % 2 == 0 ? outer : inner, sides);
            }
        }

        /// <summary>Four legs under a top of the given size.</summary>
        public void Legs(Vector3 foot, Vector3 size, float thickness, Paint paint)
        {
            foreach (var x in MeshKit.Sides)
            {
                foreach (var z in MeshKit.Sides)
                    kit.Slab(foot + new Vector3(x * size.X / 2, 0, z * size.Z / 2), new(thickness, size.Y, thickness), paint);
            }
        }

        /// <summary>Builds something several times in a row along x, centred on the origin.</summary>
        public void Row(int count, float step, Action<int> build)
        {
            for (var i = 0; i < count; i++)
            {
                using (kit.At(new((i - (count - 1) / 2f) * step, 0, 0)))
                    build(i);
            }
        }

        /// <summary>Builds something several times, one above the other.</summary>
        public void Stack(int count, float step, Action<int> build)
        {
            for (var i = 0; i < count; i++)
            {
                using (kit.At(new(0, i * step, 0)))
                    build(i);
            }
        }
    }

    /// <summary>The outline of a five-pointed star.</summary>
    public static Vector2[] StarOutline(float radius, float innerShare = 0.48f) =>
    [
        .. Enumerable.Range(0, 10).Select(i => new Vector2(Mathx.Sin(i * 36), Mathx.Cos(i * 36)) * radius * (i % 2 == 0 ? 1 : innerShare)),
    ];

    /// <summary>A mesh that is too small, too far or too airy to cast a shadow.</summary>
    public static Mesh Shadowless(Action<MeshKit> build) => Mesh.Build(kit =>
    {
        kit.CastsShadow = false;
        build(kit);
    });
}
