using Vantors.Engine.Collision;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Skins.Animators;
using Vantors.Game.State;

namespace Vantors.Game.Characters;

/// <summary>A character that is animated while it lives and falls as a ragdoll when it dies.</summary>
public abstract class KillableRagdoll : Killable
{
    /// <summary>The share of a bullet's push that goes to the limb it hit; the rest drags the body or the head along.</summary>
    private const float HitLimbShare = 0.75f;

    /// <summary>The factor of every kill force. The chase modes make up for their long slow motions with it.</summary>
    public static float GetImpulseMultiplier() =>
        Data.LevelState.Mode.IsChase && Time.Scale > 0
            ? Data.Configs.ShootModeConfig.CoverMode.TimeScaleImpulseCompensation.Evaluate(Time.Scale)
            : 1;

    public KillableSkinAnimator? GetSkinAnimator() => Skin.TryGetSkinAnimator<KillableSkinAnimator>();

    /// <summary>Animation on means physics off, and the reverse.</summary>
    public void EnableAnimation(bool isEnable)
    {
        GetSkinAnimator()?.Enable(isEnable);
        Skin.Ragdoll.Enable(!isEnable);
    }

    public override void Deactivate() => GetSkinAnimator()?.Enable(false);

    public virtual void SetVelocity(Vector3 velocity) => Skin.Ragdoll.SetVelocity(velocity);

    /// <summary>The bone that a projectile stays in when it hits this collider.</summary>
    public SceneObject GetBaseTransform(Collider target) => IsHeadCollider(target) ? Skin.Body.HeadTransform : Skin.Body.BodyTransform;

    public override void StunEnable(float stunSpeed)
    {
        if (!IsAlive || IsStun)
            return;

        IsStun = true;
        GetSkinAnimator()?.Stun();
        GetSkinAnimator()?.SetSpeed(stunSpeed);
        Skin.MeshRenderer.StunEnableEffect();
    }

    public override void StunDisable()
    {
        if (!IsStun)
            return;

        IsStun = false;
        GetSkinAnimator()?.SetSpeed(1);
        Skin.MeshRenderer.StunDisableEffect();
    }

    protected void ShowHitValue(int damage, Vector3 position, DamageCause damageCause, bool headshot) =>
        Object.Require<HitTally>().ShowHitValue(damage, position, damageCause, headshot);

    protected override void OnInitialized() => Deactivate();

    protected override void OnActivated()
    {
        base.OnActivated();
        EnableAnimation(true);
    }

    protected override void Kill(DamageCause damageCause, int damage, Vector3 position, bool isHeadshot)
    {
        if (!GlobalSettings.NonMatureDeath)
            EnableAnimation(false);
        base.Kill(damageCause, damage, position, isHeadshot);
    }

    protected override void ReactToHit(in Impact impact, bool isHeadHit, bool wasAlive)
    {
        if (!IsKilled)
        {
            base.ReactToHit(impact, isHeadHit, wasAlive);
            Skin.Effects.DamageEffect(impact.Effects, impact.Position, impact.Direction);
            Skin.Effects.DamageSound();
            return;
        }

        if (GlobalSettings.NonMatureDeath)
            return;

        if (isHeadHit && wasAlive)
            OnHeadShot(impact.Position);
        if (Skin.Effects.IsNeedKillImpulse(isHeadHit))
            Push(impact, isHeadHit);
        Skin.Effects.KillEffect(impact.Effects, impact.Position, impact.Direction, isHeadHit);
        Skin.Effects.KillSound();
    }

    protected override void OnKilled(Vector3 position, PlayerBulletEffect effects)
    {
        StunDisable();
        Skin.MeshRenderer.DeathEffect(effects, position);
    }

    private void Push(in Impact impact, bool isHeadHit)
    {
        var (trunk, head) = (Skin.Body.BodyRigidbody, Skin.Body.HeadRigidbody);
        var (primary, secondary) = impact.Target == Skin.Body.FullCollider ? (trunk, head)
            : isHeadHit ? (head, trunk)
            : (impact.Target.AttachedBody, trunk);
        if (primary is null || trunk is null)
            return;

        var multiplier = GetImpulseMultiplier();
        var push = impact.Direction * (multiplier * impact.BulletImpulse);
        primary.AddForceAt(push * HitLimbShare, impact.Position, ForceMode.Impulse);
        secondary?.AddForceAt(push * (1 - HitLimbShare), impact.Position, ForceMode.Impulse);
        trunk.AddForce((Vector3.Up * impact.UpImpulse + impact.Direction * impact.ForwardImpulse) * multiplier, ForceMode.Impulse);
    }
}
