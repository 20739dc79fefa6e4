using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>The course of a tutorial that ends when its logic hides the <see cref="FakeTutorialMessage"/>.</summary>
public abstract class BaseTutorialLogic
{
    protected BaseTutorial Tutorial { get; private set; } = null!;

    protected virtual bool WaitForWin => false;

    public virtual void Prepare(BaseTutorial tutorial) => Tutorial = tutorial;

    public virtual void Destroy() { }

    public abstract Task StartTutorial();

    protected abstract string GetTutorialMessage();

    protected virtual void OnTutorialMessageClosed(BaseScreen screen) => Tutorial.CompleteTutorial(restoreTime: true, WaitForWin);

    /// <summary>Freezes the game. It returns only when both screens are up, or with null when the tutorial was given up.</summary>
    protected async Task<TutorialMessage?> CommonTutorialStart()
    {
        Tutorial.StartTutorial();
        return await Tutorial.Open<TutorialMessage>(UIScreens.TutorialMessage) is { } message && await AddFakeScreen() ? message : null;
    }

    private async Task<bool> AddFakeScreen()
    {
        var screen = await Tutorial.Open<BaseScreen>(UIScreens.FakeTutorialMessage);
        screen?.onClose += OnTutorialMessageClosed;
        return screen is not null;
    }
}

/// <summary>An empty screen whose closing is the end of a tutorial.</summary>
public sealed class FakeTutorialMessage : BaseScreen
{
    public override UIScreens GetScreenType() => UIScreens.FakeTutorialMessage;
}
