using Vantors.Engine.Drawing;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.State;

namespace Vantors.Game.Startup;

/// <summary>
/// The overlay with a progress bar that covers a change of scene until the new level's first chunk stands. It follows real time, so a
/// level that starts paused is not left covered.
/// </summary>
public sealed class SceneLoaderWithProgress : Behaviour, IBackKeyListener
{
    public const string TemplateKey = "Prefabs/SceneLoaderWithProgress.prefab";

    private const int ClosingFrames = 5;
    private const float ClosingStep = 0.1f;
    private const float LingerSeconds = 0.5f;

    /// <summary>True while the overlay waits for the new level.</summary>
    public static bool IsActive => Current.IsActive;

    /// <summary>True until the overlay has gone.</summary>
    public static bool IsLoadStarted => Current.Gone is not null;

    /// <summary>Ends in the frame in which the overlay goes, however its load has ended.</summary>
    public static Task Gone => Current.Gone?.Task ?? Task.CompletedTask;

    public required Image ProgressMask { get; init; }

    public BackKeyRank? BackRank => BackKeyRank.Overlay;

    private static Loading Current => Run.State<Loading>();

    /// <summary>A request that comes while a load is under way is dropped.</summary>
    public static async Task Load(string sceneName)
    {
        if (IsLoadStarted)
            return;

        var gone = Current.Gone = new TaskCompletionSource();
        (Current.IsAbandoned, Current.Failure) = (false, null);
        var start = Time.RealNow;
        SceneObject? overlay = null;
        try
        {
            overlay = (await Asset.LoadAsync<Template>(TemplateKey)).Instantiate();
            overlay.SurvivesSceneChange = true;
            Log.Info($"SceneLoaderWithProgress loading time: {Time.RealNow - start}");
            await overlay.Require<SceneLoaderWithProgress>().Cover(sceneName);
            Log.Info($"Scene {sceneName} loading time: {Time.RealNow - start}");
        }
        finally
        {
            (Current.Gone, Current.IsActive) = (null, false);
            overlay?.Destroy();
            gone.SetResult();
        }
    }

    /// <summary>Tells the load under way that the new level will never be ready. The load then fails with this error.</summary>
    public static void Fail(Exception cause) => Current.Failure = cause;

    /// <summary>Ends the load under way without an error, for a level that gives way to another.</summary>
    public static async Task Abandon()
    {
        Current.IsAbandoned = true;
        await Gone.WaitAsync(Run.Alive);
    }

    private async Task Cover(string sceneName)
    {
        Current.IsActive = true;
        Data.Session.IsChunkReady = false;
        AnimateProgress().Forget(this);
        await Scene.LoadAsync(sceneName);
        await Wait.Until(() => Data.Session.IsChunkReady || Current.IsAbandoned || Current.Failure is not null, Alive);
        if (Current.Failure is { } failure)
            await Task.FromException(failure);
        if (Current.IsAbandoned)
            return;

        Log.Info("WaitForChunkReady - OK");
        Current.IsActive = false;
        await CloseBar();
        Graphics.WantsWarmUp = true;
        await Wait.Seconds(LingerSeconds, Alive, Clock.Unscaled);
    }

    private async Task AnimateProgress()
    {
        while (IsActive)
        {
            ProgressMask.FillAmount = Mathx.Lerp(ProgressMask.FillAmount, 1, Time.UnscaledDelta);
            await Wait.NextFrame(Alive);
        }
    }

    private async Task CloseBar()
    {
        var reached = ProgressMask.FillAmount;
        for (var frame = 0; frame <= ClosingFrames; frame++)
        {
            ProgressMask.FillAmount = frame < ClosingFrames ? Mathx.Lerp(reached, 1, ClosingStep * frame) : 1;
            await Wait.NextFrame(Alive);
        }
    }

    private sealed class Loading
    {
        public TaskCompletionSource? Gone { get; set; }

        public bool IsActive { get; set; }

        public bool IsAbandoned { get; set; }

        public Exception? Failure { get; set; }
    }
}
