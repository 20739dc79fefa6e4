using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.Economy.Purchases;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Tests.Analytics;
using Vantors.Game.Tests.LevelFlow;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Menus;
using Vantors.Game.Ui.Offers;

namespace Vantors.Game.Tests.Ui.Wardrobe;

public sealed class OfferTests : LevelTest
{
    private const int LentGun = 11;

    public OfferTests() => UseLevels("default", "guard");

    [Fact]
    public void Shields_come_with_a_whole_video_only()
    {
        var offer = MeetShields();
        Assert.Equal("+3", offer.AdsCounterText.Text);
        Press(offer.AdsWithNumbersButton.Button);
        Controls.Queue.PressBack();
        StepFor(RewardedCard.Duration + 1);
        Assert.Equal((0, true), (Var.ShieldBoosterCount, offer.Exists));

        Press(offer.AdsWithNumbersButton.Button);
        StepUntil(() => !offer.Exists);
        Assert.False(offer.NoThanksButton.Object.ActiveSelf);
        StepUntil(() => Data.LevelState.GameStarted);
        var header = Scene.FindFirst<ConsumeHeader_Shield>()!.ValueText;
        Assert.Equal((3, "3"), (Var.ShieldBoosterCount, header.Text));

        LevelServices.BoosterManager.RemoveBooster(BoosterType.Shield);
        for (var frame = 0; frame < 90; frame++, Step())
            Assert.Contains(header.Text, (string[])["3", "2"]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_offer_can_be_declined_only_after_its_delay(bool byBackKey)
    {
        var offer = MeetShields();
        Controls.Queue.PressBack();
        StepFor(RemoteConfigWrapper.DelayContinueBoosters - 0.5f);
        Assert.True(offer.Exists && !offer.NoThanksButton.IsRunning);

        StepFor(0.6f);
        Assert.Empty(Label.FindCutOff());
        if (byBackKey)
            Controls.Queue.PressBack();
        else
            Press(offer.NoThanksButton.Button);

        StepUntil(() => Data.LevelState.GameStarted);
        Assert.Equal((0, true, Var.LevelsPlayed + 1), (Var.ShieldBoosterCount, Var.ShieldBoosterOfferShown, Var.ShieldBoosterLevel));
    }

    [Fact]
    public void A_free_gun_cannot_be_declined_and_is_lent_once()
    {
        Settings.free_try_gun = 1;
        Settings.weaponbooster_start_level = 1;
        Settings.booster_weapon_to_level_mapping = $$"""{ "mappings": [{ "level": 1, "id": {{LentGun}} }] }""";
        var (offer, analytics) = (Meet<BuyBoosterScreen>(), new AnalyticsTap());
        StepFor(5);
        PressBack();
        Assert.Same(offer.FreeButton, Assert.Single(ScreenPointer.PressableButtons()).Button);

        offer.FreeButton.Click();
        offer.FreeButton.Click();
        StepUntil(() => Data.LevelState.GameStarted);
        var gun = Data.SceneLinks.WeaponHolder.WeaponSkin;
        Assert.Equal((LentGun, false), (gun.Id, GlobalSettings.IsWeaponSkinOpen(LentGun)));
        Assert.Single(analytics.Lines, line => line.StartsWith("item try_" + gun.Name, StringComparison.Ordinal));
    }

    [Fact]
    public void Free_shields_are_given_once()
    {
        Settings.free_shields_level = 1;
        Boot();
        StartFromMenu();
        SceneLoaderWithProgress.Load(LevelSceneLoader.GameplayScene).Forget();
        StepToNextScene();
        StartFromMenu();
        Assert.Equal(RemoteConfigWrapper.FreeShieldsCount, Var.ShieldBoosterCount);
    }

    [Fact]
    public void A_bonus_level_that_is_taken_starts_anew_with_its_gun_and_costume_and_is_not_offered_again()
    {
        var offer = MeetBonusLevel();
        Assert.Equal(("+150", "SNOWMAN SIEGE"), (offer.RewardText.Text, offer.TitleText.Text));
        Press(offer.RewardButton.Button);
        StepToNextScene();
        StepUntil(() => Data.LevelState.GameStarted);
        Assert.Equal(("automate_2", "snowman"), (Data.SceneLinks.WeaponHolder.WeaponSkin.Name, GlobalSettings.BonusLevelTerroristSkin));

        // The record by which the enemies were last dressed.
        Assert.Equal("snowman", Data.Preferences.EnemyCustomSkinAdditionalInfo);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Declining_a_bonus_level_is_saved_whether_by_button_or_by_the_back_key(bool byBackKey)
    {
        var offer = MeetBonusLevel();
        StepFor(RemoteConfigWrapper.DelayContinue + 0.1f);
        if (byBackKey)
            Controls.Queue.PressBack();
        else
            Press(offer.NoThanksButton.Button);

        StepUntil(() => Data.LevelState.GameStarted);
        Assert.Equal((true, Var.CurrentLevel), (Var.CurrentBonusLevelSkipped, Var.LastBonusLevelChoiceLevel));
        Assert.Equal((-1, null), (GlobalSettings.BoosterWeaponId, BonusLevelsConfigWrapper.AcceptedBonusLevel));
    }

    [Fact]
    public void Dots_run_in_the_place_of_a_price_until_their_label_is_gone()
    {
        var (label, finishes) = (MeetShields().AdsCounterText, 0);
        PriceTextHelper.CreatePriceTextWrapper(label, "shields").Finished += _ => finishes++;
        Assert.Equal("shields", Assert.Single(PriceTextHelper.Waiting).PurchaseId);

        foreach (var dots in (string[])["...", ".", "..", "..."])
            StepUntil(() => label.Text == dots, atMostSeconds: 0.9f);
        label.Object.Destroy();
        StepFor(2);

        Assert.Equal((1, 0), (finishes, PriceTextHelper.Waiting.Count));
    }

    private BuyBoosterScreen MeetShields()
    {
        Settings.shield_start_level = 1;
        Settings.shield_period = 1;
        Settings.event_shields_active = 1;
        return Meet<BuyBoosterScreen>();
    }

    private BonusLevelOffer MeetBonusLevel()
    {
        ListLevels(new { type = "Simple", world_id = "default", chunks = (string[])["guard"], bonus_level = "snow" });
        Settings.bonus_levels = """
            { "config": [{
                "id": "snow", "weaponName": "automate_2", "skin": "snowman", "reward": 150, "title": "bonus_snowman", "image": "snowman"
            }] }
            """;
        return Meet<BonusLevelOffer>();
    }

    private T Meet<T>() where T : OfferScreen
    {
        Boot();
        Press(Shown<MainMenu>().StartButton);
        StepUntil(() => Scene.FindFirst<T>() is not null, atMostSeconds: 5);
        return Shown<T>();
    }
}
