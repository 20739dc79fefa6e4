using Vantors.Game.Services;

namespace Vantors.Game.LevelFlow;

/// <summary>A level was won.</summary>
public sealed record LevelWinEvent : GameEvent;

/// <summary>The slow motion or kill camera of a lost level has ended.</summary>
public sealed record KillCameraFinished(GameOverReason Reason) : GameEvent
{
    public GameOverReason Reason { get; set; } = Reason;
}

/// <summary>A level's intro has begun.</summary>
public sealed record StartGameAnimationTriggeredEvent : GameEvent;

/// <summary>The picture has jumped from the menu's view into the intro. A classic level's camera flies there instead.</summary>
public sealed record CutToIntroEvent : GameEvent;

/// <summary>The camera is to stop its own circling for the way to the next chunk, or to take it up again.</summary>
public sealed record CameraRotationEnableEvent(bool IsEnabled) : GameEvent;
