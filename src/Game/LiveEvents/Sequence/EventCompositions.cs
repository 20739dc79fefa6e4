/*
 * Picks and builds the ordered steps that start an event level, a chase or a tower. Both lists
 * share the steps of OpenWave. Steps hand their results on through the SequenceContext, so their
 * order matters: the patterns must be in the context before a generation step reads them.
 */
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes.Classic.Sequence;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.LiveEvents.Sequence;

/// <summary>The lists of steps that start a live event's level. The lobby has been its menu, so they lead straight into play.</summary>
public static class EventCompositions
{
    public static ILevelSequenceElement[] Choose() => EventUtils.IsCoverLevel() ? InitCoverEventSequence() : InitEventSequence();

    /// <summary>
    /// EventLevelGeneratorElement reads the PatternsConfig entry and adds the LevelGenerator one,
    /// so it stands after the patterns step.
    /// </summary>
    private static ILevelSequenceElement[] InitEventSequence() =>
    [
        .. ClassicCompositions.FreshStart(),
        new DefaultPatternsElement(),
        new UpdateBackgroundElement(),
        new EventLevelGeneratorElement(),
        new EventLevelBarElement(),
        .. OpenWave(),
        new DefaultPostInitElement(),
        new DefaultGenerationElement(),
        new EventBoosterElement(),
        .. ClassicCompositions.Play(),
    ];

    /// <summary>
    /// The generation step reads the same PatternsConfig tag as the tower does, but expects an
    /// EventPatternsConfig under it.
    /// </summary>
    private static ILevelSequenceElement[] InitCoverEventSequence() =>
    [
        new CoverInitElement(),
        new ResetBoosterWeaponElement(),
        new DefaultMusicElement(Sounds.MainTheme),
        new CoverPatternsElement(),
        new EventCoverGenerationElement(),
        new UpdateBackgroundElement(),
        new EventCoverLevelBarElement(),
        .. OpenWave(),
        new EventBoosterElement(),
        new CoverGameControllerElement(),
        new CoverDelayElement(0),
        new CoverStartAnimationElement(),
        new CoverShowBannerElement(),
    ];

    private static ILevelSequenceElement[] OpenWave() =>
    [
        new DefaultLastChanceElement(),
        new EventStartWaveElement(),
        new DefaultSkyboxElement(),
        new CreateEventUpdaterElement(),
        new DefaultBannerElement(),
    ];
}
