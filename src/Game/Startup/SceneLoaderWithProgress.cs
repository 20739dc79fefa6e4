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

    /// <summary>In sixtieths of a second.</summary>
    private const float ClosingTime = 5;

    /// <summary>The share of what is left that the bar covers in each of them.</summary>
    private const float ClosingStep = 0.1f;
    private const float LingerSeconds = 0.5f;

    /// <summary>True while an overlay waits for the new scene.</summary>
    public static bool IsActive => SceneChange.IsSceneAwaited;

    public required Image ProgressMask { get; init; }

    public BackKeyRank? BackRank => BackKeyRank.Overlay;

    /// <summary>A request that comes while a load is under way is dropped.</summary>
    public static Task Load(string sceneName) =>
        SceneChange.Begin<SceneLoaderWithProgress>(TemplateKey, overlay => overlay.Cover(sceneName));

    private async Task Cover(string sceneName)
    {
        var start = Time.RealNow;
        Data.Session.IsChunkReady = false;
        ProgressMask.FillAmount = Scene.FindFirst<InitializationController>()?.FillImage.FillAmount ?? 0;
        var loading = SceneChange.Load(sceneName);
        AnimateProgress().Forget(this);
        await loading;
        if (!await SceneChange.WaitUntilReady(() => Data.Session.IsChunkReady, Alive))
            return;

        Log.Info("WaitForChunkReady - OK");
        await CloseBar();
        Graphics.WantsWarmUp = true;
        await Wait.Seconds(LingerSeconds, Alive, Clock.Unscaled);
        Log.Info($"Scene {sceneName} loading time: {Time.RealNow - start}");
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
        for (var time = 0f; time < ClosingTime; time += Time.Sixtieths)
        {
            ProgressMask.FillAmount = Mathx.Lerp(reached, 1, ClosingStep * time);
            await Wait.NextFrame(Alive);
        }

        ProgressMask.FillAmount = 1;
        await Wait.NextFrame(Alive);
    }
}
