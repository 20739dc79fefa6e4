namespace Vantors.Game.Presentation.Hints;

/// <summary>What the game reports to the <see cref="GameHintCollector"/>.</summary>
public enum GameHintType
{
    HeadShot,
    Kill,
    Explode,
    Checkpoint,
    Hostage,
    CoverSuperkill,
    CoverExterminator,
    CoverDeathAngel,
    CoverBuildingKill,
    CoverLoaderKill,
    CoverTrapKill,
    CoverBridgeKill,
}
