using Vantors.Game.State;
using Vantors.Game.Ui;

namespace Vantors.Game.LevelFlow;

/// <summary>Pauses a level in play when its window is minimised or loses the keyboard.</summary>
public static class LevelControllerApplication
{
    public static void OnApplicationPause(bool pauseStatus)
    {
        if (!pauseStatus || !Data.LevelState.GameStarted)
            return;

        // A pause screen that is on its way out will resume the game, whatever happens now.
        if (ScreenManager.Instance.TryGetScreen(UIScreens.PauseScreen) is { IsPlayingClose: true } leaving)
            leaving.onClose += _ => OnApplicationFocus(Run.IsAttended);

        ScreenManager.Instance.Show(UIScreens.PauseScreen).Forget();
        PauseLogic.PauseGame();
    }

    public static void OnApplicationFocus(bool hasFocus) => OnApplicationPause(!hasFocus);
}
