using Vantors.Game.Services;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>The replay of one of the player's shots has begun.</summary>
public sealed record KillCameraAnimationStarted : GameEvent;

/// <summary>That replay has ended, also if it was cut short.</summary>
public sealed record KillCameraAnimationFinished : GameEvent;
