using Vantors.Engine.Navigation;
using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.Cover.Hostages;

/// <summary>Paces a hostage who follows the main one: it lets the leader pass, catches up, and then keeps its distance.</summary>
public sealed class ChaseBehaviour : Behaviour
{
    /// <summary>The share of the leader's speed at which those who have closed up at an obstacle let it draw ahead again.</summary>
    private const float EasyPace = 0.7f;

    private NavAgent _agent = null!;
    private AgentRunnerController? _hostageToChase;
    private float _chaseSpeed;
    private float _distanceToStopChasing;
    private bool _hasClosedUp;

    public void Init(AgentRunnerController target, float speed, float distance)
    {
        _hostageToChase = target;
        _chaseSpeed = speed;
        _distanceToStopChasing = distance;
        _agent = Object.Require<RunnerController>().NavMeshAgent;
        _agent.Speed = speed;
    }

    protected override void OnUpdate()
    {
        if (_hostageToChase is not { Exists: true } leader)
            return;

        // Its route, not its face: at an obstacle it turns to the player, and those who come up beside it must still close the queue.
        var way = leader.NavMeshAgent.SteeringTarget - leader.Object.Position;
        var fromLeader = Object.Position - leader.Object.Position;
        var isClose = fromLeader.Length() <= _distanceToStopChasing;
        _hasClosedUp = isClose && (_hasClosedUp || leader.NavMeshAgent.IsStopped);
        _agent.Speed = Vector3.Dot(way.Flat, fromLeader) > 0 ? 0
            : isClose ? leader.NavMeshAgent.Speed * (_hasClosedUp ? EasyPace : 1)
            : _chaseSpeed;
    }
}
