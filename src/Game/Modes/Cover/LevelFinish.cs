using Vantors.Engine.Collision;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Cover;

/// <summary>The end of the hostage's route. Its trigger is the only road to a win.</summary>
public sealed class LevelFinish : Behaviour, ITriggerListener
{
    /// <summary>Whether the chasers gather here once the hostage has got away.</summary>
    public bool IsCrowding { get; set; }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == Tags.RunningAgent)
            EventBus.Dispatch(new AgentReachedFinish(other.Object));
    }
}

/// <summary>A running hostage has entered the finish.</summary>
public sealed record AgentReachedFinish(SceneObject Agent) : GameEvent;
