using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Game.Ui.Results.Prizes;

/// <summary>The bar that leads to the next helicopter, and the rule for when it takes the outfit bar's place.</summary>
public sealed class HelicopterProgressBehaviour : IProgressRewardBehaviour
{
    private const int StartingOutfitParts = 3;

    /// <summary>The panel lingers on a figure's front, but a helicopter looks best from the side.</summary>
    private const float PreviewYaw = -50;

    private readonly HelicopterCustomizationConfig.SkinInfo? _reward = RewardResolver.NextHelicopterSkinId();

    public bool IsFree => RemoteConfigWrapper.FreeHelicopterSkin;
    public string AdPlace => OrvaneApp.AD_VIDEO_WINSCREEN_GET_HELICOPTER;

    private static int Frequency => Math.Max(1, RemoteConfigWrapper.WinscreenHelicopterFrequency);

    /// <summary>The outfit parts that were won or declined since helicopters joined in; negative before that.</summary>
    private static int OutfitsSinceStart => (Var.GetOwnedCharacters()?.Length ?? 0) + Var.GetSkipCharacters().Length
        - StartingOutfitParts - RemoteConfigWrapper.WinscreenHelicopterStartAfter;

    private HelicopterCustomizationConfig.SkinInfo Reward => _reward ?? throw new InvalidOperationException("No helicopter is left.");

    /// <summary>
    /// One helicopter comes after every few outfit parts, and all the rest when the parts have run out. Prizes that are won elsewhere
    /// count, too, but a bar that has begun is filled first.
    /// </summary>
    public static bool IsHelicopter()
    {
        if (OutfitsSinceStart < 0 || RewardResolver.NextHelicopterSkinId() is null)
            return false;
        if (Var.HelicopterRewardProgress > 0 || RewardResolver.NextCharacterSkinId() is null)
            return true;

        return Var.LevelRewardProgress == 0 && IsHelicoptersTurn();
    }

    /// <summary>A save that has many outfits already is not owed the helicopters of the turns that it missed.</summary>
    public static void NoteMissedTurns()
    {
        if (Var.SkippedHelicopterProgress == -1)
            Var.SkippedHelicopterProgress = OutfitsSinceStart / Frequency;
    }

    public int GetRewardProgressStep() => Var.HelicopterRewardProgress;

    public int GetMaxProgressSteps() => RemoteConfigWrapper.WinscreenHelicopterSteps;

    public void SetRewardProgressStep(int progress, bool reward) => Var.HelicopterRewardProgress = reward ? 0 : progress;

    public bool HasReward() => _reward is not null;

    public Task ShowReward(SceneObject dummyHolder)
    {
        Log.Info($"Reward helicopter: {Reward.Id}");
        var holder = dummyHolder.AddChild("HelicopterHolder", Vector3.Zero, Vector3.Up * PreviewYaw);
        return new HelicopterSkinInfoCustomizeAdapter(Reward).BuildPreview(holder);
    }

    public void GiveReward() => RewardResolver.GiveHelicopter(Reward, SourceType.Ads);

    public void SkipReward()
    {
        LogAnalytics.ItemSkipped(Reward.Name, "helicopter", SourceType.Ads, Var.GetOwnedHelicopters().Length, RewardResolver.WinScreenName);
        Var.SetSkipHelicopter(Reward.Id);
    }

    public string GetProgressTitleId() => "winscreen_newhelicopter_title";

    private static bool IsHelicoptersTurn()
    {
        var offered = Var.SkippedHelicopterProgress + Var.GetOwnedHelicopters().Length + Var.GetSkipHelicopters().Length - 1;
        var (turn, rest) = Math.DivRem(OutfitsSinceStart, Frequency);
        return rest == 0 && turn >= offered;
    }
}
