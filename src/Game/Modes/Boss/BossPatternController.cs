using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.Boss.Endings;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss;

/// <summary>Stands on the root of a boss chunk. It knows the chunk's main parts, starts the camera, and counts the kills.</summary>
public sealed class BossPatternController : ModePatternController
{
    /// <summary>The chunk in play. Its own parts, which are created before it is linked, find it among their parents.</summary>
    public static BossPatternController Current =>
        Data.SceneLinks.BossMode?.PatternController ?? throw new InvalidOperationException("No boss chunk stands.");

    public required BossEnemy Boss { get; init; }

    /// <summary>The giant walks to a goal, so the fight needs no time limit.</summary>
    public bool IsBossMoving { get; init; }

    public CameraPathTrack LevelCameraPathTrack => field ??= LevelCamera.Object.Parent!.GetInChildren<CameraPathTrack>()!;

    public BossHostageBuilding? BossHostageBuilding => Object.GetInChildren<BossHostageBuilding>();

    public BossHelicopterCrashBuilding? BossHelicopterCrashBuilding => Object.GetInChildren<BossHelicopterCrashBuilding>();

    public override int GetEnemiesCount() => 1;

    public override void StartLevel() => LevelCameraPathTrack.StartMove();

    protected override void CountKill(HealthType family)
    {
        if (family is HealthType.CoverModeArmored or HealthType.CoverModeArmoredExplosive)
            KilledBigEnemies++;
        else
            KilledEnemies++;
    }
}
