using Vantors.Game.Characters;

namespace Vantors.Game.Services;

/// <summary>The base of every record that travels on the <see cref="GlobalEventDispatcher"/>.</summary>
public abstract record GameEvent;

/// <summary>A level has begun.</summary>
public sealed record LevelStartedEvent : GameEvent;

/// <summary>The level's world has been chosen.</summary>
public sealed record WorldUpdatedEvent : GameEvent;

/// <summary>The level's first chunk stands.</summary>
public sealed record ChunkReadyEvent : GameEvent;

/// <summary>A hostage's shield took a hit.</summary>
public sealed record HostageShieldActivatorEvent(DamageCause DamageCause) : GameEvent;

/// <summary>The opening cut-scene of a chase has played to its end.</summary>
public sealed record CoverStartAnimationFinishedEvent : GameEvent;

/// <summary>The boss of a destroy-boss level has died.</summary>
public sealed record DestroyBossKilledEvent : GameEvent;

/// <summary>A part of a floor has broken loose. Its raiser refills one record.</summary>
public sealed record FloorPartFallEvent : GameEvent
{
    public Vector3 Position { get; set; }
}
