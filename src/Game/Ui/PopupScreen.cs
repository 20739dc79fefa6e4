using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.Ui;

/// <summary>A modal screen: while it is shown the screens beneath are inactive and the music is quieter. The back key closes it.</summary>
public abstract class PopupScreen : BaseScreen
{
    public override Task Show()
    {
        AudioManager.LowerMusic();
        ScreenManager.Instance.PushAllScreensToStack(this);
        onClose += PopScreenStackOnClose;
        onClose += RestoreMusic;
        CloseOnBack = true;
        return base.Show();
    }

    internal override void OnShowFailed() => RestoreMusic(this);

    private static void PopScreenStackOnClose(BaseScreen screen) => ScreenManager.Instance.PopScreensStack();

    private static void RestoreMusic(BaseScreen screen) => AudioManager.RaiseMusic();
}
