using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover.Pursuit;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>A volume that, when a hostage enters it, clears away the chasers who were left far behind.</summary>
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
            runner.Enemy.Annihilate(withPoints: false, DamageCause.Other);
    }
}
