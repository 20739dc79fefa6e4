using Vantors.Engine.Collision;
using Vantors.Engine.Navigation;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>A volume inside which runners mind each other more, or less, as in a narrow door.</summary>
public sealed class ObstacleAvoidanceChanger : Behaviour, ITriggerListener
{
    private readonly Dictionary<NavAgent, AvoidanceQuality> _agents = [];

    public required int LayerMask { get; init; }

    public required AvoidanceQuality AvoidanceType { get; init; }

    public void OnTriggerEnter(Collider other)
    {
        if (AgentOf(other) is { } agent && _agents.TryAdd(agent, agent.AvoidanceQuality))
            agent.AvoidanceQuality = AvoidanceType;
    }

    public void OnTriggerExit(Collider other)
    {
        if (AgentOf(other) is { } agent && _agents.Remove(agent, out var former))
            agent.AvoidanceQuality = former;
    }

    private NavAgent? AgentOf(Collider other) => LayerMask.Contains(other.Object.Layer) ? other.Object.GetInParents<NavAgent>() : null;
}
