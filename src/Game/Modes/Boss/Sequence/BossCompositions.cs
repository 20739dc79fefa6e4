/*
 * Builds the ordered array of steps that starts a boss level; the steps are only constructed here,
 * not run. Choose picks one of two lists, and both begin with BuildLevel and end with StartFight,
 * so a step put in either helper changes both starts.
 */
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Sequence;

/// <summary>The lists of steps that start a boss level.</summary>
public static class BossCompositions
{
    private const float StartDelay = 0.1f;

    /// <summary>
    /// Any one of the three conditions is enough: a revived player, for one, gets the list without
    /// the main menu and the wait for a start.
    /// </summary>
    public static ILevelSequenceElement[] Choose() =>
        BotService.IsActive || Var.IsRevived || BossEventConfigWrapper.IsEventActive
            ? InitBossModeReviveSequence()
            : InitBossModeSequence();

    /// <summary>The level waits behind the main menu.</summary>
    private static ILevelSequenceElement[] InitBossModeSequence() =>
    [
        .. BuildLevel(new DefaultMusicElement(Sounds.MainTheme)),
        new DefaultChangeOfferStateElement(GlobalSettings.OfferPopupState.NotClarified),
        new DefaultRestorePurchasesElement(),
        new DefaultMainMenuElement(),
        new DefaultSkyboxElement(),
        new DefaultBannerElement(),
        new DefaultWaitStartElement(),
        BossTheme(),
        .. StartFight(),
    ];

    /// <summary>
    /// The boss theme is an opening step here, while the other list opens with the main theme and
    /// turns to the boss theme only after DefaultWaitStartElement.
    /// </summary>
    private static ILevelSequenceElement[] InitBossModeReviveSequence() =>
    [
        .. BuildLevel(BossTheme(), new DefaultPostInitElement()),
        new DefaultSkyboxElement(),
        new DefaultBannerElement(),
        .. StartFight(),
    ];

    /// <summary>
    /// The opening steps land between ResetBoosterWeaponElement and CoverPatternsElement, in the
    /// order given.
    /// </summary>
    private static ILevelSequenceElement[] BuildLevel(params ILevelSequenceElement[] opening) =>
    [
        new CoverInitElement(),
        new ResetBoosterWeaponElement(),
        .. opening,
        new CoverPatternsElement(),
        new BossGenerationElement(),
        new UpdateBackgroundElement(),
        new BossLevelBarElement(),
        new DefaultLastChanceElement(),
    ];

    private static ILevelSequenceElement[] StartFight() =>
    [
        new EventBoosterElement(),
        new BossGameControllerElement(),
        new CoverDelayElement(StartDelay),
        new BossStartAnimationElement(),
        new ShowBannerElement(),
    ];

    private static DefaultMusicElement BossTheme() => new(Sounds.GetRandomBossMainTheme());
}
