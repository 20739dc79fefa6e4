namespace Vantors.Engine.Drawing;

/// <summary>Values of single objects, which win over their material's. Renderers may share one block; a change shows in all.</summary>
public sealed class MaterialProps
{
    /// <summary>Replaces <see cref="Material.Tint"/>. Objects that differ only in their tint are still drawn together.</summary>
    public Color? Tint { get; set; }

    /// <summary>How far the colours have drained, 0..1. Like the tint, it costs no call of its own.</summary>
    public float Pallor { get; set; }

    /// <summary>An unlit colour that covers the object by <see cref="FlatAmount"/>, such as the flash of a hit.</summary>
    public Color FlatColor { get; set; } = Color.White;

    public float FlatAmount { get; set; }

    public Color RimColor { get; set; } = Color.White;

    /// <summary>How far <see cref="RimColor"/> reaches in from the silhouette, 0..1.</summary>
    public float RimSize { get; set; }

    /// <summary>The share of <see cref="DissolveReach"/> that has burnt away around <see cref="DissolvePoint"/>; it may pass 1.</summary>
    public float Dissolve { get; set; }

    /// <summary>In the space of the renderer's object.</summary>
    public Vector3 DissolvePoint { get; set; }

    public float DissolveReach { get; set; } = 1.6f;

    /// <summary>The colour of the burning edge.</summary>
    public Color DissolveColor { get; set; } = Color.Hex(0xFF9A1E);

    /// <summary>Whether the block asks for more than a tint. Those that do are drawn together, but for the dissolving.</summary>
    public bool HasEffects => FlatAmount > 0 || RimSize > 0 || Dissolve > 0;
}
