using Vantors.Engine.Collision;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Reports the hostages inside it, and keeps doing so, so that a listener who comes late misses nobody.</summary>
public sealed class ObstacleTrigger : Behaviour, ITriggerListener
{
    public event Action<RunnerController>? Activated;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer == Layers.Hostage && other.Object.FindComponent<RunnerController>() is { } runner)
            Activated?.Invoke(runner);
    }

    public void OnTriggerStay(Collider other) => OnTriggerEnter(other);
}
