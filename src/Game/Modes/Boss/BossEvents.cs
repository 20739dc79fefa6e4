using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss;

/// <summary>The giant of a boss level has died.</summary>
public sealed record BossDownEvent : GameEvent;

/// <summary>Debris or a minion has brought the helicopter down, in a boss or a cover level.</summary>
public sealed record BossHelicopterDownEvent(BossModeCompleteReason CompleteReason) : GameEvent;

/// <summary>The intro of a boss level has played to its end.</summary>
public sealed record StartAnimationFinishedEvent : GameEvent;

/// <summary>A walking giant has reached the end of its path.</summary>
public sealed record BossModeFinishedPath : GameEvent;
