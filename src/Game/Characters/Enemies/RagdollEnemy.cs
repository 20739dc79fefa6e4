using Vantors.Game.Presentation.Hints;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Enemies;

/// <summary>What the enemies that fall as ragdolls share: they tell of their wounds and their end, and earn the player praise.</summary>
public abstract class RagdollEnemy : KillableRagdoll, IEnemy
{
    private float _lastHeadShotShowTime;

    public event Action? Killed;

    public event Action? Annihilated;

    /// <summary>The least real seconds between two head-shot hints for this enemy.</summary>
    public float HeadShotDelay { get; init; }

    public abstract bool IsDefeated { get; }

    public virtual void ShowWeapons(bool show) => Skin.Weapon?.Show(show);

    public abstract void WaitAnimation();

    public override void Annihilate(bool withPoints, DamageCause damageCause)
    {
        base.Annihilate(withPoints, damageCause);
        if (withPoints)
            EventBus.Dispatch(new EnemyDownEvent(Object, damageCause, 0, false, Vector3.Zero));
        Annihilated?.Invoke();
    }

    protected override void OnDamaged(int damage, Vector3 position, DamageCause damageCause, bool headshot) =>
        EventBus.Dispatch(new EnemyDamagedEvent(this, position, damage, damageCause, headshot));

    protected override void Kill(DamageCause damageCause, int damage, Vector3 position, bool isHeadshot)
    {
        base.Kill(damageCause, damage, position, isHeadshot);
        EventBus.Dispatch(new EnemyDownEvent(Object, damageCause, damage, isHeadshot, position));
        Killed?.Invoke();
    }

    protected override void OnKilled(Vector3 position, PlayerBulletEffect effects)
    {
        base.OnKilled(position, effects);

        // The gun would be left hanging in a dissolved hand.
        if (effects.IsCustomDeath)
            ShowWeapons(false);
        GameHintCollector.ShowHint(GameHintType.Kill, position);
        if (GlobalSettings.NonMatureDeath)
            WaitAnimation();
    }

    protected override void OnHeadShot(Vector3 position)
    {
        if (Time.UnscaledNow - _lastHeadShotShowTime <= HeadShotDelay)
            return;

        GameHintCollector.ShowHint(GameHintType.HeadShot, position);
        _lastHeadShotShowTime = Time.UnscaledNow;
    }
}
