namespace Vantors.Game;

/// <summary>How a level is played. The first three are the classic modes.</summary>
public enum GameMode
{
    AroundTower = 0,
    BetweenBuildings = 1,
    Cottages = 2,
    Cover = 3,
    BossMode = 4,
    DestroyBossMode = 5,
}
