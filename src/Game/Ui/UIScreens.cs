/*
 * Numbers the screens and the shared currency headers, so that a mapping record can pair an id
 * with a template and a wardrobe can name itself through GetScreenType. Each value is written out,
 * which lets an entry be added or removed without shifting the others.
 */
namespace Vantors.Game.Ui;

/// <summary>The id of a screen. Its name is what analytics records.</summary>
public enum UIScreens
{
    LevelBar = 0,
    MainMenu = 1,
    /// <summary>
    /// The value 2 is not in use, nor is 9 further down, so the values cannot serve as positions in
    /// a list.
    /// </summary>
    LevelCompleteScreen = 3,
    GameOverScreen = 4,
    GameScreen = 5,
    LuckyChest = 6,
    ChestRoom = 7,
    PlaceDynamiteScreen = 8,
    StoreRateGameScreen = 10,
    SettingsScreen = 11,
    GunsScreen = 12,
    PauseScreen = 13,
    TutorialMessage = 14,
    BuyBoosterScreen = 15,
    CharactersScreen = 16,
    BossMessage = 17,
    LevelProgress = 18,
    BonusLevelScreen = 19,
    BankScreen = 20,
    PurchaseWaitScreen = 21,
    GunOfferScreen = 22,
    StarterPackScreen = 23,
    HelicopterCustomiseScreen = 24,
    MapGpsScreen = 25,
    MapHomeScreen = 26,
    EventPopup = 27,
    EventNoEnergy = 28,
    EventMain = 29,
    EventReward = 30,
    EventProgress = 31,
    NotEnoughGears = 32,
    GearsOfferScreen = 33,
    GearsTutorialScreen = 34,
    CoverModeKillCounter = 35,
    StarterPackExtendedScreen = 36,
    GunOfferExtendedScreen = 37,
    BossModeHP = 38,
    BossEventPopup = 39,
    EventAnnouncePopup = 40,
    DestroyBossHP = 41,
    AimCursor = 42,
    TutorialAimCursor = 43,
    FakeTutorialMessage = 44,
}

/// <summary>The currency headers that screens add to themselves.</summary>
public enum UIComponents
{
    /// <summary>
    /// Counting starts at 1, so the type's default value of 0 matches no header.
    /// </summary>
    Money = 1,
    Gears = 2,
    Energy = 3,
    Shield = 4,
}
