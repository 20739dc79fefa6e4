using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Batching;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover.Pursuit;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>
/// A volume that, when a hostage enters it, clears away the chasers who were left far behind, each as soon as he is out of the picture.
/// </summary>
public sealed class Annihilator : Behaviour, ITriggerListener
{
    public float Distance { get; set; }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != Tags.RunningAgent)
            return;

        var hostage = other.Object.Position;
        var stragglers = BookingManager.Instance.Enemies.FindAll(runner => Vector3.Distance(runner.Object.Position, hostage) > Distance);
        foreach (var runner in stragglers)
            ClearAway(runner).Forget(this);
    }

    private static async Task ClearAway(EnemyRunnerController runner)
    {
        await Wait.Until(() => !IsInPicture(runner.Enemy), runner.Alive);
        if (runner.Enemy.IsAlive)
            runner.Enemy.Annihilate(withPoints: false, DamageCause.Other);
    }

    private static bool IsInPicture(IEnemy enemy) =>
        new Frustum(View.Of(Data.SceneLinks.MainCamera).WorldToClip).Touches(enemy.Skin.Body.FullCollider.Bounds);
}
