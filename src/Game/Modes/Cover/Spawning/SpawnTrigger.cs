using Vantors.Engine.Collision;
using Vantors.Game.Modes.Cover.Hostages;

namespace Vantors.Game.Modes.Cover.Spawning;

/// <summary>A volume across the route that tells when the main hostage comes by.</summary>
public sealed class SpawnTrigger : Behaviour, ITriggerListener
{
    public event Action? TriggerEntered;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == Tags.RunningAgent && other.Object.Get<SecondaryHostage>() is null)
            TriggerEntered?.Invoke();
    }
}
