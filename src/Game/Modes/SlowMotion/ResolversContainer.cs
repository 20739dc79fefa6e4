using Vantors.Game.Characters.Enemies;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Debugging.Filming;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.Boss.Minions;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Shield;
using Vantors.Game.Modes.DestroyBoss.Rail;
using Vantors.Game.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.Modes.SlowMotion;

/// <summary>Turns the dramatic moments of a level into resolvers, and keeps each until it has run out.</summary>
public sealed class ResolversContainer
{
    private readonly BaseTimeManager _timeManager;
    private readonly List<ITimescaleResolver> _resolvers = [];

    public ResolversContainer(BaseTimeManager timeManager, CancellationToken owner)
    {
        _timeManager = timeManager;
        EventBus.AddListener<BulletCollideObjectEvent>(OnBulletCollide, owner);
        EventBus.AddListener<ExplosiveEnemyExplode>(blast => OnExplosion(blast.IsSlowMo, blast.Curve), owner);
        EventBus.AddListener<EnemyReachedWarningDistance>(OnWarning, owner);
        EventBus.AddListener<CoverModeShieldActivateEvent>(OnShield, owner);
        EventBus.AddListener<DestroyBossPathAbilityStartedEvent>(started => Add(new CurveResolver(started.Ability.TimescaleCurve)), owner);
        EventBus.AddListener<BossModeAbility_AttackEvent>(attack => Add(new CurveResolver(attack.Sender.TimescaleCurve)), owner);
        EventBus.AddListener<BossMinionSlowmoActivate>(minion => Add(new CurveResolver(minion.Sender.TimescaleCurve)), owner);
        EventBus.AddListener<MotionCamerasUI.MotionCamerasUIShown>(_ => Add(new MotionCamerasResolver()), owner);
    }

    public bool IsEmpty => _resolvers.Count == 0;

    public float LowestTimescale => Lowest(static resolver => resolver.Resolve());

    public float LowestTimescaleForCamera => Lowest(static resolver => resolver.GetTimescaleForCamera());

    public void Add(ITimescaleResolver resolver) => _resolvers.Add(resolver);

    public void Update()
    {
        for (var i = _resolvers.Count - 1; i >= 0; i--)
        {
            _resolvers[i].Update();
            if (!_resolvers[i].IsCompleted)
                continue;

            _resolvers[i].Stop();
            _resolvers.RemoveAt(i);
        }
    }

    private float Lowest(Func<ITimescaleResolver, float> scaleOf)
    {
        var lowest = 1f;
        foreach (var resolver in _resolvers)
            lowest = MathF.Min(lowest, scaleOf(resolver));
        return lowest;
    }

    private void OnWarning(EnemyReachedWarningDistance warning)
    {
        if (!GlobalSettings.CoverModeSlomo)
            return;

        var (inTime, outTime) = (_timeManager.TimeScaleChangeTimeIn, _timeManager.TimeScaleChangeTimeOut);
        Add(new WarningEnemiesResolver(warning.Enemy, RemoteConfigWrapper.AgentWarningTimescale, inTime, outTime));
    }

    private void OnShield(CoverModeShieldActivateEvent shield)
    {
        if (shield.Sender is { Exists: true, SlowTime: true } sender)
            Add(new CurveResolver(sender.TimescaleCurve));
    }

    private void OnBulletCollide(BulletCollideObjectEvent hit)
    {
        if (hit.Other.Get<Explosive>() is { } explosive)
            OnExplosion(explosive.SlowTime, explosive.CoverModeTimescaleCurve);
    }

    private void OnExplosion(bool slowsTime, AnimationCurve curve)
    {
        if (slowsTime && RemoteConfigWrapper.CoverModeExplosionSlowdown)
            Add(new CurveResolver(curve));
    }
}
