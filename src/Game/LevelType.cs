namespace Vantors.Game;

/// <summary>What kind of level a place in the level list holds. The first four are played in the classic modes.</summary>
public enum LevelType
{
    Simple = 0,
    Hostage = 1,
    Boss = 2,
    Hard = 3,
    CoverMode = 4,
    BossMode = 5,
    DestroyBossMode = 6,
}
