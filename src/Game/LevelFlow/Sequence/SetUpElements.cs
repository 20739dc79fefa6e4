using Vantors.Engine.Drawing;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Purchases;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Game.LevelFlow.Sequence;

/// <summary>Uses up a revive and fixes the level's difficulty.</summary>
public sealed class DefaultInitElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        KillEnemyCameraAnimator.Init();
        Var.IsRevived = false;
        context.Add(ContextTags.GameDifficulty, GlobalSettings.GetGameDifficulty());
    }
}

/// <summary>From here on, another start of this level replays its random choices.</summary>
public sealed class DefaultPostInitElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        Var.IsRestarted = true;
        RuntimePerformance.LogLoadingTime();
    }
}

/// <summary>Forgets the enemies' wounds that were kept for a revive.</summary>
public sealed class DefaultClearReviveElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        Var.LastBossHealth = 0;
        Var.HealthList = [];
    }
}

/// <summary>Tells the menu's offers whether a popup has come before them.</summary>
public sealed class DefaultChangeOfferStateElement(GlobalSettings.OfferPopupState state) : InstantElement
{
    protected override void Apply(SequenceContext context) => GlobalSettings.OfferPopupShownOnHomeScreen = state;
}

/// <summary>Grants the restored purchases that are waiting.</summary>
public sealed class DefaultRestorePurchasesElement : InstantElement
{
    protected override void Apply(SequenceContext context) => PurchaseRewardLogic.TryRestore();
}

/// <summary>Starts a piece of music.</summary>
public sealed class DefaultMusicElement(string music) : InstantElement
{
    protected override void Apply(SequenceContext context) => AudioManager.Play(music);
}

/// <summary>Asks for the world's backdrop.</summary>
public sealed class UpdateBackgroundElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        EventBus.Dispatch(new BackgroundSwitcher.UpdateWorldBackgroundEvent());
    }
}

/// <summary>Puts up the world's sky and fog.</summary>
public sealed class DefaultSkyboxElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        if (Data.LevelState.World is { } world)
        {
            Atmosphere.Sky = await world.GetSkybox(context.Cancellation);
            Atmosphere.Fog = world.Fog;
        }
    }
}

/// <summary>Takes back what a booster or a bonus level lent for the level before.</summary>
public sealed class ResetBoosterWeaponElement : InstantElement
{
    public static void Reset()
    {
        GlobalSettings.BoosterWeaponId = GlobalSettings.NoBoosterWeapon;
        GlobalSettings.BonusLevelTerroristSkin = "";
        GlobalSettings.NonLetalExplosions = false;
    }

    protected override void Apply(SequenceContext context) => Reset();
}

/// <summary>Counts a last-chance offer that was shown and not taken as refused.</summary>
public sealed class DefaultLastChanceElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        if (Var.StarterPackLastChanceState == LastChanceState.Showed)
            Var.StarterPackLastChanceState = LastChanceState.Refused;
        if (Var.GunOfferLastChanceState != LastChanceState.Showed)
            return;

        Var.GunOfferLastChanceState = LastChanceState.Refused;
        Data.Preferences.GunOfferExtendedSlotNeedUpdate = true;
    }
}
