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

        ScreenManager.Instance.Show(UIScreens.PauseScreen).Forget();
        PauseLogic.PauseGame();
    }

    public static void OnApplicationFocus(bool hasFocus) => OnApplicationPause(!hasFocus);
}
