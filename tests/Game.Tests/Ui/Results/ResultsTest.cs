using Vantors.Content.Screens.Kit;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Endings;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;

namespace Vantors.Game.Tests.Ui.Results;

/// <summary>A test of the shipped result screens on a bare canvas. Game time stands still throughout, and videos end at once.</summary>
public abstract class ResultsTest : GameTest
{
    /// <summary>What <see cref="Win"/> pays.</summary>
    protected const int LevelCoins = 40;

    protected ResultsTest()
    {
        LoadConfiguration();
        SceneObject.Build("Stage", parent: null, root => root.AddScreenCanvas());
        Orvane.Ads = Ads;
        Time.Scale = 0;
        Settings.clothes_customize_start_level = int.MaxValue;
        Settings.enemies_to_money_multiplier = 5;
        Settings.hostages_to_money_multiplier = 10;
        _ = (GlobalSettings.GetCurrentWeaponSkinInfo(), GlobalSettings.GetCurrentHelicopterSkinInfo());
        _ = (GlobalSettings.GetCurrentHeadSkinInfo(), GlobalSettings.GetCurrentBodySkinInfo(), GlobalSettings.GetCurrentLegsSkinInfo());
    }

    protected InstantAds Ads { get; } = new();

    protected static IEnumerable<string> Texts => ScreenManager.Instance.Object.GetAllInChildren<Label>().Select(label => label.Text);

    protected static bool CanPress(string name) => Find(name) is not null;

    protected WinScreen Win(int level, LevelType type = LevelType.Simple, BonusLevel? bonus = null)
    {
        Var.CurrentLevel = level + 1;
        var result = new CommonWinLogic.WinResultData(SimpleEnemiesCount: 6, HostagesCount: 1);
        WinDues.Owe(result, bonus);
        var screen = Finish(ScreenManager.Instance.Show<WinScreen>(UIScreens.LevelCompleteScreen));
        screen.Init(level, type, result, bonus);
        return screen;
    }

    protected void WaitFor(string name) => StepUntil(() => CanPress(name), atMostSeconds: 8);

    /// <summary>Clicks the first button whose path ends in this name, as soon as the pointer can reach it.</summary>
    protected void Press(string name)
    {
        WaitFor(name);
        Controls.Queue.Click(Find(name)!.Value);
        Step(2);
    }

    private static Vector2? Find(string name) => ScreenPointer.PressableButtons()
        .Where(found => found.Button.Object.Path.EndsWith($"/{name}", StringComparison.Ordinal))
        .Select(found => (Vector2?)found.Point)
        .FirstOrDefault();

    protected sealed class InstantAds : LocalAds
    {
        public bool IsAvailable { get; set; } = true;
        public bool Rewards { get; set; } = true;
        public List<string> Shown { get; } = [];

        public override bool IsRewardedAvailable(string place) => IsAvailable;

        public override void ShowRewarded(string place, Action<bool> onClose)
        {
            Shown.Add(place);
            onClose(Rewards);
        }
    }
}
