namespace Vantors.Game.Config.Tuning;

/// <summary>Where the chunks of a cottages level stand, and the camera over them.</summary>
public sealed class CottagesConfig
{
    public const string Key = "Configs/CottagesConfig.asset";

    /// <summary>One for each chunk of a level, by its index.</summary>
    public IReadOnlyList<CottagePoint> Points { get; init; } = [];

    /// <summary>From a point to its chunk, in the chunk's own axes.</summary>
    public Vector3 ChunkOffset { get; init; }

    public Vector3 CameraOffset { get; init; }

    public CottagePoint GetPoint(int index)
    {
        if (index >= 0 && index < Points.Count)
            return Points[index];

        Log.Error($"Unknown cottage points by index: {index}");
        return Points[0];
    }

    public Vector3 GetPosition(int index) => GetPoint(index).Position;

    public Quaternion GetRotation(int index) => GetPoint(index).Rotation;

    /// <summary>The place of one cottage.</summary>
    public sealed class CottagePoint
    {
        public Vector3 Position { get; init; }

        public Quaternion Rotation { get; init; } = Quaternion.Identity;
    }
}
