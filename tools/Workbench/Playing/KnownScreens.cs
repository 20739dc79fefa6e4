using Vantors.Game.Ui;
using static Vantors.Game.Ui.UIScreens;

namespace Vantors.Workbench.Playing;

/// <summary>What the scripted player does about a screen.</summary>
internal enum Approach
{
    /// <summary>It only shows something, and goes by itself.</summary>
    Watch,
    Start,
    Retry,
    Browse,

    /// <summary>Takes what it wants of the screen, and goes on by one of its other buttons.</summary>
    Weigh,
    Escape,

    /// <summary>Goes on into an event, or away from it.</summary>
    Join,
}

/// <summary>The screens that the scripted player knows. To meet any other is an error.</summary>
internal static class KnownScreens
{
    public static Approach? ApproachTo(BaseScreen screen) => screen.GetScreenType() switch
    {
        LevelBar or GameScreen or LevelProgress or AimCursor or TutorialAimCursor or TutorialMessage or FakeTutorialMessage
            or CoverModeKillCounter or BossMessage or BossModeHP or DestroyBossHP or EventProgress or MapGpsScreen => Approach.Watch,
        MainMenu => Approach.Start,
        GameOverScreen => Approach.Retry,
        GunsScreen or CharactersScreen or HelicopterCustomiseScreen => Approach.Browse,
        LevelCompleteScreen or BuyBoosterScreen or BonusLevelScreen or GearsTutorialScreen or EventReward => Approach.Weigh,
        PauseScreen or SettingsScreen or StoreRateGameScreen or NotEnoughGears or EventAnnouncePopup or MapHomeScreen => Approach.Escape,
        EventPopup or BossEventPopup or EventMain or EventNoEnergy => Approach.Join,
        _ => null,
    };
}
