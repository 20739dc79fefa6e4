using Vantors.Game.Presentation.Hints;
using Vantors.Game.Skins.Animators;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Enemies;

/// <summary>An enemy without will or weapon, which no shot pushes about. It never holds up a chunk.</summary>
public sealed class SimpleEnemy : Killable, IEnemy
{
    public event Action? Killed;

    public event Action? Annihilated;

    /// <summary>The enemy dies when nothing holds it up.</summary>
    public bool IsKillByGravity { get; init; } = true;

    public bool IsDefeated => true;

    public void SetVelocity(Vector3 velocity) { }

    public void ShowWeapons(bool show) { }

    public override void Deactivate() => Skin.TryGetSkinAnimator<BaseSkinAnimator>()?.Enable(false);

    public override void Annihilate(bool withPoints, DamageCause damageCause)
    {
        base.Annihilate(withPoints, damageCause);
        if (withPoints)
            EventBus.Dispatch(new EnemyDownEvent(Object, damageCause, 0, false, Vector3.Zero));
        Annihilated?.Invoke();
    }

    public override void StunEnable(float stunSpeed)
    {
        if (!IsAlive || IsStun)
            return;

        IsStun = true;
        Skin.MeshRenderer.StunEnableEffect();
    }

    public override void StunDisable()
    {
        if (!IsStun)
            return;

        IsStun = false;
        Skin.MeshRenderer.StunDisableEffect();
    }

    protected override void OnUpdate()
    {
        if (IsKillByGravity)
            DieIfUnsupported();
    }

    protected override void OnDamaged(int damage, Vector3 position, DamageCause damageCause, bool headshot) =>
        EventBus.Dispatch(new EnemyDamagedEvent(this, position, damage, damageCause, headshot));

    protected override void ReactToHit(in Impact impact, bool isHeadHit, bool wasAlive)
    {
        if (!IsKilled)
        {
            Skin.Effects.DamageEffect(impact.Effects, impact.Position, impact.Direction);
            Skin.Effects.DamageSound();
        }
        else if (!GlobalSettings.NonMatureDeath)
        {
            Skin.Effects.KillEffect(impact.Effects, Object.Position, impact.Direction, isHeadShot: false);
            Skin.Effects.KillSound();
        }
    }

    protected override void Kill(DamageCause damageCause, int damage, Vector3 position, bool isHeadshot)
    {
        base.Kill(damageCause, damage, position, isHeadshot);
        EventBus.Dispatch(new EnemyDownEvent(Object, damageCause, damage, isHeadshot, position));
        Killed?.Invoke();
    }

    protected override void OnKilled(Vector3 position, PlayerBulletEffect effects)
    {
        StunDisable();
        Skin.MeshRenderer.DeathEffect(effects, position);
        GameHintCollector.ShowHint(GameHintType.Kill, position);
    }
}
