using Vantors.Engine.Cameras;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Skins.Animators;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Hostages;

/// <summary>Shows what happens to a running hostage: its moves, its call for help, and the close look at it when it is lost.</summary>
public sealed class AgentAnimationsController : Behaviour
{
    private const float HelpBannerDelay = 2;
    private const float BlockedBannerScale = 1.5f;

    /// <summary>The point on the giant of a destroy-boss level that the lose camera looks at.</summary>
    public const string LoseCameraPoint = "LoseCameraPOI";

    private SceneObject? _failCamera;
    private bool _finishStarted;

    public required AgentRunnerController Agent { get; init; }

    public required SceneObject HelpBalloon { get; init; }

    private GameModeSkinAnimator? Animator => Agent.Hostage.Animator;

    private bool IsSecondary => Object.Get<SecondaryHostage>() is not null;

    /// <summary>Calls for help for a moment.</summary>
    public void ShowHelpBanner(float scale)
    {
        EnableHelpBannerWithScale(scale);
        HideLater().Forget(this);

        async Task HideLater()
        {
            await Wait.Seconds(HelpBannerDelay, Alive);
            DisableHelpBanner();
        }
    }

    public void EnableHelpBannerWithScale(float scale)
    {
        HelpBalloon.LocalScale = new Vector3(scale);
        HelpBalloon.SetActive(true);
    }

    public void DisableHelpBanner() => HelpBalloon.SetActive(false);

    public void StartFinishAnimation()
    {
        if (!_finishStarted)
            Animator?.Finish();
        _finishStarted = true;
    }

    public void DeInit()
    {
        EventBus.RemoveListener<AgentReachedFinish>(OnReachedFinish);
        EventBus.RemoveListener<EnemyReachedAgentEvent>(OnEnemyReached);
        EventBus.RemoveListener<HostageDownEvent>(OnHostageDown);
        EventBus.RemoveListener<RunnerBlockedStateChanged>(OnBlockedStateChanged);
        EventBus.RemoveListener<SecondaryHostageRunStarted>(OnRunStarted);
    }

    protected override void OnStart()
    {
        PrepareLoseCamera();
        EventBus.AddListener<AgentReachedFinish>(OnReachedFinish, Alive);
        EventBus.AddListener<EnemyReachedAgentEvent>(OnEnemyReached, Alive);
        EventBus.AddListener<HostageDownEvent>(OnHostageDown, Alive);
        EventBus.AddListener<RunnerBlockedStateChanged>(OnBlockedStateChanged, Alive);
        EventBus.AddListener<SecondaryHostageRunStarted>(OnRunStarted, Alive);
        if (IsSecondary)
            WaitForLeader().Forget(this);
    }

    private void PrepareLoseCamera()
    {
        var (template, target) = Data.LevelState.Mode == GameMode.DestroyBossMode
            ? (Data.Configs.DestroyBossModeConfig.HostageLoseCamera, FindInChunk(LoseCameraPoint) ?? Object)
            : (Data.Configs.CoverModeGameplayConfig.HostageLoseCameraPrefab, Object);
        _failCamera = template?.Instantiate(Object);
        _failCamera?.GetAllInChildren<VirtualCamera>(includeInactive: true).ForEach(camera => camera.LookAt = target);
    }

    private SceneObject? FindInChunk(string name) =>
        Object.GetInParents<CoverPatternController>()?.Object.Descendants().FirstOrDefault(part => part.Name == name);

    private async Task WaitForLeader()
    {
        await Wait.Until(() => Agent.Hostage.IsAlive, Alive);
        if (!Agent.WasMoving)
            Animator?.Idle();
    }

    private void OnRunStarted(SecondaryHostageRunStarted start)
    {
        if (start.Hostage == Agent)
            Animator?.Run();
    }

    private void OnBlockedStateChanged(RunnerBlockedStateChanged change)
    {
        if (change.Runner != Agent)
            return;

        switch (change.State)
        {
            case BlockedState.Run:
                Animator?.Run();
                DisableHelpBanner();
                break;
            case BlockedState.Blocked:
                Animator?.Idle();
                if (!IsSecondary)
                    EnableHelpBannerWithScale(BlockedBannerScale);
                break;
            case BlockedState.Wait:
                Animator?.Stun();
                break;
        }
    }

    private void OnReachedFinish(AgentReachedFinish arrival)
    {
        if (arrival.Agent != Object || _finishStarted)
            return;

        DeInit();
        StartFinishAnimation();
    }

    private void OnEnemyReached(EnemyReachedAgentEvent reach)
    {
        if (reach.Agent != Agent)
            return;

        Animator?.Fall();
        ShowLoss();
    }

    private void OnHostageDown(HostageDownEvent death)
    {
        if (death.Hostage == Object)
            ShowLoss();
    }

    private void ShowLoss()
    {
        DeInit();
        DisableHelpBanner();
        _failCamera?.SetActive(true);
    }
}
