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

/// <summary>The families that the modes fall into.</summary>
public static class GameModeExtensions
{
    extension(GameMode mode)
    {
        /// <summary>The helicopter passes chunk after chunk of standing enemies.</summary>
        public bool IsClassic => mode is GameMode.AroundTower or GameMode.BetweenBuildings or GameMode.Cottages;

        /// <summary>A hostage runs through the level with something at its heels.</summary>
        public bool IsChase => mode is GameMode.Cover or GameMode.DestroyBossMode;
    }
}
