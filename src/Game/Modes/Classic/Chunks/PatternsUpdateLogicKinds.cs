using Vantors.Game.Characters;
using Vantors.Game.Config.Tuning;

namespace Vantors.Game.Modes.Classic.Chunks;

/// <summary>Spirals down to the floor below.</summary>
public sealed class AroundTowerPatternUpdateLogic(
    IReadOnlyDictionary<PatternController, IEnemy[]> enemies, IReadOnlyList<PatternController> patterns, SceneObject cameraParent)
    : PatternsUpdateLogic(enemies, patterns, cameraParent)
{
    protected override float GetCameraAngle(PatternController chunk) => GetTurnTo(chunk) % 360;

    protected override Vector3 GetCameraPosition(PatternController chunk) => CameraStops.OnTower(chunk);
}

/// <summary>Flies on to the next building of the street, or back for another pass at one that is not cleared.</summary>
public sealed class BetweenBuildingsPatternsUpdateLogic(
    IReadOnlyDictionary<PatternController, IEnemy[]> enemies, IReadOnlyList<PatternController> patterns, SceneObject cameraParent)
    : PatternsUpdateLogic(enemies, patterns, cameraParent)
{
    /// <summary>Metres beyond a chunk's stretch in which its last shots still arrive.</summary>
    private const float Overshoot = 2;

    protected override bool IsLeftBehind(PatternController chunk) =>
        CameraParent.Position.X > chunk.Object.Require<StraightPatternBounds>().PatternMaxBound + Overshoot;

    protected override float GetCameraAngle(PatternController chunk) => 0;

    protected override Vector3 GetCameraPosition(PatternController chunk) => CameraStops.OnStreet(chunk);
}

/// <summary>Crosses the village to the next cottage, always turning the way it circles.</summary>
public sealed class CottagesPatternsUpdateLogic(
    IReadOnlyDictionary<PatternController, IEnemy[]> enemies, IReadOnlyList<PatternController> patterns, SceneObject cameraParent)
    : PatternsUpdateLogic(enemies, patterns, cameraParent)
{
    private readonly CottagesConfig _config = Asset.Require<CottagesConfig>(CottagesConfig.Key);

    protected override float GetTransitDuration() => 6;

    protected override float GetChunkActivationDelay() => 4;

    protected override float GetCameraAngle(PatternController chunk) => -Mathx.Repeat(-GetTurnTo(chunk), 360);

    protected override Vector3 GetCameraPosition(PatternController chunk) => CameraStops.OverCottage(chunk, _config);
}
