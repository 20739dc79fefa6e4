using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Signs;

/// <summary>An enemy's marks: a number for each hit that it takes, and an exclamation while it is close behind a hostage.</summary>
public sealed class EnemyMarks : Marks
{
    private IKillable? _enemy;

    public override void ShowExclamationMark()
    {
        if (_enemy?.IsAlive == true)
            base.ShowExclamationMark();
    }

    protected override void OnStart()
    {
        _enemy = Object.Get<IKillable>();
        if (_enemy is null)
            return;

        EventBus.AddListener<EnemyReachedWarningDistance>(OnCameClose, Alive);
        EventBus.AddListener<EnemyLeftWarningDistance>(OnFellBack, Alive);
        EventBus.AddListener<AgentReachedFinish>(OnDangerOver, Alive);
        EventBus.AddListener<HostageDownEvent>(OnDangerOver, Alive);
        EventBus.AddListener<EnemyReachedAgentEvent>(OnDangerOver, Alive);
        EventBus.AddListener<EnemyDamagedEvent>(OnEnemyDamaged, Alive);
        EventBus.AddListener<EnemyDownEvent>(OnEnemyDown, Alive);
    }

    private void OnCameClose(EnemyReachedWarningDistance warning)
    {
        if (warning.Enemy.Enemy == _enemy && GlobalSettings.CoverModeSlomo)
            ShowExclamationMark();
    }

    private void OnFellBack(EnemyLeftWarningDistance allClear)
    {
        if (allClear.Enemy.Enemy == _enemy)
            HideExclamationMark();
    }

    /// <summary>In the frame of a catch, the chasers who are measured after it are still warned of.</summary>
    private void OnDangerOver(GameEvent _)
    {
        EventBus.RemoveListener<EnemyReachedWarningDistance>(OnCameClose);
        HideExclamationMark();
    }

    private void OnEnemyDamaged(EnemyDamagedEvent hit)
    {
        if (hit.Enemy == _enemy && hit.Damage > 0)
            ShowHitValue(hit.Damage, hit.Cause, hit.Headshot, hit.Position, HealthHitEffectScale);
    }

    private void OnEnemyDown(EnemyDownEvent kill)
    {
        if (kill.EnemyObj != Object)
            return;

        HideExclamationMark();
        if (_enemy?.HealthType is HealthType.Armored or HealthType.Heroic && kill.Damage > 0)
            ShowHitValue(kill.Damage, kill.DamageCause, kill.Headshot, kill.Position, HealthHitEffectScale);
    }
}
