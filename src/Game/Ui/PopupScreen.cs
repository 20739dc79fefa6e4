using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui;

/// <summary>A modal screen: while it is shown the screens beneath are inactive and the music is quieter. The back key closes it.</summary>
public abstract class PopupScreen : BaseScreen
{
    public override Task Show()
    {
        AudioManager.LowerMusic(Alive);
        ScreenManager.Instance.PushAllScreensToStack(this);
        onClose += PopScreenStackOnClose;
        CloseOnBack = true;
        return base.Show();
    }

    /// <summary>Holds the way out back for some real seconds, so that the offer is seen.</summary>
    protected void RevealLater(Button close, Animator animator, float seconds)
    {
        close.Object.SetActive(false);
        this.After(seconds, () =>
        {
            close.Object.SetActive(true);
            animator.PlayButtonIn();
        });
    }

    private static void PopScreenStackOnClose(BaseScreen _) => ScreenManager.Instance.PopScreensStack();
}
