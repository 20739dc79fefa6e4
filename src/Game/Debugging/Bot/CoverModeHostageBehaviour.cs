/*
 * Supplies the cover mode's senses to the sphere cast of BaseCheckBehavior, which
 * BotCheckerComponent runs each frame from the hostage. Contacts on the enemy layer may draw a
 * shot, and others are searched for an obstacle to open. Both reactions are commands executed at
 * once.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Skins.Bodies;
using Vantors.Game.Utilities;

namespace Vantors.Game.Debugging.Bot;

/// <summary>Runs with the hostage: opens the obstacles that it comes to, and fires at the head of each marked chaser beside it.</summary>
public sealed class CoverModeHostageBehaviour : BaseCheckBehavior
{
    protected override int LayerMask => LayerMaskCustom.Default | LayerMaskCustom.Enemy;

    protected override float Radius => 2;

    protected override float MaxDistance => 2;

    protected override void ProcessContacts(ReadOnlySpan<Hit> contacts)
    {
        foreach (var contact in contacts)
        {
            // The layer is tested first, so an enemy without an active mark is left alone and
            // never searched for an obstacle.
            if (contact.Object is { Layer: Layers.Enemy } enemy)
                FireIfMarked(enemy);
            else if (contact.Object?.FindComponent<ObstacleLogicBase>() is { } obstacle)
                new ActivateObstacleCommand(obstacle).Execute();
        }
    }

    private static void FireIfMarked(SceneObject enemy)
    {
        // ShootCommand still drops the shot if a hostage is on the line from the camera to the
        // head.
        if (enemy.FindComponent<EnemyMarks>()?.IsActive == true && enemy.FindComponent<BaseSkinBody>() is { } body)
            new ShootCommand(body.HeadTransform.Position, CoverPatternController.Current.LevelCamera.Object.Position).Execute();
    }
}

/// <summary>Presses an obstacle's button without a shot.</summary>
public readonly struct ActivateObstacleCommand(ObstacleLogicBase obstacle) : IBotCommand
{
    public void Execute()
    {
        if (obstacle.Exists)
            obstacle.Button.Activate();
    }
}
