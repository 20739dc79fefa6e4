using Vantors.Game.Services;

namespace Vantors.Game.Characters.Signs;

/// <summary>An enemy's marks: a number for each hit that it takes, and no exclamation once the danger is over.</summary>
public sealed class EnemyMarks : Marks
{
    private IKillable? _enemy;

    private static GlobalEventDispatcher Bus => GlobalEventDispatcher.Instance;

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

        Bus.AddListener<HostageDownEvent>(OnHostageDown);
        Bus.AddListener<EnemyDamagedEvent>(OnEnemyDamaged);
        Bus.AddListener<EnemyDownEvent>(OnEnemyDown);
    }

    protected override void OnDestroy()
    {
        Bus.RemoveListener<HostageDownEvent>(OnHostageDown);
        Bus.RemoveListener<EnemyDamagedEvent>(OnEnemyDamaged);
        Bus.RemoveListener<EnemyDownEvent>(OnEnemyDown);
    }

    private void OnHostageDown(HostageDownEvent _)
    {
        Bus.RemoveListener<HostageDownEvent>(OnHostageDown);
        HideExclamationMark();
    }

    private void OnEnemyDamaged(EnemyDamagedEvent hit)
    {
        if (hit.Enemy == _enemy)
            ShowHitValue(hit.Damage, hit.Cause, hit.Headshot, hit.Position, HealthHitEffectScale);
    }

    private void OnEnemyDown(EnemyDownEvent kill)
    {
        if (kill.EnemyObj != Object)
            return;

        HideExclamationMark();
        if (_enemy?.HealthType is HealthType.Armored or HealthType.Heroic)
            ShowHitValue(kill.Damage, kill.DamageCause, kill.Headshot, kill.Position, HealthHitEffectScale);
    }
}
