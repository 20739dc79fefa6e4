/*
 * Composes the ordered steps that start a cover level, as a new array on each call. Choose picks
 * one of three full lists, which share BuildLevel and differ in its opening step and in what
 * follows it. MainMenu and Resume leave out the building, so they need a chase that already
 * stands. In the full lists the game controller step comes after the level is built and before the
 * start animation, which is handed that controller.
 */
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.LiveEvents.Sequence;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Sequence;

/// <summary>The lists of steps that start a cover level.</summary>
public static class CoverCompositions
{
    /// <summary>
    /// Seconds of game time that Resume lets pass between the booster step and the start animation.
    /// </summary>
    private const float ReviveDelay = 0.1f;

    /// <summary>
    /// An active bot wins over a revive, so its run never gets the revive list. The choice has to
    /// be made before the steps run, because the first of them, CoverInitElement, sets
    /// Var.IsRevived back to false.
    /// </summary>
    public static ILevelSequenceElement[] Choose() =>
        BotService.IsActive ? InitBotCoverSequence() : Var.IsRevived ? InitCoverReviveSequence() : InitCoverSequence();

    /// <summary>From a chase that stands to the press of the start button.</summary>
    public static ILevelSequenceElement[] MainMenu() =>
    [
        new DefaultLastChanceElement(),
        new DefaultChangeOfferStateElement(GlobalSettings.OfferPopupState.NotClarified),
        new DefaultRestorePurchasesElement(),
        new DefaultMainMenuElement(),
        new DefaultSkyboxElement(),
        new CreateEventUpdaterElement(),
        new DefaultEventPopupElement(),
        new DefaultChangeOfferStateElement(GlobalSettings.OfferPopupState.NotShown),
        new DefaultBannerElement(),
        new DefaultWaitStartElement(),
        new EventBoosterElement(),
    ];

    /// <summary>From a chase that stands straight into its play.</summary>
    public static ILevelSequenceElement[] Resume(ILevelSequenceElement gameController) =>
    [
        new DefaultLastChanceElement(),
        new DefaultSkyboxElement(),
        new CreateEventUpdaterElement(),
        new DefaultBannerElement(),
        gameController,
        new EventBoosterElement(),
        new CoverDelayElement(ReviveDelay),
        new CoverStartAnimationElement(),
        new CoverShowBannerElement(),
    ];

    /// <summary>The level waits behind the main menu.</summary>
    private static ILevelSequenceElement[] InitCoverSequence() =>
    [
        .. BuildLevel(new DefaultMusicElement(Sounds.MainTheme)),
        .. MainMenu(),
        new CoverGameControllerElement(),
        new CoverStartAnimationElement(),
        new CoverShowBannerElement(),
    ];

    /// <summary>No menu, and the music plays on.</summary>
    private static ILevelSequenceElement[] InitCoverReviveSequence() =>
    [
        .. BuildLevel(new DefaultPostInitElement()),
        .. Resume(new CoverGameControllerElement()),
    ];

    /// <summary>Nothing that needs a person: no menu, offer or banner.</summary>
    private static ILevelSequenceElement[] InitBotCoverSequence() =>
    [
        .. BuildLevel(new DefaultMusicElement(Sounds.MainTheme)),
        new DefaultSkyboxElement(),
        new CreateEventUpdaterElement(),
        new CoverGameControllerElement(),
        new CoverStartAnimationElement(),
    ];

    /// <summary>
    /// The order matters. CoverPatternsElement puts any special chunk source into the context ahead
    /// of the generation step. The level bar comes last because it reads the current pattern's
    /// checkpoints and the saved checkpoint, which generation may just have cleared: with 3
    /// checkpoints and none taken it gets 4 points and progress 0.
    /// </summary>
    private static ILevelSequenceElement[] BuildLevel(ILevelSequenceElement opening) =>
    [
        new CoverInitElement(),
        new ResetBoosterWeaponElement(),
        opening,
        new CoverPatternsElement(),
        new CoverGenerationElement(),
        new UpdateBackgroundElement(),
        new CoverLevelBarElement(),
    ];
}
