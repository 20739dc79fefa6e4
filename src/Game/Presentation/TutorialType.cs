namespace Vantors.Game.Presentation;

/// <summary>What a tutorial teaches. Chunk files store the numbers.</summary>
public enum TutorialType
{
    KillEnemy,
    Explosion,
    Hostage,
    Armored,
    EnergySphere,
    GearsTutorial,
    CoverModeKillEnemy,
    CoverModeExplosion,
    CoverModeBrokeGlass,
    CoverModeCrushing,
    CoverModeObstacle,
    HitHandler,
    BossModeKillEnemy,
    BossModeExplosion,
    BossModeDebris,
}
