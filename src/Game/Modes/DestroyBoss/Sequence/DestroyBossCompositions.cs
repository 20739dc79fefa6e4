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
    public static ILevelSequenceElement[] Choose() =>
        BotService.IsActive ? BotDestroyBoss()
        : Var.IsRevived || BossEventConfigWrapper.IsEventActive ? DestroyBossModeRevive()
        : DestroyBossMode();

    /// <summary>The level waits behind the main menu, and the giant's theme begins with the chase.</summary>
    private static ILevelSequenceElement[] DestroyBossMode() =>
    [
        .. BuildLevel(new ResetBoosterWeaponElement(), new DefaultMusicElement(Sounds.MainTheme)),
        .. CoverCompositions.MainMenu(),
        new DestroyBossGameControllerElement(),
        new DefaultMusicElement(Sounds.GetRandomBossMainTheme()),
        new CoverStartAnimationElement(),
        new CoverShowBannerElement(),
    ];

    private static ILevelSequenceElement[] DestroyBossModeRevive() =>
    [
        .. BuildLevel(
            new ResetBoosterWeaponElement(), new DefaultMusicElement(Sounds.GetRandomBossMainTheme()), new DefaultPostInitElement()),
        .. CoverCompositions.Resume(new DestroyBossGameControllerElement()),
    ];

    /// <summary>Nothing that needs a person: no menu, offer or banner.</summary>
    private static ILevelSequenceElement[] BotDestroyBoss() =>
    [
        .. BuildLevel(),
        new DefaultSkyboxElement(),
        new CreateEventUpdaterElement(),
        new DestroyBossGameControllerElement(),
        new CoverStartAnimationElement(),
    ];

    private static ILevelSequenceElement[] BuildLevel(params ILevelSequenceElement[] opening) =>
    [
        new CoverInitElement(),
        .. opening,
        new DestroyBossGenerationElement(),
        new UpdateBackgroundElement(),
        new CoverLevelBarElement(),
    ];
}
