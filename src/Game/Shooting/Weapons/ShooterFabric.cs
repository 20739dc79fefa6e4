using Vantors.Game.State;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>Arms the player for a level.</summary>
public static class ShooterFabric
{
    public static DirectShooter GetShooter(GameMode gameMode) => new(Data.Configs.ShootModeConfig, gameMode);
}
