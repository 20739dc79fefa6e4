using Vantors.Game.Modes.DestroyBoss.Services;

namespace Vantors.Game.Modes.DestroyBoss.Giant.States;

/// <summary>It winds up, and keeps the hostage at arm's length meanwhile.</summary>
public sealed class DestroyBossPrepareHitState : BaseDestroyBossState
{
    private float _currentSpeed;

    protected override void Init()
    {
        Animator?.SweepUpPrepare();
        _currentSpeed = Boss.PathController.CurrentSpeed;
        RequestSpeed(_currentSpeed);
    }

    protected override void Update()
    {
        if (Elapsed >= Config.BossHitDelay)
        {
            Context.SwitchState(new DestroyBossHitHostageState());
            return;
        }

        _currentSpeed += (Boss.DistanceToReach > 0 ? 1 : -1) * Config.BossRageAcceleration * Time.Delta;
        RequestSpeed(_currentSpeed);
    }

    /// <summary>The raised arm comes down also when the blow is broken off.</summary>
    protected override void Deinit()
    {
        if (Elapsed < Config.BossHitDelay)
            Animator?.SweepUp();
    }
}

/// <summary>It strikes. A hostage whom the hand has missed does not get away with it.</summary>
public sealed class DestroyBossHitHostageState : BaseDestroyBossState
{
    private bool _isForced;

    protected override void Init() => Animator?.SweepUp();

    protected override void Update()
    {
        if (_isForced || Elapsed < Config.ForceKillTimeout)
            return;

        _isForced = true;
        if (Boss.Chunk.Agent.Hostage is { IsAlive: true } hostage)
            SweepSphereService.Sweep(hostage, Boss.Object.TransformDirection(Config.ForceKillDirection.Normalized));
    }
}
