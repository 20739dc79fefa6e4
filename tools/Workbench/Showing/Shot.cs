namespace Vantors.Workbench.Showing;

/// <summary>An order for one picture. What it leaves open is chosen to suit the thing.</summary>
internal sealed record Shot(string Key, (int Width, int Height) Size)
{
    public float? Seconds { get; init; }

    public float? Yaw { get; init; }

    public float? Pitch { get; init; }

    public float Zoom { get; init; } = 1;

    public Vector3? Eye { get; init; }

    public Act Act { get; init; } = new();

    /// <summary>How many pictures in a row, and how many frames apart.</summary>
    public (int Count, int Every) Strip { get; init; }

    public bool IsStrip => Strip.Count > 1;

    public string FileName => $"{Key.Replace('/', '_')}{Variation}.png";

    public string Caption => AssetKey.NameOf(Key) + Variation;

    private string Variation => (Yaw is null ? "" : $" yaw {Yaw}") + (Seconds is null ? "" : $" {Seconds}s");
}
