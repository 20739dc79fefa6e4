using Vantors.Engine.Drawing;

namespace Vantors.Content.Helicopters;

/// <summary>A panel of the hull. Rings count from the tail; bands count from the waist, 0 to 7 upward and -1 to -8 downward.</summary>
internal readonly record struct Panel(int Ring, int Band);

/// <summary>One helicopter: its colours, the pattern that they make on the hull, and what is bolted on.</summary>
internal sealed record Livery(string Name, int BodyColor, int TrimColor, int BellyColor, int AccentColor)
{
    // The hull is painted from the material's palette, so that any model of it can wear a skin's colours.
    public static readonly Paint Body = Paint.Gloss(Paint.FromPalette(0, 0xFFC20E));
    public static readonly Paint Trim = Paint.Gloss(Paint.FromPalette(1, 0x1F6FE0));
    public static readonly Paint Belly = Paint.Gloss(Paint.FromPalette(2, 0xF4F6FF));
    public static readonly Paint Accent = Paint.Gloss(Paint.FromPalette(3, 0xFFC531));

    /// <summary>The paint of a panel, or null for the plain body with its pale belly.</summary>
    public required Func<Panel, Paint?> Pattern { get; init; }

    public required Action<MeshKit> Extras { get; init; }

    public int WindowColor { get; init; } = 0x1C5EB8;

    public bool HasSkids { get; init; } = true;

    public Material Material => field ??= new Material(Name)
    {
        Palette = [Color.Hex(BodyColor), Color.Hex(TrimColor), Color.Hex(BellyColor), Color.Hex(AccentColor)],
    };

    public Material RotorMaterial => field ??= Material with { Name = $"{Name} rotor" };

    public Mesh Mesh => field ??= Mesh.Build(kit => Airframe.Build(kit, this));
}
