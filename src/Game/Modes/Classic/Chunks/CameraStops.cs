using Vantors.Game.Config.Tuning;

namespace Vantors.Game.Modes.Classic.Chunks;

/// <summary>Where the camera's pivot stands when the play of a chunk begins, by the layout of the level.</summary>
internal static class CameraStops
{
    public static Vector3 OnTower(PatternController chunk) => Vector3.Up * chunk.Object.Position.Y;

    public static Vector3 OnStreet(PatternController chunk) =>
        OnTower(chunk) with { X = chunk.Object.Require<StraightPatternBounds>().PatternStart };

    public static Vector3 OverCottage(PatternController chunk, CottagesConfig config)
    {
        var offset = chunk.Object.Right * config.ChunkOffset.X + chunk.Object.Forward * config.ChunkOffset.Z;
        return chunk.Object.Position - offset.Flat + Vector3.Up * config.CameraOffset.Y;
    }
}
