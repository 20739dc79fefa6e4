using Vantors.Engine.Collision;
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.Config.Tuning;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.DestroyBoss.Giant.States;
using Vantors.Game.Modes.DestroyBoss.Rail;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.Services;
using Vantors.Game.Skins.Giants;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Giant;

/// <summary>The giant of a destroy-boss level: it chases the hostage along its rail, and its death wins the level.</summary>
public sealed class DestroyBossEnemy : Behaviour
{
    private DestroyBossModeServices _services = null!;

    /// <summary>Raised after a trap or a shield has stunned it.</summary>
    public event Action? Damaged;

    public required DestroyBossEnemyOverride Enemy { get; init; }

    public required EnemyPathController PathController { get; init; }

    /// <summary>How many rage points an unhurt giant passes before it rages.</summary>
    public int RageLimit { get; set; }

    public CoverPatternController Chunk => field ??= Object.GetInParents<CoverPatternController>()!;

    /// <summary>Null until the giant stands on its rail.</summary>
    public DestroyBossStateMachine? StateMachine { get; private set; }

    /// <summary>From the game's start until the giant dies, or the hostage is lost or safe.</summary>
    public bool IsChasing { get; private set; }

    /// <summary>How much nearer it must come to strike the hostage.</summary>
    public float DistanceToReach => (Chunk.Agent.Object.Position - Object.Position).Flat.Length() - Config.BossPrepareHitDistance;

    private static DestroyBossModeConfig Config => Data.Configs.DestroyBossModeConfig;

    public DestroyBossSkinAnimator? GetSkinAnimator() => Enemy.Skin.TryGetSkinAnimator<DestroyBossSkinAnimator>();

    /// <summary>A trap has hit it.</summary>
    public void SetDamage(int damage, Collider target, Vector3 position, Vector3 direction, string trapName)
    {
        if (!Enemy.IsAlive)
            return;

        damage = Enemy.GrowWithGun(damage);

        // First, since the level's record must name the trap that kills.
        LogAnalytics.Boss.TrapActivated(trapName, damage);
        Enemy.Shoot(new() { Target = target, Position = position, Direction = direction, Damage = damage, DamageCause = DamageCause.Trap });
        Stun(new DestroyBossDamageState());
    }

    /// <summary>A hostage's shield has stopped its hand.</summary>
    public void SetShieldStun()
    {
        if (StateMachine?.State is null or DestroyBossShieldStunState)
            return;

        Enemy.SetDamage(Enemy.GrowWithGun(Config.ShieldStunDamage), Enemy.Center, DamageCause.Shield, headshot: false);
        Stun(new DestroyBossShieldStunState());
    }

    public void StartRage()
    {
        if (IsChasing)
            StateMachine?.SwitchState(new DestroyBossRageState());
    }

    protected override void OnStart()
    {
        if (LevelServices.DestroyBoss is not { } services)
            return;

        _services = services;
        EventBus.AddListener<StartGameAnimationTriggeredEvent>(_ => StartChase().Forget(this), Alive);
        TakePlace().Forget(this);
    }

    protected override void OnUpdate() => StateMachine?.Update();

    private async Task TakePlace()
    {
        await Wait.Until(() => Enemy.IsInitialized && Data.Session.IsChunkReady, Alive);
        Enemy.ShowWeapons(false);
        await Enemy.Activate();
        GetSkinAnimator()?.SetSpeed(0);
        Enemy.Killed += OnKilled;
        Enemy.Damaged += LogAnalytics.Boss.AddDamage;

        PathController.Init();
        StateMachine = new DestroyBossStateMachine(this, _services.SpeedService);
        _services.RegisterBoss(this);
    }

    private async Task StartChase()
    {
        if (StateMachine is null)
            await Wait.Until(() => StateMachine is not null, Alive);

        PathController.MoveTo(CheckPointService.GetStartPosition(this));
        Enemy.ApplyHealthMultiplier();
        Enemy.HealthShare = SavedRun.GiantHealth;
        _services.BeginChase(this);
        LogAnalytics.Boss.SetHealth(Enemy.MaxHealth);
        EventBus.AddListener<EnemyReachedAgentEvent>(_ => EndChase(new DestroyBossDanceState()), Alive);
        EventBus.AddListener<HostageDownEvent>(_ => EndChase(new DestroyBossDanceState()), Alive);
        EventBus.AddListener<AgentReachedFinish>(_ => OnAgentReachedFinish(), Alive);
        IsChasing = true;
        _services.SpeedService.StartMove();
    }

    private void Stun(BaseDestroyBossState stun)
    {
        if (!IsChasing)
            return;

        Damaged?.Invoke();
        StateMachine?.SwitchState(stun);
    }

    private void EndChase(BaseDestroyBossState? last)
    {
        if (!IsChasing)
            return;

        IsChasing = false;
        _services.SpeedService.StopMove();
        StateMachine?.SwitchState(last);
    }

    /// <summary>The rescue's cameras fly where the giant would stand.</summary>
    private void OnAgentReachedFinish()
    {
        if (!IsChasing)
            return;

        EndChase(new DestroyBossIdleState());
        Enemy.Skin.Object.SetActive(false);
    }

    private void OnKilled()
    {
        Data.DestroyBoss!.BossKilled = true;
        EndChase(last: null);
        _services.UnregisterBoss();

        // The blow that killed it has run its course by then.
        LevelServices.Timer?.AddDelayListener(() => EventBus.Dispatch(new DestroyBossKilledEvent()), delay: 0);
        Enemy.EnableAnimation(true);
        GetSkinAnimator()?.Death();
        LevelServices.Timer?.AddDelayListener(() => Enemy.EnableAnimation(false), Config.BossDeathDelay);
    }
}
