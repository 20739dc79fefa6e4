using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Hostages;

/// <summary>While an obstacle holds the main hostage, this tells of each follower who has come up to the end of the queue.</summary>
public sealed class SecondaryHostageObstacleLogic
{
    private readonly CoverPatternController _patternController;
    private readonly List<AgentRunnerController> _blockedAgents;
    private readonly float _sqrDistanceToStand = Data.Configs.CoverModeGameplayConfig.MinSqrDistanceForObstacleStand;

    public SecondaryHostageObstacleLogic(CoverPatternController patternController)
    {
        _patternController = patternController;
        _blockedAgents = [patternController.Agent];
        LevelServices.Timer?.AddUpdateListener(Update);
    }

    /// <summary>Raised once for each follower.</summary>
    public event Action<RunnerController>? HostageReachedStopDistance;

    public void Deinit() => LevelServices.Timer?.RemoveUpdateListener(Update);

    private void Update()
    {
        for (var i = 0; i < _patternController.SecondaryHostages.Count; i++)
        {
            var follower = _patternController.SecondaryHostages[i];
            if (!follower.WasMoving || _blockedAgents.Contains(follower) || !IsAtQueue(follower))
                continue;

            _blockedAgents.Add(follower);
            HostageReachedStopDistance?.Invoke(follower);
        }
    }

    private bool IsAtQueue(AgentRunnerController follower)
    {
        foreach (var waiting in _blockedAgents)
        {
            if (Vector3.DistanceSquared(waiting.Object.Position, follower.Object.Position) <= _sqrDistanceToStand)
                return true;
        }

        return false;
    }
}
