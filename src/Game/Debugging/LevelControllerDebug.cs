using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.Debugging;

/// <summary>How a developer wants the level to end.</summary>
public enum DebugEventType
{
    Win = 1,
    Lose = 2,
}

/// <summary>A developer asks for the level to end.</summary>
public sealed record DebugEvent(DebugEventType EventType) : GameEvent;

/// <summary>Wins or loses a level on request.</summary>
public class LevelControllerDebug(ILevelController levelController)
{
    public virtual void OnDebugEvent(DebugEvent request)
    {
        ScreenManager.Instance.Hide(UIScreens.MainMenu);
        if (request.EventType == DebugEventType.Win)
            levelController.OnGameWin();
        else if (request.EventType == DebugEventType.Lose)
            levelController.OnGameLose();
    }
}

/// <summary>Wins or loses a classic level on request, and clears away all its chunks but the first.</summary>
public sealed class LevelControllerVanillaDebug(ILevelController levelController) : LevelControllerDebug(levelController)
{
    public override void OnDebugEvent(DebugEvent request)
    {
        if (!Enum.IsDefined(request.EventType))
            return;

        Var.ResetStartFromChunk();
        base.OnDebugEvent(request);
        if (request.EventType == DebugEventType.Lose)
            EventBus.Dispatch(new KillCameraFinished(GameOverReason.PlayerKilled));

        foreach (var chunk in Data.SceneLinks.GameRoot.Children.Skip(1).Reverse())
            chunk.Destroy();
        Data.SceneLinks.CameraPivot.Position = Vector3.Zero;
        FlightMomentum.Cut(Data.SceneLinks.CameraPivot);
    }
}
