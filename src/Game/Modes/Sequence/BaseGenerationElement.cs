using Vantors.Game.Analytics;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Sequence;

/// <summary>Builds the one chunk of a mode's level and puts up its cameras, with the view of the main menu.</summary>
public abstract class BaseGenerationElement<TPattern> : ILevelSequenceElement where TPattern : ModePatternController
{
    /// <summary>The chunk of the boss event's fight while that is on, else the level's own; empty if the list names none.</summary>
    private static string ListedName => BossEventConfigWrapper.IsEventActive
        ? BossEventConfigWrapper.GetLevelEventChunks()
        : BossEventConfigWrapper.GetChunksByLevel(Var.CurrentLevel).FirstOrDefault("");

    public async Task Start(SequenceContext context)
    {
        Data.Session.IsChunkReady = false;
        var root = Data.SceneLinks.GameRoot;
        var chunk = root.GetInChildren<TPattern>() ?? (await LoadChunk(ChooseChunk(context), root, context)).Require<TPattern>();
        GlobalSettings.DebugChunk = chunk.GetName();
        Link(chunk);
        var cameras = PutUpCameras(chunk);

        await Wait.NextFrame(context.Cancellation);
        chunk.Init();
        Data.Session.IsChunkReady = true;
        EventBus.Dispatch(new ChunkReadyEvent());
        EventBus.Dispatch(new CamerasReadyEvent(cameras));
    }

    protected abstract TextAsset ChooseChunk(SequenceContext context);

    /// <summary>Enters the chunk in the scene's links.</summary>
    protected abstract void Link(TPattern chunk);

    /// <summary>The chunk that a developer has picked from a <see cref="CoverLevelConfig"/>, if any.</summary>
    protected static TextAsset? DebugChunk(string listKey, int index)
    {
        if (index < 0)
            return null;

        var chunk = Asset.Require<CoverLevelConfig>(listKey).Levels.ElementAtOrDefault(index)?.Load();
        if (chunk is null)
            Log.Error($"\"{listKey}\" has no chunk at the debug index {index}; the level's own is built.");
        return chunk;
    }

    /// <summary>
    /// The chunk that the boss event, or else the main list, names. If there is none of this mode, the fallback is taken and reported.
    /// </summary>
    protected TextAsset ListedChunk(Func<TextAsset> fallback)
    {
        if (ChunkLinks.To(ListedName).Load() is { } listed && ChunkEditor.Read(listed).Fits(Data.LevelState.Mode))
            return listed;

        var chunk = fallback();
        ReportFallback(ListedName, chunk.Name);
        return chunk;
    }

    protected virtual void ReportFallback(string missing, string fallback) => ChunkLinks.ReportFallback(missing, fallback);

    private static async Task<SceneObject> LoadChunk(TextAsset file, SceneObject root, SequenceContext context)
    {
        var start = Time.RealNow;
        LogAnalytics.LevelDownloadStarted(file.Name);
        var chunk = await ChunkEditor.InstantiateChunk(file, root).WaitAsync(context.Cancellation);
        chunk.Name = file.Name;
        LogAnalytics.LevelDownloadCompleted(file.Name, Time.RealNow - start);
        return chunk;
    }

    private static SceneCameras PutUpCameras(TPattern chunk)
    {
        var (links, camera) = (Data.SceneLinks.Rig!, Data.SceneLinks.MainCameraTransform);
        var cameras = chunk.CameraTemplate.Instantiate().Require<SceneCameras>();
        var spring = cameras.Helicopter.Require<HelicopterCameraSpring>();
        links.Init(cameras, chunk.LevelCamera.Object.Find("HelicopterParent")!, camera.Parent!, spring);
        cameras.StartMenuCamera(camera);
        return cameras;
    }
}
