using System.Runtime.InteropServices;

namespace Vantors.Engine.Drawing.Modelling;

/// <summary>A corner of a mesh, in the 24 bytes that the GPU reads.</summary>
[StructLayout(LayoutKind.Sequential, Size = 24)]
public record struct Vertex(
    Vector3 Position, PackedNormal Normal, byte Red, byte Green, byte Blue, Finish Finish, sbyte Bone, sbyte Slot, sbyte Tone)
{
    internal Vertex(Vector3 position, Vector3 normal, Paint paint, int bone) : this(
        position, PackedNormal.Of(normal), (byte)(paint.Rgb >> 16), (byte)(paint.Rgb >> 8), (byte)paint.Rgb, paint.Finish,
        (sbyte)bone, (sbyte)(paint.Slot ?? -1), (sbyte)(paint.Tone * sbyte.MaxValue))
    {
    }
}

/// <summary>A direction in ten signed bits for each axis, x in the lowest. It is true to a tenth of a degree.</summary>
public readonly record struct PackedNormal(int Bits)
{
    private const float One = 511;
    private const int Mask = 1023;

    public Vector3 Direction => new Vector3(Bits << 22 >> 22, Bits << 12 >> 22, Bits << 2 >> 22) / One;

    public static PackedNormal Of(Vector3 direction)
    {
        var steps = Vector3.Round(direction.Normalized * One);
        return new PackedNormal((int)steps.X & Mask | ((int)steps.Y & Mask) << 10 | ((int)steps.Z & Mask) << 20);
    }
}
