using Vantors.Game.Presentation.Audio;

namespace Vantors.Game.Startup;

/// <summary>The change of scene that is under way, whichever overlay covers it. There is never a second one.</summary>
public static class SceneChange
{
    /// <summary>True until the overlay has gone.</summary>
    public static bool IsUnderWay => Current.Gone is not null;

    /// <summary>True while the overlay waits for the new scene.</summary>
    public static bool IsSceneAwaited => Current.IsSceneAwaited;

    /// <summary>Ends in the frame in which the overlay goes, however its load has ended.</summary>
    public static Task Gone => Current.Gone?.Task ?? Task.CompletedTask;

    private static Change Current => Run.State<Change>();

    /// <summary>Tells the load under way that the new scene will never be ready. The load then fails with this error.</summary>
    public static void Fail(Exception cause) => Current.Failure = cause;

    /// <summary>Ends the load under way without an error, for a scene that gives way to another.</summary>
    public static async Task Abandon()
    {
        Current.IsAbandoned = true;
        await Gone.WaitAsync(Run.Alive);
    }

    /// <summary>Puts up an overlay for as long as it covers the change. A request that comes while one is under way is dropped.</summary>
    internal static async Task Begin<TOverlay>(string overlayKey, Func<TOverlay, Task> cover) where TOverlay : Behaviour
    {
        if (IsUnderWay)
            return;

        var gone = new TaskCompletionSource();
        Current.Gone = gone;
        Current.IsAbandoned = false;
        Current.Failure = null;
        AudioManager.StopWorldSounds();
        var start = Time.RealNow;
        SceneObject? overlay = null;
        try
        {
            overlay = (await Asset.LoadAsync<Template>(overlayKey)).Instantiate();
            overlay.SurvivesSceneChange = true;
            Log.Info($"{typeof(TOverlay).Name} loading time: {Time.RealNow - start}");
            await cover(overlay.Require<TOverlay>());
        }
        finally
        {
            Current.Gone = null;
            Current.IsSceneAwaited = false;
            overlay?.Destroy();
            gone.SetResult();
        }
    }

    internal static async Task Load(string sceneName)
    {
        var start = Time.RealNow;
        Current.IsSceneAwaited = true;
        await Scene.LoadAsync(sceneName);
        Log.Info($"Scene loading time: {Time.RealNow - start}");
    }

    /// <summary>Waits until the loaded scene can be shown. False if it gives way to another.</summary>
    internal static async Task<bool> WaitUntilReady(Func<bool> isReady, CancellationToken owner)
    {
        await Wait.Until(() => isReady() || Current.IsAbandoned || Current.Failure is not null, owner);
        if (Current.Failure is { } failure)
            await Task.FromException(failure);

        Current.IsSceneAwaited = false;
        return !Current.IsAbandoned;
    }

    private sealed class Change
    {
        public TaskCompletionSource? Gone { get; set; }

        public bool IsSceneAwaited { get; set; }

        public bool IsAbandoned { get; set; }

        public Exception? Failure { get; set; }
    }
}
