using Vantors.Game.Config;

namespace Vantors.Game.Ui.Hud;

/// <summary>What the player aims with: the mouse's crosshair, or the dragged cursor and its hint.</summary>
public static class AimScreens
{
    private static ScreenManager Screens => ScreenManager.Instance;

    public static void ShowCrosshair() => Screens.Show(UIScreens.GameScreen).Forget();

    /// <summary>Only where the settings ask for the cursor.</summary>
    public static void ShowAimCursor()
    {
        if (!RemoteConfigWrapper.AimAutoshoot)
            return;

        Screens.Show(UIScreens.AimCursor, showInNotHide: true).Forget();
        Screens.Show(UIScreens.TutorialAimCursor).Forget();
    }

    public static void Hide()
    {
        Screens.Hide(UIScreens.GameScreen);
        HideAimCursor();
    }

    public static void HideAimCursor()
    {
        Screens.Hide(UIScreens.AimCursor);
        Screens.Hide(UIScreens.TutorialAimCursor);
    }
}
