using Vantors.Engine.Tweens;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Economy.Boosters;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover.Pursuit;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Modes.Cover.Shield;

/// <summary>A hostage's shield has fired, or is about to stop a bullet.</summary>
public sealed record CoverModeShieldActivateEvent(CoverModeShieldActivaor Sender) : GameEvent;

/// <summary>
/// Spends one of the player's shields on the chaser that is about to catch its hostage: it throws the shield at that one, and a wave
/// stuns those around. It sits on a child of the hostage, which it takes away when the player has no shields.
/// </summary>
public class CoverModeShieldActivaor : Behaviour
{
    /// <summary>The share of an armored chaser's full health that the thrown shield takes.</summary>
    private const float BossDamagePercent = 0.5f;

    /// <summary>The hostage's shield is so much larger than the one that a gun throws.</summary>
    private const float ShieldSize = 2;

    private AgentRunnerController _runnerController = null!;

    /// <summary>Seconds for which the wave keeps pace with the shield. The stun comes when the wave has its full size.</summary>
    public float LifeTime { get; init; } = 1;

    /// <summary>Stretches that time, and with it the wave's reach.</summary>
    public float SphereEffectMultiplier { get; init; } = 1;

    /// <summary>It fires when a chaser has less than this left to go for its catch.</summary>
    public float ActivationRadius { get; init; } = 1;

    public float RechargeInterval { get; init; } = 1;

    public float StunRadius { get; init; } = 1;

    public float StunInterval { get; init; } = 1;

    /// <summary>The factor on a stunned chaser's speed.</summary>
    public float StunSpeed { get; init; } = 1;

    public bool SlowTime { get; init; } = true;

    /// <summary>The slow motion of a firing, over real seconds.</summary>
    public AnimationCurve TimescaleCurve { get; init; } = AnimationCurve.Linear((0, 1), (1, 1));

    /// <summary>How far from the hostage the shield appears.</summary>
    public float ShieldOffset { get; init; }

    public float ShieldSpeed { get; init; }

    public float ShieldImpulse { get; init; } = 40;

    public int ShieldDamage { get; init; } = 200;

    /// <summary>It has fired and is not yet recharged.</summary>
    protected bool IsActive { get; private set; }

    protected Hostage Hostage => _runnerController.Hostage;

    protected bool IsGuarding => Hostage.IsAlive && HasShield;

    private static bool HasShield => ShieldsAgent.CanSpend && RemoteConfigWrapper.CoverShieldsActive;

    private EnemyReachController? Reach => Object.GetInParents<CoverPatternController>()?.ReachLogic;

    private float WaveSeconds => LifeTime * SphereEffectMultiplier;

    private WeaponStats Thrown => field ??= new()
    {
        BulletPrefab = PoolItemType.Shield,
        ShootEffect = PoolItemType.None,
        BulletSpeed = ShieldSpeed,
        Damage = ShieldDamage,
        BulletImpulse = ShieldImpulse,
        UpBodyImpulse = 0,
        ForwardBodyImpulse = 1,
    };

    /// <summary>Fires, recharged or not.</summary>
    public void Activate(IShieldActivatorDirection directionLogic)
    {
        IsActive = true;
        LevelServices.BoosterManager.RemoveBooster(BoosterType.Shield);
        SpawnShield(directionLogic).Forget(this);
        ShowWave().Forget(this);
        Tween.DelayedCall(WaveSeconds, StunNearbyEnemies).BindTo(this);
        LevelServices.Timer?.RemoveDelayListener(RechargeShield);
        LevelServices.Timer?.AddDelayListener(RechargeShield, RechargeInterval);
    }

    protected override void OnCreate()
    {
        _runnerController = Object.GetInParents<AgentRunnerController>()!;
        EventBus.AddListener<StartGameAnimationTriggeredEvent>(OnIntro, Alive);
        EventBus.AddListener<AgentReachedFinish>(_ => Enabled = false, Alive);
    }

    protected override void OnLateUpdate()
    {
        if (IsActive || !IsGuarding || Reach is not { } reach || NearestEnemy(reach) is not { } enemy)
            return;

        var leftToGo = reach.GetDistanceToClosestAgent(enemy) - enemy.KillDistance;
        if (leftToGo >= ActivationRadius || reach.GetClosestAgent(enemy) != _runnerController)
            return;

        Activate(new ShieldConstDirection(enemy.Object.Position - Object.Position));
        EventBus.Dispatch(new CoverModeShieldActivateEvent(this));
    }

    protected virtual async Task SpawnShield(IShieldActivatorDirection directionLogic)
    {
        var direction = directionLogic.GetDirection().Flat.Normalized;
        var start = Object.Position + direction * ShieldOffset;
        if (await PoolManager.SpawnObject(Thrown.BulletPrefab, start, Quaternion.Look(direction)) is not { } spawned)
            return;

        var shield = spawned.Require<BulletControllerShield>();
        spawned.LocalScale = new Vector3(ShieldSize);
        shield.BossDamagePercent = BossDamagePercent;
        shield.Init(direction * ShieldSpeed, Thrown, secondary: false);
    }

    protected virtual void RechargeShield() => IsActive = false;

    private static EnemyRunnerController? NearestEnemy(EnemyReachController reach)
    {
        EnemyRunnerController? nearest = null;
        for (var i = 0; i < reach.Enemies.Count; i++)
        {
            if (nearest is null || reach.GetDistanceToClosestAgent(reach.Enemies[i]) < reach.GetDistanceToClosestAgent(nearest))
                nearest = reach.Enemies[i];
        }

        return nearest;
    }

    private void OnIntro(StartGameAnimationTriggeredEvent _)
    {
        if (!HasShield)
            Object.Destroy();
    }

    private async Task ShowWave()
    {
        AudioManager.Play(Sounds.ShieldActivation);
        var wave = await PoolManager.SpawnObject(PoolItemType.ShieldSphere, Object);
        wave?.LocalScale = new Vector3(ShieldSpeed * WaveSeconds);
    }

    private void StunNearbyEnemies()
    {
        if (Reach is not { } reach)
            return;

        foreach (var enemy in reach.Enemies.Where(enemy => reach.GetDistanceToClosestAgent(enemy) <= StunRadius))
            enemy.Object.GetOrAdd<StunController>().Activate(enemy, StunInterval, StunSpeed);
    }
}
