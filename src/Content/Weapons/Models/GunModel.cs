using Vantors.Engine.Drawing;

namespace Vantors.Content.Weapons.Models;

/// <summary>The look of a gun. Its origin is the middle of the fist, and it fires along +z.</summary>
internal sealed record GunModel(Mesh Mesh, Vector3 Muzzle)
{
    /// <summary>What lies ready to be fired, such as a bolt or a cat, and where.</summary>
    public (Mesh Mesh, Vector3 Place)? Load { get; init; }

    /// <param name="length">From the fist to the muzzle, in centimetres.</param>
    /// <param name="bore">The height of the muzzle above the fist, in centimetres.</param>
    public static GunModel Make(float length, int body, int accent, Action<Gunsmith> build, float bore = Gunsmith.Bore) =>
        new(Mesh.Build(kit => build(new Gunsmith(kit, body, accent))), Gunsmith.At(length, bore));
}
