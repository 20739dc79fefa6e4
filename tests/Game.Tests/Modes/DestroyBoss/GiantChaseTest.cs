/*
 * Lays the street for a giant, starts the chase and gives the tests short ways to read and steer
 * it. PlayChase goes from the chunk source to the first moment when shots count; tests that need
 * other settings call UseGiantStreet, Boot and StepToFire themselves. The static properties look
 * the giant, agent and services up at each read, so they follow a scene change. Fight is a stored
 * reference that StepToFire sets, so it has to run again after a reload, as Retry does.
 */
using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Modes.DestroyBoss.Giant.States;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Tests.Modes.Cover;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Modes.DestroyBoss;

/// <summary>A test that boots the whole game into a destroy-boss level on a bare street, where the hostage runs at 4 m/s.</summary>
public abstract class GiantChaseTest : StreetTest
{
    protected static DestroyBossEnemy Giant => Scene.FindFirst<DestroyBossEnemy>()!;

    /// <summary>
    /// Null once the giant is dead, which tests use to tell death from a stun.
    /// </summary>
    protected static BaseDestroyBossState? State => Giant.StateMachine!.State;

    protected static DestroyBossModeServices Services => LevelServices.DestroyBoss!;

    protected static DestroyBossModeConfig Config => Data.Configs.DestroyBossModeConfig;

    protected static float Speed => Giant.PathController.CurrentSpeed;

    /// <summary>
    /// Measured along X, the way the street runs; positive while the hostage is ahead.
    /// </summary>
    protected static float Gap => Chunk.Agent.Object.Position.X - Giant.Object.Position.X;

    protected DestroyBossGameController Fight { get; private set; } = null!;

    protected static void ListGiantLevels(params string[] chunks) =>
        ListLevels(new { type = "DestroyBossMode", world_id = "destroy_boss_world_default", boss_id = "DestroyBoss", chunks });

    /// <summary>
    /// Hurts the giant directly, without a trap on the street, so the hit lands within the call and
    /// needs no step.
    /// </summary>
    protected static void SpringTrap(int damage) =>
        Giant.SetDamage(damage, Giant.Enemy.Skin.Body.FullCollider, Giant.Enemy.Center, Vector3.Left, "trap");

    /// <summary>A last wave, which is too slow to catch anybody, lets the street have checkpoints.</summary>
    protected void UseGiantStreet(string along = "", int length = 90, string waves = "")
    {
        // With the default empty marks or waves, the lists end in a comma, which the chunk source
        // accepts.
        UseChunk($$"""
            {
              "kind": "destroyBoss", "route": [{{length}}], "speed": 4, "along": [{ "pave": "Asphalt", "width": 16 }, {{along}}],
              "waves": [[{{length - 2}}, "behind", 1, { "speed": [1, 1] }], {{waves}}]
            }
            """);
        ListGiantLevels(Lane);
    }

    protected void PlayChase(string along = "", int length = 90, string waves = "", int shields = 0)
    {
        UseGiantStreet(along, length, waves);
        Boot();
        // Set before the level starts, so that the shields are there from the first moment of the
        // chase.
        Var.ShieldBoosterCount = shields;
        StartFromMenu();
        StepToFire();
    }

    protected void StepToFire()
    {
        StepUntil(() => Scene.FindFirst<DestroyBossLevelController>()!.GameController is { CanShoot: true });
        Fight = Scene.FindFirst<DestroyBossLevelController>()!.GameController!;
    }

    protected void Retry()
    {
        StepToScreen(UIScreens.GameOverScreen);
        Press(Shown<LoseScreen>().RestartButton);
        StepToNextScene();
        StepToFire();
    }

    protected void StepTo<TState>(float atMostSeconds = 20) => StepUntil(() => State is TState, atMostSeconds);
}
