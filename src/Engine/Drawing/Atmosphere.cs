namespace Vantors.Engine.Drawing;

/// <summary>The sky, light and fog of the world.</summary>
public static class Atmosphere
{
    public static Sky Sky
    {
        get => Current.Sky;
        set => Current.Sky = value;
    }

    public static Fog Fog
    {
        get => Current.Fog;
        set => Current.Fog = value;
    }

    /// <summary>Half the width of the area before the camera that has shadows: 16 suits a tower, 30 a landscape.</summary>
    public static float ShadowRadius
    {
        get => Current.ShadowRadius;
        set => Current.ShadowRadius = MathF.Max(0.1f, value);
    }

    private static Settings Current => Run.State<Settings>();

    private sealed class Settings
    {
        public Sky Sky { get; set; } = Sky.Day;

        public Fog Fog { get; set; } = new();

        public float ShadowRadius { get; set; } = 16;
    }
}

/// <summary>A colour of light and its strength.</summary>
public readonly record struct Light(Color Color, float Intensity);

/// <summary>The colours of a sky and the light that comes from it. Other skies start from <see cref="Day"/>, by <c>with</c>.</summary>
public sealed record Sky
{
    public static readonly Sky Day = new();

    public Color Zenith { get; init; } = Color.Hex(0x1672E6);

    public Color Middle { get; init; } = Color.Hex(0x4FB8FA);

    public Color Horizon { get; init; } = Color.Hex(0xC4EAFF);

    /// <summary>Of any length. A sun about 35 degrees high reaches under ceilings.</summary>
    public Vector3 ToSun { get; init; } = new(0.52f, 0.56f, -0.66f);

    public Light SunLight { get; init; } = new(Color.Hex(0xFFF0D2), 0.74f);

    /// <summary>Falls on what faces up.</summary>
    public Light SkyLight { get; init; } = new(Color.Hex(0xB0CCFF), 0.52f);

    /// <summary>Falls on what faces down.</summary>
    public Light GroundLight { get; init; } = new(Color.Hex(0xD8C8E0), 0.4f);

    /// <summary>0..1: brings out the stars, lights the windows and brightens the figures.</summary>
    public float Night { get; init; }
}

/// <summary>How fog grows with distance.</summary>
public enum FogMode
{
    Linear,
    Exponential,
    ExponentialSquared,
}

/// <summary>The haze that far things melt into.</summary>
public readonly record struct Fog()
{
    public static readonly Fog None = new() { Density = 0 };

    public FogMode Mode { get; init; } = FogMode.Exponential;

    /// <summary>Its alpha says how far it replaces the colour of the sky behind each thing.</summary>
    public Color Color { get; init; } = Color.Clear;

    /// <summary>For the exponential modes.</summary>
    public float Density { get; init; } = 0.0036f;

    /// <summary>The distance up to which the air is clear, in every mode.</summary>
    public float Start { get; init; } = 22;

    /// <summary>Where linear fog is thickest.</summary>
    public float End { get; init; } = 400;
}
