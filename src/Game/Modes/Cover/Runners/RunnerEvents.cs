using Vantors.Game.Services;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>A spawner has released a chaser. Its skin is not built before the next frame.</summary>
public sealed record EnemySpawnedEvent(EnemyRunnerController Enemy) : GameEvent;

/// <summary>A chaser has died or was annihilated.</summary>
public sealed record EnemyKilled(EnemyRunnerController Enemy) : GameEvent;

/// <summary>A chaser has caught a hostage.</summary>
public sealed record EnemyReachedAgentEvent(EnemyRunnerController Enemy, AgentRunnerController Agent) : GameEvent;

/// <summary>A chaser is close to a hostage, and facing it.</summary>
public sealed record EnemyReachedWarningDistance(EnemyRunnerController Enemy) : GameEvent;

/// <summary>A chaser that was close has fallen back or turned away.</summary>
public sealed record EnemyLeftWarningDistance(EnemyRunnerController Enemy) : GameEvent;

/// <summary>An obstacle has stopped a runner, taken it for a ride, or let it go.</summary>
public sealed record RunnerBlockedStateChanged(RunnerController Runner, BlockedState State) : GameEvent;

/// <summary>What an obstacle does with a runner: lets it run, holds it, or has it wait in a lift.</summary>
public enum BlockedState
{
    Run = 0,
    Blocked = 1,
    Wait = 2,
}
