using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.LiveEvents.Sequence;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic.Sequence;

/// <summary>The lists of steps that tell a classic level's first start, restart, revive and test player's run apart.</summary>
public static class ClassicCompositions
{
    public static ILevelSequenceElement[] Choose()
    {
        if (BotService.IsActive)
            return InitBotDefaultSequence();
        if (GlobalSettings.StartImmediately)
            return InitStartImmediatelySequence();
        return Var.IsRevived ? InitReviveSequence() : InitDefaultSequence();
    }

    /// <summary>The level waits behind the main menu.</summary>
    public static ILevelSequenceElement[] InitDefaultSequence() =>
    [
        .. FreshStart(),
        .. ChooseChunks(),
        new DefaultLastChanceElement(),
        new DefaultChangeOfferStateElement(GlobalSettings.OfferPopupState.NotClarified),
        new DefaultRestorePurchasesElement(),
        new DefaultMainMenuElement(),
        new DefaultEventPopupElement(),
        new DefaultChangeOfferStateElement(GlobalSettings.OfferPopupState.NotShown),
        .. BuildLevel(),
        new DefaultWaitStartElement(),
        new EventBoosterElement(),
        new DefaultBonusBoosterElement(),
        .. Play(),
    ];

    /// <summary>No menu; the borrowed gun, the music and the enemies' wounds stay as they were.</summary>
    public static ILevelSequenceElement[] InitReviveSequence() =>
    [
        new DefaultInitElement(),
        .. ChooseChunks(),
        new DefaultLastChanceElement(),
        .. BuildLevel(),
        new EventBoosterElement(),
        .. Play(),
    ];

    /// <summary>A fresh start without the menu.</summary>
    public static ILevelSequenceElement[] InitStartImmediatelySequence() =>
    [
        .. FreshStart(),
        .. ChooseChunks(),
        new DefaultLastChanceElement(),
        .. BuildLevel(),
        new StartImmediatelyPostGenerationElement(),
        new DefaultBonusBoosterElement(),
        new EventBoosterElement(),
        .. Play(),
    ];

    /// <summary>Nothing that needs a person: no menu, offer or banner.</summary>
    public static ILevelSequenceElement[] InitBotDefaultSequence() =>
    [
        .. FreshStart(),
        .. ChooseChunks(),
        new CreateEventUpdaterElement(),
        new DefaultSkyboxElement(),
        new DefaultPostInitElement(),
        new DefaultGenerationElement(),
        new DefaultStartAnimationElement(),
        new DefaultGameControllerElement(),
    ];

    internal static ILevelSequenceElement[] FreshStart() =>
    [
        new DefaultInitElement(),
        new ResetBoosterWeaponElement(),
        new DefaultMusicElement(Sounds.MainTheme),
        new DefaultClearReviveElement(),
    ];

    private static ILevelSequenceElement[] ChooseChunks() =>
        [new DefaultPatternsElement(), new UpdateBackgroundElement(), new DefaultLevelGeneratorElement(), new DefaultLevelBarElement()];

    private static ILevelSequenceElement[] BuildLevel() =>
    [
        new DefaultSkyboxElement(),
        new CreateEventUpdaterElement(),
        new DefaultBannerElement(),
        new DefaultPostInitElement(),
        new BonusSkinElement(),
        new DefaultGenerationElement(),
    ];

    internal static ILevelSequenceElement[] Play() =>
        [new DefaultStartAnimationElement(), new DefaultGameControllerElement(), new ShowBannerElement()];
}
