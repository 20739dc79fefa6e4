/*
 * Picks and builds the list of steps for the level's start. Choose returns one of three lists,
 * each with the shared steps of BuildLevel first and its own after them. The elements, and the
 * random boss theme with them, are made when the list is built, not when a step runs.
 */
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.LiveEvents;
using Vantors.Game.LiveEvents.Sequence;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Sequence;

/// <summary>The lists of steps that start a destroy-boss level.</summary>
public static class DestroyBossCompositions
{
    /// <summary>
    /// The bot is tested first, so a revived run or a live event still gives it the list without a
    /// menu.
    /// </summary>
    public static ILevelSequenceElement[] Choose() =>
        BotService.IsActive ? InitBotDestroyBossModeSequence()
        : Var.IsRevived || BossEventConfigWrapper.IsEventActive ? InitDestroyBossModeReviveSequence()
        : InitDestroyBossModeSequence();

    /// <summary>The level waits behind the main menu, and the giant's theme begins with the chase.</summary>
    private static ILevelSequenceElement[] InitDestroyBossModeSequence() =>
    [
        .. BuildLevel(new ResetBoosterWeaponElement(), new DefaultMusicElement(Sounds.MainTheme)),
        .. CoverCompositions.MainMenu(),
        new GameControllerElement(),
        new DefaultMusicElement(Sounds.GetRandomBossMainTheme()),
        new CoverStartAnimationElement(),
        new CoverShowBannerElement(),
    ];

    /// <summary>
    /// This list has no main menu to wait behind, so the boss theme is already set in the opening.
    /// </summary>
    private static ILevelSequenceElement[] InitDestroyBossModeReviveSequence() =>
    [
        .. BuildLevel(
            new ResetBoosterWeaponElement(), new DefaultMusicElement(Sounds.GetRandomBossMainTheme()), new DefaultPostInitElement()),
        .. CoverCompositions.Resume(new GameControllerElement()),
    ];

    /// <summary>Nothing that needs a person: no menu, offer or banner.</summary>
    private static ILevelSequenceElement[] InitBotDestroyBossModeSequence() =>
    [
        .. BuildLevel(),
        new DefaultSkyboxElement(),
        new CreateEventUpdaterElement(),
        new GameControllerElement(),
        new CoverStartAnimationElement(),
    ];

    /// <summary>
    /// The opening goes between the init and the generation; the bot passes none and gets just the
    /// four fixed steps.
    /// </summary>
    private static ILevelSequenceElement[] BuildLevel(params ILevelSequenceElement[] opening) =>
    [
        new CoverInitElement(),
        .. opening,
        new GenerationElement(),
        new UpdateBackgroundElement(),
        new CoverLevelBarElement(),
    ];
}
