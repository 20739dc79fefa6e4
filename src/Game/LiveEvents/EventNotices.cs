using Vantors.Game.Services;

namespace Vantors.Game.LiveEvents;

/// <summary>An event's turn has come. Whoever can tell the player of it starts it.</summary>
public sealed record NewWaitingEventAppeared : GameEvent;

/// <summary>The waiting event has been started.</summary>
public sealed record EventStarted : GameEvent;

/// <summary>The started event's time is over. This is repeated every second until a menu finishes it.</summary>
public sealed record EventWaitsToFinish : GameEvent;

/// <summary>The started event was won, or has run out.</summary>
public sealed record EventFinished : GameEvent;
