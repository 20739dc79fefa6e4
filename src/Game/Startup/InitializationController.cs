using Vantors.Engine.Collision;
using Vantors.Engine.Screens;
using Vantors.Game.Analytics;
using Vantors.Game.Economy.Purchases;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Startup;

/// <summary>The boot scene's behaviour: brings the game up behind a progress bar, then loads the scene of the saved level.</summary>
public class InitializationController : Behaviour
{
    public const string SceneKey = "Scenes/Boot";

    /// <summary>How far the bar gets here. The overlay of the first level takes it on from there.</summary>
    private const float BootShare = 0.5f;

    /// <summary>The publisher's share of the progress, where the loads together count 1.</summary>
    private const float PublisherWeight = 0.5f;

    /// <summary>The part of its remaining way that the bar covers in a sixtieth of a second.</summary>
    private const float BarPace = 0.1f;

    public required Image FillImage { get; init; }

    /// <summary>The publisher's consent window. The boot waits while it is active.</summary>
    public SceneObject? OrvaneGdprUi { get; init; }

    public Button? SupportButton { get; init; }

    public Label? SupportButtonText { get; init; }

    protected List<IAssetAsyncLoader> Loaders { get; } = [];

    protected override void OnCreate() => BootFailure.Guard(Boot()).Forget(this);

    protected override void OnEnable() => SupportButton?.Clicked += OpenSupportPage;

    protected override void OnDisable() => SupportButton?.RemoveAllClickListeners();

    protected virtual void SetupLoaders() => Loaders.AddRange(GameBoot.Loaders());

    /// <summary>The last step. It outlives this behaviour, since the level's scene replaces the boot scene.</summary>
    protected virtual async Task StartLevel()
    {
        await LevelConfigWrapper.Init();
        MainListChange.Settle();
        RuntimePerformance.LoadingComplete();
        GlobalSettings.ShowBanners = RuntimePerformance.IsShowBanners();
        GlobalSettings.BloodEnabled = Var.BloodEnabled;
        await LevelSceneLoader.LoadScene(Var.CurrentLevel);
        LogAnalytics.ApplicationLoaded();
        SaveNotice.ShowWhenNeeded().Forget();
    }

    private static void OpenSupportPage() => Orvane.OpenSupportPage("");

    private async Task Boot()
    {
        Log.Threshold = LogLevel.Error;

        // The boot screen is drawn once before the loading holds up a frame.
        await Wait.NextFrame(Alive);
        OrvaneApp.Init();
        Physics.WarmUp();
        SetupLoaders();
        await Initialize();
        await AfterOrvaneInit();
        RuntimePerformance.InitGlobalSettings();
        await WaitForGdrp();
        await StartLevel();
    }

    private async Task Initialize()
    {
        var start = Time.RealNow;
        await LoadingProgress([.. Loaders.Select(loader => loader.LoadAsync()), Data.Configs.Init()]);
        Log.Info($"Load configs in {Time.RealNow - start}");
    }

    private async Task LoadingProgress(List<Task> loads)
    {
        for (var progress = 0f; progress < 1;)
        {
            if (loads.Find(load => load.IsFaulted) is { } failed)
                await failed;

            var loaded = (float)loads.Count(load => load.IsCompletedSuccessfully) / loads.Count;
            progress = (loaded + Math.Clamp(2 * Orvane.initializedProgress, 0, PublisherWeight)) / (1 + PublisherWeight);
            FillImage.FillAmount = Mathx.Lerp(FillImage.FillAmount, progress * BootShare, Time.ShareInFrame(BarPace));
            await Wait.NextFrame(Alive);
        }

        FillImage.FillAmount = BootShare;
    }

    private async Task AfterOrvaneInit()
    {
        await GameBoot.ResolveRemoteConfig();
        if (Var.DebugLanguage != OrvaneLanguage.Unknown)
            Orvane.changeLanguage(Var.DebugLanguage);
        SupportButtonText?.Text = Orvane.getLocalizedString("support_button");

        Orvane.Purchased += PurchaseRewardLogic.ProcessPurchase;
        PurchaseRewardLogic.TryRestore();
    }

    private FrameWait WaitForGdrp() => Wait.Until(() => OrvaneGdprUi is not { Exists: true, ActiveSelf: true }, Alive);
}
