using static Vantors.Content.Weapons.Models.Enamels;

namespace Vantors.Content.Weapons.Models;

/// <summary>Draws a gun from the side, in centimetres: z runs toward the muzzle and y up from the middle of the fist.</summary>
internal sealed class Gunsmith(MeshKit kit, int body, int accent)
{
    /// <summary>The usual height of the barrel.</summary>
    public const float Bore = 11;

    private const float Cm = 0.01f;

    public MeshKit Kit => kit;

    public Paint Body { get; } = Paint.Gloss(body);

    public Paint Accent { get; } = Paint.Gloss(accent);

    public Paint Light { get; } = Paint.Glow(accent);

    public static Vector3 At(float z, float y, float x = 0) => new Vector3(x, y, z) * Cm;

    /// <summary>A block from one z to another and one y to another.</summary>
    public void Slab(float back, float front, float bottom, float top, float width, Paint paint)
    {
        var size = At(front - back, top - bottom, width);
        kit.Box(At((back + front) / 2, (bottom + top) / 2), size, paint, MathF.Min(0.022f, MathF.Min(size.Y, size.Z) / 4));
    }

    /// <summary>A plate with this outline, given as z, y, z, y and so on.</summary>
    public void Plate(float width, Paint paint, params float[] outline) => Extrude(width, paint, bevel: 0.014f, outline);

    public void Tube(float back, float front, float radius, Paint paint, float y = Bore, float x = 0, float? frontRadius = null) =>
        kit.Rod(At(back, y, x), At(front, y, x), radius * Cm, paint, radius < 3 ? 8 : 12, frontRadius * Cm);

    /// <summary>A tube with a dark, or glowing, opening.</summary>
    public void Barrel(
        float back, float front, float radius, Paint paint, float y = Bore, float x = 0, float? flare = null, Paint? mouth = null)
    {
        Tube(back, front, radius, paint, y, x, flare);
        Tube(front - 1, front + 0.3f, (flare ?? radius) * 0.62f, mouth ?? Ink, y, x);
    }

    /// <summary>A disc that faces sideways.</summary>
    public void Wheel(float z, float y, float radius, float width, Paint paint) =>
        kit.Rod(At(z, y, -width / 2), At(z, y, width / 2), radius * Cm, paint, radius < 3 ? 8 : 14);

    public void Orb(float z, float y, float diameter, Paint paint, float x = 0) => kit.Ball(At(z, y, x), diameter * Cm, paint);

    /// <summary>A bent rod through points given as z, y, z, y and so on.</summary>
    public void Wire(float radius, Paint paint, params float[] path) =>
        kit.Pipe([.. path.Chunk(2).Select(point => At(point[0], point[1]))], radius * Cm, paint);

    /// <summary>Does something at evenly spaced places along the gun.</summary>
    public void Row(float first, float step, int count, Action<float> build)
    {
        for (var i = 0; i < count; i++)
            build(first + i * step);
    }

    /// <summary>Does something at places (y, x) on a circle around the bore.</summary>
    public void Circle(int count, float radius, Action<float, float> build, float y = Bore)
    {
        for (var i = 0; i < count; i++)
            build(y + Mathx.Cos(360f * i / count) * radius, Mathx.Sin(360f * i / count) * radius);
    }

    /// <summary>The pistol grip with its trigger and guard.</summary>
    public void Grip(Paint paint)
    {
        Plate(7, paint, -5, 7, 5, 7, 3, -3, 1.5f, -12, -9, -12, -8, -4);
        Slab(-10, 2.5f, -14, -11, 8, Dark);
        Wire(0.9f, Dark, 3, -3, 11, -3, 13.5f, 0, 13.5f, 6);
        Plate(1.6f, Gold, 6, 6, 8.5f, 6, 9, 0, 7, 1.5f);
    }

    public void ForeGrip(Paint paint, float z = 26) => Plate(6, paint, z - 4, 7, z + 4, 7, z + 3, -8, z - 3, -8);

    public void Stock(Paint paint, float back = -32)
    {
        Plate(7.5f, paint, -7, 15, -7, 6, -14, 5, back, -4, back, 14, -16, 13);
        Slab(back - 3, back + 0.5f, -5, 15, 8.5f, Dark);
    }

    /// <summary>A stock that is only a frame.</summary>
    public void FrameStock(Paint paint, float back = -31)
    {
        Slab(back, -7, 10, 15, 5.5f, paint);
        Plate(4, paint, -9, 9, -9, 5, back, -3, back, 1);
        Slab(back - 3, back + 1, -5, 16, 7.5f, Dark);
    }

    /// <summary>A box magazine; <paramref name="curve"/> is how far its foot sweeps forward.</summary>
    public void Magazine(Paint paint, float z = 18, float depth = 20, float curve = 5)
    {
        var (knee, foot) = (6 - depth / 2, 6 - depth);
        Plate(5.5f, paint, z - 4, 6, z + 4, 6, z + 4 + curve / 3, knee,
            z + 4 + curve, foot + curve / 2, z - 4 + curve, foot, z - 4 + curve / 4, knee);
    }

    public void Drum(Paint paint, float z = 21, float y = -3, float radius = 10)
    {
        Wheel(z, y, radius, 9, paint);
        Wheel(z, y, radius * 0.62f, 10.2f, Dark);
        Wheel(z, y, radius * 0.28f, 11.6f, Gold);
    }

    public void Scope(float back, float front, float y, Paint paint, float radius = 3.2f)
    {
        Slab(back + 5, front - 7, y - 7, y - 1, 3, Dark);
        Tube(back, front - 6, radius, paint, y);
        Tube(back - 1, back + 3, radius * 1.2f, Dark, y);
        Barrel(front - 8, front, radius, paint, y, flare: radius * 1.5f, mouth: Paint.Glow(RayBlue));
    }

    /// <summary>A ring sight with a glowing pane, standing on the height y.</summary>
    public void Reflex(float z, float y)
    {
        Plate(6, Dark, z - 6, y, z + 4, y, z + 3, y + 7.5f, z - 1, y + 7.5f, z - 2, y + 2.5f, z - 6, y + 2);
        Slab(z - 2.2f, z + 3.8f, y + 3, y + 6.3f, 3.6f, Paint.Glow(RayRed));
    }

    /// <summary>A rear notch and a front blade, standing on the height y.</summary>
    public void Sights(float back, float front, float y)
    {
        Slab(back, back + 3, y - 1, y + 2.2f, 4.5f, Dark);
        Plate(2, Accent, front - 5, y - 1, front, y - 1, front, y + 3.2f, front - 2, y + 3.2f);
    }

    /// <summary>Slanted slots through a part of this width.</summary>
    public void Vents(float first, int count, float y, float width, Paint? paint = null, float step = 4.5f) => Row(first, step, count, z =>
        Extrude(width + 0.5f, paint ?? Ink, bevel: 0, [z, y - 2.2f, z + 2, y - 2.2f, z + 3.3f, y + 2.2f, z + 1.3f, y + 2.2f]));

    public void Bands(float first, float step, int count, float radius, Paint paint, float y = Bore) =>
        Row(first, step, count, z => Tube(z, z + 2.5f, radius, paint, y));

    /// <summary>A muzzle brake that ends at z.</summary>
    public void Brake(float z, Paint paint, float size = 8)
    {
        Slab(z - 11, z, Bore - size / 2, Bore + size / 2, size, paint);
        Vents(z - 9.5f, 2, Bore, size, step: 4);
        Tube(z - 1, z + 0.3f, size / 4, Ink);
    }

    /// <summary>The sliding grip under a shotgun's barrel.</summary>
    public void Pump(Paint paint, float back = 20, float y = 4.5f)
    {
        Tube(back, back + 20, 5, paint, y);
        Bands(back + 2, 4.6f, 4, 5.5f, paint.Darker(0.25f), y);
    }

    private void Extrude(float width, Paint paint, float bevel, float[] outline)
    {
        using (kit.At(yaw: -90))
            kit.Prism([.. outline.Chunk(2).Select(point => new Vector2(point[0], point[1]) * Cm)], width * Cm, paint, bevel);
    }
}
