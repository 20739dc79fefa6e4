/*
 * Registers templates that show the win and lose screens in chosen states. Each entry pairs a name
 * with a call to Win or Lose, which write the saved game and settings, open the real screen and
 * fill it in. Win can also press a button by name, to reach states that follow a click. Since all
 * of them write the same shared state, values are set before the screen opens.
 */
using Vantors.Engine.Screens;
using Vantors.Game;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Presentation;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Workbench.Showing;

/// <summary>The win and lose screens in each of their states. Give the picture a few seconds.</summary>
internal static class ResultSamples
{
    private const string SureSkin = """{ "config": [{ "p": 1, "best_reward": { "type": "character", "value": -1 } }] }""";

    public static void Register(AssetCatalog catalog)
    {
        // The template's builder only sets the screen going and does not wait for it, so the
        // screen appears some time after the template is made.
        void Add(string name, Func<Task> show) => catalog.AddTemplate(ScreenSamples.Folder + name, _ => show().Forget());

        Add("WinFirst", () => Win(level: 1));
        Add("WinBonus", () => Win(level: 2, bonus: new BonusLevel { Reward = 1500 }));
        Add("WinOutfit", () => Win(level: 4, () => Var.LevelRewardProgress = 3, hasBar: true));
        Add("WinHelicopter", () => Win(level: 4, ReadyForHelicopter, hasBar: true));
        Add("WinShop", () => Win(level: 4));
        Add("WinShopBought", () => Win(level: 4, () => Own(guns: 1), press: "Buy"));
        // With no coins left, pressing Buy leads to the refusal.
        Add("WinShopRefused", () => Win(level: 4, () => Var.Coins = 0, press: "Buy"));
        Add("WinShopGears", () => Win(level: 23, () => Own(guns: 5)));
        // Take stops at the end of the lists, so the largest number means every gun in them.
        Add("WinShopSoldOut", () => Win(level: 23, () => Own(guns: int.MaxValue)));
        Add("WinChests", () => Win(level: 5));
        Add("WinChestOpen", () => Win(level: 5, press: "OpenFree"));
        Add("WinChestSkin", () => Win(level: 5, () => Orvane.gameConfig.winscreen_chests_rewards = SureSkin, press: "OpenFree"));
        Add("WinChestBlue", () => Win(level: 20, type: LevelType.Boss, press: "OpenFree"));
        Add("WinChestGolden", () => Win(level: 10, type: LevelType.Boss));
        Add("RewardedCoins", () => Win(level: 4, press: "ExtraCoins"));
        Add("LoseShot", () => Lose(level: 3, GameOverReason.PlayerKilled, losses: 1));
        Add("LoseHostage", () => Lose(level: 3, GameOverReason.HostageDown, losses: 3));
        Add("LoseBoss", () => Lose(level: 10, GameOverReason.Boss, losses: 3));
    }

    private static async Task Win(
        int level, Action? prepare = null, bool hasBar = false, LevelType type = default, BonusLevel? bonus = null, string? press = null)
    {
        // The game has already moved on when the win screen shows, so the current level is one
        // past the level won.
        Var.CurrentLevel = level + 1;
        Var.Coins = 1240;
        Var.Gears = 36;
        // The bar starts from level 1 or, with int.MaxValue, from a level no sample reaches.
        Orvane.gameConfig.clothes_customize_start_level = hasBar ? 1 : int.MaxValue;
        // The results are dropped: the calls are made for their own sake, and before prepare
        // changes what is owned.
        _ = (GlobalSettings.GetCurrentWeaponSkinInfo(), GlobalSettings.GetCurrentHelicopterSkinInfo());
        // Runs after the defaults, so that it can override them: WinShopRefused turns the 1240
        // coins into 0.
        prepare?.Invoke();
        var result = new CommonWinLogic.WinResultData(SimpleEnemiesCount: 12, HostagesCount: level > 1 ? 2 : 0);
        // The reward is recorded as owed before the screen opens, with the same result and bonus
        // the screen is given.
        WinDues.Owe(result, bonus);
        var screen = await ScreenManager.Instance.Show<WinScreen>(UIScreens.LevelCompleteScreen);
        screen.Init(level, type, result, bonus);
        // Leaves the screen time to bring up its buttons. The unscaled clock runs on even if the
        // game's time is slowed or stopped.
        await Wait.Seconds(1.5f, screen.Alive, Clock.Unscaled);
        // With press unset, or no button of that name, nothing is clicked.
        screen.Object.GetAllInChildren<Button>().Find(button => button.Object.Name == press)?.Click();
    }

    private static async Task Lose(int level, GameOverReason reason, int losses)
    {
        Var.CurrentLevel = level;
        // Written before the screen is shown, so that it opens with the number of losses in a row
        // already known.
        Var.SetGameoversInARowCount(losses);
        var screen = await ScreenManager.Instance.Show<LoseScreen>(UIScreens.GameOverScreen);
        screen.SetGameOverInfo(new LoseScreen.GameOverInfo(Progress: 2, ProgressPoints: 5, reason));
    }

    private static void Own(int guns)
    {
        Var.CompleteTutorial(TutorialType.GearsTutorial);
        // One gun leaves the gears offer locked; more than one unlocks it.
        Var.GearsOfferUnlocked = guns > 1;
        // Guns sold for coins alone come first in the order, so a small count never gets to the
        // second list while the first still has guns.
        foreach (var id in RemoteConfigWrapper.GunsOrderSoft.Concat(RemoteConfigWrapper.GunsOrderGearsAndSoft).Take(guns))
            Var.SetOwnedWeapon(id);
    }

    private static void ReadyForHelicopter()
    {
        // With every outfit part owned there is none left to win, which leaves the helicopter as
        // the reward to progress towards.
        foreach (var part in GlobalSettings.GetCharacterInfos())
            Var.SetOwnedCharacter(part.Id);
        Var.HelicopterRewardProgress = 4;
    }
}
