namespace Vantors.Engine.Desktop.Gpu;

/// <summary>How much work goes into a picture.</summary>
/// <param name="Work">A guess at the device's time for the world, as a multiple of what the plain picture takes.</param>
/// <param name="Supersamples">Draws at twice the size and averages; otherwise edges are blurred afterwards.</param>
/// <param name="WorldScale">The world is drawn at this share of the picture's width and height. The screens stay sharp.</param>
/// <param name="WantedRate">A slower picture gives way to the next cheaper one.</param>
public sealed record Quality(
    string Name, float Work, bool Supersamples, int ShadowSize, bool SoftShadows,
    bool CoarseFarFigures = false, float WorldScale = 1, int WantedRate = 60)
{
    public static readonly Quality High = new("high", Work: 6, Supersamples: true, ShadowSize: 2048, SoftShadows: true);
    public static readonly Quality Medium = High with { Name = "medium", Work = 1.5f, Supersamples = false };

    /// <summary>It stays down to 30 frames a second: below that, smooth motion is worth more than a sharp world.</summary>
    public static readonly Quality Plain =
        new("plain", Work: 1, Supersamples: false, ShadowSize: 1024, SoftShadows: false, CoarseFarFigures: true, WantedRate: 30);

    public static readonly Quality Small = Plain with { Name = "small", Work = 0.7f, WorldScale = 0.67f };

    private static readonly Quality[] FromBest = [High, Medium, Plain, Small];

    /// <summary>The next cheaper setting, or this one if there is none.</summary>
    public Quality Lower => FromBest[Math.Min(Array.IndexOf(FromBest, this) + 1, FromBest.Length - 1)];

    /// <summary>The next better setting, or this one if there is none.</summary>
    public Quality Higher => FromBest[Math.Max(Array.IndexOf(FromBest, this) - 1, 0)];

    public static Quality? Named(string name) => Array.Find(FromBest, quality => quality.Name == name);

    public override string ToString() => Name;
}
