using Vantors.Engine.Animation;
using Vantors.Game.Analytics;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.Classic.Generators;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Classic.Sequence;

/// <summary>Finds the source of the level's chunks.</summary>
public sealed class DefaultPatternsElement : InstantElement
{
    protected override void Apply(SequenceContext context)
    {
        var (levels, level) = (LevelConfigWrapper.Instance, Data.LevelState.LevelNumber);
        context.Add(ContextTags.PatternsConfig, levels.GetPatterns(level));
        context.Add(ContextTags.RandomPatternLevel, Math.Max(0, level - levels.GetTutorialPatternsCount()));
    }
}

/// <summary>Makes the mode's generator and gives it the chunks that the level list names.</summary>
public sealed class DefaultLevelGeneratorElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        var generator = ModeServicesFabric.GetLevelGenerator(
            Data.LevelState.Mode,
            context.Get<PatternsConfig>(ContextTags.PatternsConfig),
            Data.SceneLinks.GameRoot,
            LevelConfigWrapper.Instance.GetLevelType(Var.CurrentLevel),
            context.Get<int>(ContextTags.RandomPatternLevel));
        await generator.ChangeChunks(BossEventConfigWrapper.GetChunksByLevel(Var.CurrentLevel)).WaitAsync(context.Cancellation);
        context.Add(ContextTags.LevelGenerator, generator);
    }
}

/// <summary>Opens the level bar, with one point for each chunk.</summary>
public class DefaultLevelBarElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        var floors = context.Get<LevelGenerator>(ContextTags.LevelGenerator).CountFloors;
        var bar = await context.Show<LevelBar>(UIScreens.LevelBar);
        SetLevel(bar);
        bar.SetFloors(floors);
        bar.SetProgress(Math.Max(0, Math.Min(Var.StartFromChunk, floors) - 1));
        if (!GlobalSettings.ShowLevelBar)
            bar.Object.SetActive(false);
    }

    protected virtual void SetLevel(LevelBar bar) => bar.SetLevel(Data.LevelState.LevelNumber);
}

/// <summary>Builds the chunks and puts the camera over them.</summary>
public sealed class DefaultGenerationElement : ILevelSequenceElement
{
    /// <summary>The menu's circling begins this far before the lap does, so that most swoops are short.</summary>
    private const float RunUpDegrees = 200;

    public async Task Start(SequenceContext context)
    {
        Data.Session.IsChunkReady = false;
        var generator = context.Get<LevelGenerator>(ContextTags.LevelGenerator);
        var start = Time.RealNow;
        LogAnalytics.LevelDownloadStarted(generator.GetFloorChunkNames());
        await generator.StartGeneration(context.Cancellation);
        context.Cancellation.ThrowIfCancellationRequested();

        // The saved checkpoint may stem from a level with more chunks.
        Var.StartFromChunk = Math.Clamp(Var.StartFromChunk, 1, generator.Patterns.Count);
        PlaceCamera(generator);
        LogAnalytics.LevelDownloadCompleted(generator.GetFloorChunkNames(), Time.RealNow - start);
        Data.Session.IsChunkReady = true;
        EventBus.Dispatch(new ChunkReadyEvent());
    }

    private static void PlaceCamera(LevelGenerator generator)
    {
        var (links, mode) = (Data.SceneLinks, Data.LevelState.Mode);
        links.CameraPivot.Position = generator.GetBaseCameraPosition();
        if (mode == GameMode.AroundTower && generator.Patterns[^Var.StartFromChunk].Object.Get<RoundPatternBounds>() is { } lap)
            links.CameraPivot.Rotation = Quaternion.Yaw(lap.StartYaw + RunUpDegrees);
        FlightMomentum.Cut(links.CameraPivot);

        foreach (var animator in (Animator?[])[links.MainCameraAnimator, links.HelicopterAnimator])
        {
            animator?.SetBool(RigParameters.Cottages, mode == GameMode.Cottages);
            animator?.SetBool(RigParameters.Street, mode == GameMode.BetweenBuildings);
        }
    }
}

/// <summary>Uses up the request to skip the menu, so that the next level has one again.</summary>
public sealed class StartImmediatelyPostGenerationElement : InstantElement
{
    protected override void Apply(SequenceContext context) => GlobalSettings.StartImmediately = false;
}

/// <summary>Makes the game controller, which the level controller then starts.</summary>
public sealed class DefaultGameControllerElement : InstantElement
{
    protected override void Apply(SequenceContext context) => context.Add(ContextTags.GameController, new GameController
    {
        CurrentLevel = Data.LevelState.LevelNumber,
        CurrentGameMode = Data.LevelState.Mode,
        Patterns = context.Get<LevelGenerator>(ContextTags.LevelGenerator).Patterns,
        Camera = Data.SceneLinks.MainCamera,
        CameraParent = Data.SceneLinks.CameraPivot,
        LevelBar = ScreenManager.Instance.TryGetScreen<LevelBar>(),
        Difficulty = context.Get<GlobalSettings.GameDifficulty>(ContextTags.GameDifficulty),
        Shooter = ShooterFabric.GetShooter(Data.LevelState.Mode),
    });
}
