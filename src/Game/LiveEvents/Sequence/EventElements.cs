using Vantors.Game.Analytics;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes;
using Vantors.Game.Modes.Classic.Sequence;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.LiveEvents.Sequence;

/// <summary>Lets the live events follow the clock for as long as the scene lasts.</summary>
public sealed class CreateEventUpdaterElement : InstantElement
{
    protected override void Apply(SequenceContext context) => EventStateUpdater.Start();
}

/// <summary>Offers the boss event's fight once in its period, or else the running live event once in a run of the game.</summary>
public sealed class DefaultEventPopupElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        var bossEvent = LevelServices.BossEventConfigWrapper;
        if (bossEvent.GetState() == BossEventState.Ready && !bossEvent.IsOfferShown)
            (await context.Show<BossEventPopup>(UIScreens.BossEventPopup)).Init(BossEventPopupState.Ready);
        else if (!GlobalSettings.EventPopupShown && EventUtils.IsRunningEvent() && !EventManager.Instance.DoesEventWaitToFinish())
            (await context.Show<EventPopup>(UIScreens.EventPopup)).Init(EventPopupState.StartGameShow).Forget();
    }
}

/// <summary>Takes the event level's difficulty, and makes the generator of its tower.</summary>
public sealed class EventLevelGeneratorElement : InstantElement
{
    private const int PatternLevels = 1000;

    protected override void Apply(SequenceContext context)
    {
        Var.EventGameDifficultyValue = EventUtils.GetCurrentLevelDifficulty();
        var patterns = context.Get<PatternsConfig>(ContextTags.PatternsConfig);
        context.Add(ContextTags.LevelGenerator, ModeServicesFabric.GetLevelGenerator(
            GameMode.AroundTower, patterns, Data.SceneLinks.GameRoot, LevelType.Simple, Rand.Range(1, PatternLevels)));
    }
}

/// <summary>Builds an event's chase.</summary>
public sealed class EventCoverGenerationElement : CoverGenerationElement
{
    protected override TextAsset ChooseChunk(SequenceContext context) =>
        DebugChunk(CoverLevelConfig.Key, Data.Preferences.DebugCoverLevelIndex)
        ?? new GetPrefabsListVisitor().ChooseEventChase(context.Get<EventPatternsConfig>(ContextTags.PatternsConfig));
}

/// <summary>The level bar of an event's tower, which names the level by its wave.</summary>
public sealed class EventLevelBarElement : DefaultLevelBarElement
{
    protected override void SetLevel(LevelBar bar) => bar.SetEventLevel(EventUtils.GetCurrentWave(), EventUtils.GetCurrentLevelInWave());
}

/// <summary>The level bar of an event's chase.</summary>
public sealed class EventCoverLevelBarElement : CoverLevelBarElement
{
    protected override void SetLevel(LevelBar bar) => bar.SetEventLevel(EventUtils.GetCurrentWave(), EventUtils.GetCurrentLevelInWave());
}

/// <summary>Reports a wave's beginning once, however often its first level is tried.</summary>
public sealed class EventStartWaveElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        if (EventUtils.GetCurrentLevelInWave() != 1 || Var.EventWaveStarted)
            return;

        LogAnalytics.LogEventStatus("wave_started");
        Var.EventWaveStarted = true;
    }
}
