/*
 * Places each floor at a configured point of the village, taking both position and rotation from
 * CottagesConfig. LevelHeight plays no part here, and no roof is generated.
 */
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic.Generators;

/// <summary>Sets the floors on the points of a village. Cottages bring their own roofs.</summary>
public class CottagesLevelGenerator(PatternsConfig config, SceneObject platform, LevelType randomLevelType, int currentRandomLevel)
    : LevelGenerator(config, platform, randomLevelType, currentRandomLevel)
{
    private readonly CottagesConfig _config = Asset.Require<CottagesConfig>(CottagesConfig.Key);

    protected override string EnergyTutorialChunk => "Tutorial_event_An_cot_116";

    /// <summary>
    /// Needs the floors to be built already. With 5 floors and StartFromChunk 1 the index is 4, the
    /// floor built last and played first.
    /// </summary>
    public override Vector3 GetBaseCameraPosition() => _config.GetPosition(Patterns.Count - Var.StartFromChunk) + _config.CameraOffset;

    protected override Task PlaceFloor(PatternController floor, int floorIndex)
    {
        var point = _config.GetPoint(floorIndex);
        // The offset is turned with the point, so it keeps its direction relative to the cottage.
        floor.Object.SetPose(point.Position + point.Rotation * _config.ChunkOffset, point.Rotation);
        return Task.CompletedTask;
    }
}
