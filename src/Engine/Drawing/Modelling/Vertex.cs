using System.Runtime.InteropServices;

namespace Vantors.Engine.Drawing.Modelling;

/// <summary>A corner of a mesh, in the 32 bytes that the GPU reads.</summary>
[StructLayout(LayoutKind.Sequential, Size = 32)]
public record struct Vertex(
    Vector3 Position, Vector3 Normal, byte Red, byte Green, byte Blue, Finish Finish, sbyte Bone, sbyte Slot, sbyte Tone)
{
    internal Vertex(Vector3 position, Vector3 normal, Paint paint, int bone) : this(
        position, normal, (byte)(paint.Rgb >> 16), (byte)(paint.Rgb >> 8), (byte)paint.Rgb, paint.Finish,
        (sbyte)bone, (sbyte)(paint.Slot ?? -1), (sbyte)(paint.Tone * sbyte.MaxValue))
    {
    }
}
