/*
 * Fills the bonus level offer and carries out the player's answer. Init supplies the level with
 * its reward, title and picture, and Show sets up the video and continue buttons and announces the
 * offer. Accept applies the level that Init stored, so Init has to come before it. Both answers
 * record the current level as the last one with a choice.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Offers;

/// <summary>Offers to play the level with a twist and for more coins. Playing loads the scene anew; either answer is saved.</summary>
public sealed class BonusLevelOffer : OfferScreen
{
    private BonusLevel? _level;

    public required Label RewardText { get; init; }
    public required Label TitleText { get; init; }
    public required SimpleRewardedButtonHandler RewardButton { get; init; }

    /// <summary>The parent of the mission's picture, which is a template.</summary>
    public required SceneObject MissionImage { get; init; }

    /// <summary>
    /// The image name "bridge" gives "UI/Elements/SpecialMissionPic/bridge.png".
    /// </summary>
    public static string PictureKey(string image) => $"UI/Elements/SpecialMissionPic/{image}.png";

    public override UIScreens GetScreenType() => UIScreens.BonusLevelScreen;

    public override async Task Show()
    {
        await base.Show();
        var isFree = RemoteConfigWrapper.FreeBonusLevel;
        RewardButton.Object.SetActive(!isFree);
        // A free level needs no video, so its button stays hidden and the ad slot is neither
        // logged nor prepared.
        if (!isFree)
        {
            LogAnalytics.SlotOnScreen(OrvaneApp.AD_VIDEO_BONUSLEVEL);
            OfferForVideo(RewardButton, OrvaneApp.AD_VIDEO_BONUSLEVEL);
        }

        SetupContinueButton(isFree, RemoteConfigWrapper.DelayContinue);
        EventBus.Dispatch(new BonusLevelOfferShownEvent());
    }

    public void Init(BonusLevel level)
    {
        _level = level;
        RewardText.Text = $"+{level.Reward}";
        TitleText.Text = LocalisedString.GetLocalisedString(level.Title);
        SetupImage(level);
    }

    protected override void Accept()
    {
        Var.LastBonusLevelChoiceLevel = Var.CurrentLevel;
        BonusLevelsConfig.Instance.ApplyBonusLevel(_level, isRestart: true);
    }

    protected override void Decline()
    {
        // Only a refusal sets this mark; accepting leaves it alone.
        Var.CurrentBonusLevelSkipped = true;
        Var.LastBonusLevelChoiceLevel = Var.CurrentLevel;
    }

    private void SetupImage(BonusLevel level) => Asset.InstantiateAsync(PictureKey(level.Image), MissionImage).Forget(this);
}
