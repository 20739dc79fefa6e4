using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Services;

namespace Vantors.Game.Startup;

/// <summary>The overlay that fades in and out over a change of scene, with a label whose dots count up meanwhile.</summary>
public sealed class SceneLoader : Behaviour, IBackKeyListener
{
    public const string TemplateKey = "Prefabs/SceneLoader.prefab";

    private const float FadeOutFactor = 1.5f;
    private const float DotSeconds = 0.2f;
    private const int MostDots = 3;

    private bool _isActive = true;

    public required AlphaGroup FadeCanvasGroup { get; init; }

    public Label? LoadingLabel { get; init; }

    public BackKeyRank? BackRank => BackKeyRank.Overlay;

    public static Task Load(string sceneName, float fadeTime) => Load(sceneName, fadeTime, waitForChunk: false);

    /// <summary>Also keeps the cover up until the new scene has built its first chunk.</summary>
    public static Task LoadWithFade(string sceneName, float fadeTime) => Load(sceneName, fadeTime, waitForChunk: true);

    private static Task Load(string sceneName, float fadeTime, bool waitForChunk) =>
        SceneChange.Begin<SceneLoader>(TemplateKey, overlay => overlay.Cover(sceneName, fadeTime, waitForChunk));

    private async Task Cover(string sceneName, float fadeTime, bool waitForChunk)
    {
        AnimateLabel().Forget(this);

        // A scene is built within one frame, so the cover must be closed before it is asked for.
        await DoFade(fadeTime, 0, 1);
        await SceneChange.Load(sceneName);
        if (!await (waitForChunk ? WaitForChunkReady() : SceneChange.WaitUntilReady(static () => true, Alive)))
            return;

        Log.Info("WaitForChunkReady - OK");
        _isActive = false;
        await DoFade(fadeTime * FadeOutFactor, 1, 0);
    }

    private async Task<bool> WaitForChunkReady()
    {
        var isChunkReady = false;
        EventBus.AddListener<ChunkReadyEvent>(OnChunkReady, Alive);
        return await SceneChange.WaitUntilReady(() => isChunkReady, Alive);

        void OnChunkReady(ChunkReadyEvent _)
        {
            Log.Info("OnChunkReady - OK");
            isChunkReady = true;
        }
    }

    private async Task DoFade(float duration, float startAlpha, float endAlpha)
    {
        for (var time = 0f; time < duration;)
        {
            time += Time.UnscaledDelta;
            FadeCanvasGroup.Alpha = Mathx.Lerp(startAlpha, endAlpha, time / duration);
            await Wait.NextFrame(Alive);
        }
    }

    private async Task AnimateLabel()
    {
        if (LoadingLabel is not { Text: var text } label)
            return;

        for (var beat = 1; _isActive; beat++)
        {
            label.Text = text + new string('.', beat % (MostDots + 1));
            await Wait.Seconds(DotSeconds, Alive, Clock.Unscaled);
        }

        label.Object.SetActive(false);
    }
}
