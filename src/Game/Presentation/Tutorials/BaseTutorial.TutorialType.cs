namespace Vantors.Game.Presentation.Tutorials;

public partial class BaseTutorial
{
    /// <summary>What a tutorial teaches. The value is its bit in the saved set of completed tutorials.</summary>
    public enum TutorialType
    {
        KillEnemy = 0,
        Explosion = 1,
        Hostage = 2,
        Armored = 3,
        EnergySphere = 4,
        GearsTutorial = 5,
        CoverModeKillEnemy = 6,
        CoverModeExplosion = 7,
        CoverModeBrokeGlass = 8,
        CoverModeCrushing = 9,
        CoverModeObstacle = 10,
        HitHandler = 11,
        BossModeKillEnemy = 12,
        BossModeExplosion = 13,
        BossModeDebris = 14,
    }
}
