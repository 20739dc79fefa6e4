using Vantors.Engine.Screens;
using Vantors.Game.LevelFlow;
using Vantors.Game.Services;

namespace Vantors.Game.Ui.Menus;

/// <summary>The settings in the middle of a level, with a way home. Its opener pauses the game, and its end resumes it.</summary>
public sealed class PauseScreen : SettingsScreen
{
    public required Button HomeButton { get; init; }

    protected override bool GdprActiveOnScreen => false;

    public override UIScreens GetScreenType() => UIScreens.PauseScreen;

    protected override void OnCreate()
    {
        base.OnCreate();
        HomeButton.Clicked += OnHome;
    }

    protected override void OnCloseAnimationFinished()
    {
        PauseLogic.ResumeGame();
        base.OnCloseAnimationFinished();
    }

    private void OnHome()
    {
        EventBus.Dispatch(new HomeButtonPressedEvent());
        Close();
    }

    /// <summary>The player wants to leave the level.</summary>
    public sealed record HomeButtonPressedEvent : GameEvent;
}
