namespace Vantors.Game.Modes.Cover;

/// <summary>The kinds of enemy that chase the hostage.</summary>
public enum EnemyRunnerType
{
    Default = 0,
    Strong = 1,
    Armored = 2,
    Boss = 3,
    Other = 1000,
}
