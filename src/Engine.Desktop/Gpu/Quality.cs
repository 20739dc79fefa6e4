namespace Vantors.Engine.Desktop.Gpu;

/// <summary>How much work goes into a picture.</summary>
/// <param name="Supersamples">Draws at twice the size and averages; otherwise edges are blurred afterwards.</param>
public sealed record Quality(string Name, bool Supersamples, int ShadowSize, bool SoftShadows, bool CoarseFarFigures = false)
{
    public static readonly Quality High = new("high", Supersamples: true, ShadowSize: 2048, SoftShadows: true);
    public static readonly Quality Medium = High with { Name = "medium", Supersamples = false };
    public static readonly Quality Plain = new("plain", Supersamples: false, ShadowSize: 1024, SoftShadows: false, CoarseFarFigures: true);

    /// <summary>The next cheaper setting, or this one if there is none.</summary>
    public Quality Lower => this == High ? Medium : Plain;

    public override string ToString() => Name;
}
