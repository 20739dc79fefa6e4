/*
 * Sets up touch shooting with the boss mode's shooter and aiming logic, to which the automatic
 * variant adds a trigger that gets its target from Aim.
 */
using Vantors.Engine.Collision;
using Vantors.Game.LevelFlow;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Shooting;

/// <summary>The player's shooting at a giant.</summary>
public class BossShootComponentNormal(IGameController gameController) : TouchShootComponent(
    gameController, ShooterFabric.GetShooter(GameMode.BossMode), new BossModeShootLogic(Data.Configs.ShootModeConfig));

/// <summary>Also fires by itself, at the giant's chest.</summary>
public sealed class BossShootComponentAuto : BossShootComponentNormal
{
    public BossShootComponentAuto(IGameController gameController) : base(gameController) => AutoTrigger = new AutoTrigger(Aim);

    /// <summary>
    /// Gives null once the giant is dead; the chunk is looked up at each call, not kept.
    /// </summary>
    private static Hit? Aim()
    {
        var chunk = BossPatternController.Current;
        return chunk.Boss.IsAlive ? AutoTrigger.ClearShot(chunk.LevelCamera.Object.Position, chunk.Boss.Center) : null;
    }
}
