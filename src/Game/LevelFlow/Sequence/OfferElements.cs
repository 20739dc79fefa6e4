using System.Diagnostics.CodeAnalysis;
using Vantors.Game.Config;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Offers;

namespace Vantors.Game.LevelFlow.Sequence;

/// <summary>Hands out the free shields, once, and waits for the player's answer to the level's booster offer.</summary>
public sealed class EventBoosterElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        var isGiftDue = !Data.Preferences.FreeShieldsObtained && RemoteConfigWrapper.FreeShieldsLevel == Var.CurrentLevel;
        if (isGiftDue)
            GiveFreeShields();

        // The test player would never answer.
        var offer = BotService.IsActive ? null : LevelServices.BoosterManager.CurrentBoosterOffer?.Type;
        if (offer == BoosterType.Weapon || (offer == BoosterType.Shield && RemoteConfigWrapper.EventShieldsActive))
            await context.Closing(await context.Show(UIScreens.BuyBoosterScreen));

        // The counter makes a show of the gift, which the offer would have covered.
        if (isGiftDue)
            ShieldsAgent.ResetVisualShieldCount();
    }

    private static void GiveFreeShields()
    {
        Var.ShieldBoosterOfferShown = true;
        var count = RemoteConfigWrapper.FreeShieldsCount;
        ShieldsAgent.ChangeRealShieldsCount(count, ShieldsAgent.SieldsChangeSource.ShieldOffer, silent: true);
        Data.Preferences.FreeShieldsObtained = true;
    }
}

/// <summary>Offers the shield that is due, but only to a player who has accepted this level's bonus level.</summary>
public sealed class ShieldBoosterElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        if (BonusLevelsConfigWrapper.AcceptedBonusLevel is null)
            return;

        if (LevelServices.BoosterManager.CurrentBoosterOffer?.Type == BoosterType.Shield && RemoteConfigWrapper.EventShieldsActive)
            await context.Closing(await context.Show(UIScreens.BuyBoosterScreen));
    }
}

/// <summary>Sets an accepted bonus level's costume in time: enemies dress as they are generated, before the offer's step.</summary>
public sealed class BonusSkinElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        if (BonusLevelsConfigWrapper.AcceptedBonusLevel is { } bonus)
            GlobalSettings.BonusLevelTerroristSkin = bonus.Skin;
    }
}

/// <summary>Warns of a hard or a boss level, and waits for the player's answer to the offer of a bonus level.</summary>
public class DefaultBonusBoosterElement : ILevelSequenceElement
{
    public Task Start(SequenceContext context) => Task.WhenAll(SettleBonusLevel(context), Warn(context));

    public virtual bool HasBoosterOffer() => LevelServices.BoosterManager.CurrentBoosterOffer is not null;

    public virtual bool HasBonusLevelOffer([NotNullWhen(true)] out BonusLevel? bonus)
    {
        bonus = BonusLevelsConfigWrapper.GetBonusLevel(Var.CurrentLevel);
        return bonus is not null && BonusLevelsConfigWrapper.IsModeForBonus;
    }

    private async Task SettleBonusLevel(SequenceContext context)
    {
        if (!HasBonusLevelOffer(out var bonus))
            return;

        if (BonusLevelsConfigWrapper.AcceptedBonusLevel is not null)
        {
            BonusLevelsConfig.Instance.ApplyBonusLevel(bonus, isRestart: false);
            return;
        }

        if (!BonusLevelsConfigWrapper.IsBonusUnanswered)
            return;

        Var.CurrentBonusLevel = bonus.Id;
        Var.CurrentBonusLevelSkipped = false;
        var offer = await context.Show<BonusLevelOffer>(UIScreens.BonusLevelScreen);
        offer.Init(bonus);
        await context.Closing(offer);
    }

    private static async Task Warn(SequenceContext context)
    {
        var type = LevelConfigWrapper.Instance.GetLevelType(Var.CurrentLevel);
        if (type is LevelType.Boss or LevelType.Hard or LevelType.BossMode)
            (await context.Show<BossMessage>(UIScreens.BossMessage)).Init(type);
    }
}
