/*
 * Supplies Progress with the steps, the preview and the outcome of the outfit bar. The steps are
 * kept in Var, so they outlast this object, which holds only the part that it leads to. Progress
 * asks HasReward first and then uses the same object for the whole offer.
 */
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Results.Prizes;

/// <summary>The bar that leads to the next outfit part.</summary>
public sealed class NormalProgressBehaviour : IProgressRewardBehaviour
{
    /// <summary>
    /// Looked up once, so that the part shown is also the one given or skipped.
    /// </summary>
    private readonly CharacterCustomizationConfig.SkinInfo? _reward = RewardResolver.NextCharacterSkinId();

    public bool IsFree => RemoteConfigWrapper.FreeCustomization;
    public string AdPlace => OrvaneApp.AD_VIDEO_WINSCREEN_GET_CLOTHES;

    /// <summary>
    /// Throws when no part is left, so HasReward has to be true before a reward is shown, given or
    /// skipped.
    /// </summary>
    private CharacterCustomizationConfig.SkinInfo Reward => _reward ?? throw new InvalidOperationException("No outfit part is left.");

    public int GetRewardProgressStep() => Var.LevelRewardProgress;

    /// <summary>
    /// The length of the bar follows LevelRewardsCount: 0 and 1 have settings of their own, and any
    /// other value shares the third.
    /// </summary>
    public int GetMaxProgressSteps() => Var.LevelRewardsCount switch
    {
        0 => RemoteConfigWrapper.LevelBallUnlockSteps1,
        1 => RemoteConfigWrapper.LevelBallUnlockSteps2,
        _ => RemoteConfigWrapper.LevelBallUnlockSteps3,
    };

    public void SetRewardProgressStep(int progress, bool reward)
    {
        // The step is stored before NextLevelReward runs. The helicopter bar differs here: it
        // stores 0 itself when a reward is due.
        Var.LevelRewardProgress = progress;
        if (reward)
            Var.NextLevelReward();
    }

    public bool HasReward() => _reward is not null;

    public Task ShowReward(SceneObject dummyHolder)
    {
        Log.Info($"Reward skin: {Reward.Id}");
        var dummy = Asset.Require<Template>(CharacterSkinDummy.TemplateKey).Instantiate(dummyHolder);
        return dummy.Require<CharacterSkinDummy>().Init(Reward, withMask: true);
    }

    public void GiveReward() => RewardResolver.GiveCharacter(Reward, SourceType.Ads);

    public void SkipReward()
    {
        var owned = Var.GetOwnedCharacters()?.Length ?? 0;
        LogAnalytics.ItemSkipped(Reward.Name, "character", SourceType.Ads, owned, RewardResolver.WinScreenName);
        Var.SetSkipCharacter(Reward.Id);
    }

    public string GetProgressTitleId() => "winscreen_newoutfit_title";
}
