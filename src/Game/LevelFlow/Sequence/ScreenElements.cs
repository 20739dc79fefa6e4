using Vantors.Engine.Tweens;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Menus;

namespace Vantors.Game.LevelFlow.Sequence;

/// <summary>Hides the advertising banner while the level is built.</summary>
public sealed class DefaultBannerElement : InstantElement
{
    protected override void Apply(SequenceContext context) => OrvaneWrapper.HideBanner();
}

/// <summary>Brings the advertising banner back, on machines that can afford it.</summary>
public sealed class ShowBannerElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        if (GlobalSettings.ShowBanners)
            OrvaneWrapper.ShowBanner();
    }
}

/// <summary>Opens the main menu.</summary>
public sealed class DefaultMainMenuElement : ILevelSequenceElement
{
    private const float FirstHomeScreenLinger = 0.5f;

    public async Task Start(SequenceContext context) => (await context.Show(UIScreens.MainMenu)).onClose += OnMainClose;

    private static void OnMainClose(BaseScreen _) =>
        Tween.DelayedCall(FirstHomeScreenLinger, () => GlobalSettings.IsFirstHomeScreen = false, Clock.Unscaled);
}

/// <summary>Waits for the main menu's start button, and closes the menu.</summary>
public sealed class DefaultWaitStartElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        var menu = ScreenManager.Instance.TryGetScreen<MainMenu>()!;
        var isClicked = false;
        menu.StartClicked += OnStartClicked;
        await Wait.Until(() => isClicked, context.Cancellation);

        void OnStartClicked()
        {
            isClicked = true;
            menu.StartClicked -= OnStartClicked;
            menu.Close();
        }
    }
}
