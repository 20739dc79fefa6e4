using Vantors.Game.Services;

namespace Vantors.Game.LevelFlow;

/// <summary>The game's pause. It outlives a scene, until the next level's services resume it.</summary>
public static class PauseLogic
{
    public static bool IsGamePaused => Current.Request is not null;

    private static Pause Current => Run.State<Pause>();

    public static void PauseGame()
    {
        if (IsGamePaused)
            return;

        var time = LevelServices.TimeController;
        Current.Request = (time, time.AddRequest(0, TimeController.Priority.GamePause, smoothing: 1));
        EventBus.Dispatch(new GamePauseEvent(IsPaused: true));
    }

    public static void ResumeGame()
    {
        if (Current.Request is not var (time, token))
            return;

        time.RemoveRequest(token);
        Current.Request = null;
        EventBus.Dispatch(new GamePauseEvent(IsPaused: false));
    }

    /// <summary>
    /// Acts at once, or after the pause if there is one. Time stops only a frame or two into a pause, so a level can end beneath it.
    /// </summary>
    public static void WhenResumed(Action action)
    {
        if (IsGamePaused)
            ActLater().Forget();
        else
            action();

        async Task ActLater()
        {
            await Wait.Until(() => !IsGamePaused, Scene.Alive);
            action();
        }
    }

    /// <summary>The game was paused or resumed.</summary>
    public sealed record GamePauseEvent(bool IsPaused) : GameEvent;

    private sealed class Pause
    {
        /// <summary>A token means something only to the arbiter that gave it out, and each level has its own.</summary>
        public (TimeController Arbiter, int Token)? Request { get; set; }
    }
}
