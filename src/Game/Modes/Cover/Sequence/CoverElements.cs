using Vantors.Game.Config;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Publisher;
using Vantors.Game.Services;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Cover.Sequence;

/// <summary>Uses up a revive, which has already decided the level's steps.</summary>
public sealed class CoverInitElement : InstantElement
{
    protected override void Apply(SequenceContext context) => Var.IsRevived = false;
}

/// <summary>Finds the source of the level's chunks, where a live event or an override names one.</summary>
public sealed class CoverPatternsElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        PatternsConfig? patterns = Var.IsEventPlayActive
            ? LevelConfigWrapper.Instance.LevelsConfig.EventLevels
            : OverriddenLevelsConfig.Instance.GetPatternsConfig(Var.CurrentLevel);
        if (patterns is not null)
            context.Add(ContextTags.PatternsConfig, patterns);
    }
}

/// <summary>Opens the level bar, with one point for each checkpoint and one for the finish.</summary>
public class CoverLevelBarElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        var bar = await context.Show<LevelBar>(UIScreens.LevelBar);
        SetLevel(bar);
        bar.SetFloors(CoverPatternController.Current.Checkpoints.Count + 1);
        bar.SetProgress(SavedRun.Checkpoint);
        bar.ShowLevelLabel();
        if (!RemoteConfigWrapper.CoverShieldsActive)
            bar.TurnOffShieldsIcon();
    }

    protected virtual void SetLevel(LevelBar bar) => bar.SetLevel(Data.LevelState.LevelNumber);
}

/// <summary>Lets some seconds of game time pass, and the loading overlay go, so that the level does not run unseen.</summary>
public sealed class CoverDelayElement(float delay) : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        await Wait.Seconds(delay, context.Cancellation);
        await SceneChange.Gone.WaitAsync(context.Cancellation);
    }
}

/// <summary>Makes the game controller, which the level controller then starts.</summary>
public sealed class CoverGameControllerElement : InstantElement
{
    protected override void Apply(SequenceContext context) => context.Add(ContextTags.GameController, new CoverModeGameController());
}

/// <summary>Shows the advertising banner over a chase only where the settings allow it.</summary>
public sealed class CoverShowBannerElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        if (GlobalSettings.ShowBanners && RemoteConfigWrapper.CoverBannerEnabled)
            OrvaneWrapper.ShowBanner();
        else
            OrvaneWrapper.HideBanner();
    }
}

/// <summary>Counts a shield as an offer only where a chase has shields.</summary>
public class CoverBonusBoosterElement : DefaultBonusBoosterElement
{
    public override bool HasBoosterOffer() =>
        LevelServices.BoosterManager.CurrentBoosterOffer is { } offer
        && (offer.Type != BoosterType.Shield || RemoteConfigWrapper.CoverShieldsActive);
}
