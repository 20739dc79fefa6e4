namespace Vantors.Engine.Desktop.Gpu.Passes;

/// <summary>The switches of "mesh.glsl", which knows them by their names in capitals.</summary>
[Flags]
internal enum MeshFeatures
{
    None = 0,
    Depth = 1 << 0,
    Outline = 1 << 1,
    Skinned = 1 << 2,
    Figure = 1 << 3,
    Effects = 1 << 4,
    Translucent = 1 << 5,
    Shadows = 1 << 6,
    Soft = 1 << 7,
    Patterns = 1 << 8,
    Shine = 1 << 9,
    Lamps = 1 << 10,
}

/// <summary>
/// The variants of the mesh shader. A software renderer runs every branch for every pixel, so it gets a variant with just the
/// features that a batch needs. A real GPU gets a few that can do everything, so that none is compiled in the midst of play.
/// </summary>
internal sealed class MeshShaders
{
    private const MeshFeatures Optional =
        MeshFeatures.Shadows | MeshFeatures.Soft | MeshFeatures.Patterns | MeshFeatures.Shine | MeshFeatures.Lamps;

    private static readonly MeshFeatures[] Subjects = [MeshFeatures.None, MeshFeatures.Figure, MeshFeatures.Figure | MeshFeatures.Skinned];
    private static readonly MeshFeatures[] Looks = [MeshFeatures.None, MeshFeatures.Effects, MeshFeatures.Translucent];

    private readonly Device _device;
    private readonly Dictionary<MeshFeatures, Shader> _variants = [];

    public MeshShaders(Device device)
    {
        _device = device;
        foreach (var subject in device.IsSoftware ? [] : Subjects)
            Array.ForEach(Looks, look => Get(subject | look));
    }

    public Shader Get(MeshFeatures features)
    {
        if ((features & (MeshFeatures.Depth | MeshFeatures.Outline)) == 0)
            features |= _device.IsSoftware ? Companions(features) : Optional;

        return _variants.TryGetValue(features, out var shader) ? shader : _variants[features] = Compile(features);
    }

    /// <summary>Each variant takes megabytes in a software renderer, so those that would cover few pixels are folded into others.</summary>
    private static MeshFeatures Companions(MeshFeatures features)
    {
        const MeshFeatures Lit = MeshFeatures.Shadows | MeshFeatures.Shine;
        if ((features & (MeshFeatures.Translucent | MeshFeatures.Effects)) != 0)
            return Lit | MeshFeatures.Lamps | MeshFeatures.Patterns;
        if ((features & (MeshFeatures.Figure | MeshFeatures.Shadows)) != 0)
            return features.HasFlag(MeshFeatures.Figure) ? Lit | MeshFeatures.Lamps : Lit;

        return features.HasFlag(MeshFeatures.Lamps) ? MeshFeatures.Shine | MeshFeatures.Patterns : MeshFeatures.None;
    }

    private Shader Compile(MeshFeatures features) => new(_device, "mesh", features.ToString().ToUpperInvariant().Split(", "));
}
