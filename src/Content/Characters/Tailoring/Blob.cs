namespace Vantors.Content.Characters.Tailoring;

/// <summary>A cushion whose surface is known, so that clothes can be wrapped round it and buttons set on it.</summary>
/// <param name="Taper">How much wider the top is than the middle.</param>
internal readonly record struct Blob(Vector3 Center, Vector3 Size, float Roundness = 0.75f, float Taper = 0)
{
    public void Fill(MeshKit kit, Paint paint) => Wrap(kit, float.MinValue, float.MaxValue, paint, thickness: 0);

    /// <summary>Covers the part between two heights, and between two angles from the front (180 is the back) on either side.</summary>
    public void Wrap(MeshKit kit, float bottom, float top, Paint paint, float thickness, float fromAngle = 0, float toAngle = 180)
    {
        var (sides, degreesPerRing) = kit.Fineness == Fineness.Rough ? (8, 36) : (16, 20);
        var outer = this with { Size = Size + new Vector3(2 * thickness) };
        var (first, last) = (outer.LatitudeOf(bottom), outer.LatitudeOf(top));
        var steps = (int)MathF.Ceiling((last - first) / degreesPerRing);
        List<HullSection> rings = [.. Enumerable.Range(0, steps + 1).Select(i => outer.RingAt(float.Lerp(first, last, (float)i / steps)))];

        // A hem folds inward at each open end, so that the cloth has a thickness.
        static HullSection Hem(HullSection ring) => ring with { HalfWidth = ring.HalfWidth * 0.7f, HalfHeight = ring.HalfHeight * 0.7f };
        if (first > -90)
            rings.InsertRange(0, [Hem(rings[0]), rings[0]]);
        if (last < 90)
            rings.AddRange(rings[^1], Hem(rings[^1]));

        bool IsCovered(int panel) =>
            MathF.Abs(Mathx.DeltaAngle(270, (panel + 0.5f) * 360 / sides)) is var angle && angle > fromAngle && angle < toAngle;
        using (kit.At(Center, pitch: -90))
            kit.Hull([.. rings], sides, Roundness, (_, panel) => IsCovered(panel) ? paint : (Paint?)null);
    }

    /// <summary>The point of the front that has this x and y.</summary>
    public Vector3 Front(float x, float y)
    {
        var ring = RingAt(LatitudeOf(y));
        var across = MathF.Min(1, MathF.Abs(x - Center.X) / MathF.Max(ring.HalfWidth, 1e-4f));
        return new Vector3(x, y, Center.Z + ring.HalfHeight * MathF.Pow(1 - MathF.Pow(across, 2 / Roundness), Roundness / 2));
    }

    /// <summary>A frame on the front whose +z points out of the surface.</summary>
    public MeshKit.Scope On(MeshKit kit, float x, float y, float roll = 0)
    {
        const float Step = 0.02f;
        var outward = Vector3.Cross(Front(x + Step, y) - Front(x - Step, y), Front(x, y + Step) - Front(x, y - Step));
        var turn = Quaternion.Look(outward) * Quaternion.Euler(0, 0, roll);
        return kit.At(Matrix4x4.CreateFromQuaternion(turn) with { Translation = Front(x, y) });
    }

    private static float SignedPower(float value, float power) => MathF.CopySign(MathF.Pow(MathF.Abs(value), power), value);

    private float LatitudeOf(float y) =>
        MathF.Round(MathF.Asin(SignedPower(Math.Clamp((y - Center.Y) / Size.Y * 2, -1, 1), 1 / Roundness)) * Mathx.RadiansToDegrees, 2);

    private HullSection RingAt(float latitude)
    {
        var height = SignedPower(Mathx.Sin(latitude), Roundness);
        var girth = MathF.Pow(MathF.Max(0, Mathx.Cos(latitude)), Roundness) * (1 + Taper * height);
        return new HullSection(height * Size.Y / 2, 0, girth * Size.X / 2, girth * Size.Z / 2);
    }
}
