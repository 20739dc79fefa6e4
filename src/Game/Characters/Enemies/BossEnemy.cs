using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Analytics;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.Services;
using Vantors.Game.Skins.Giants;
using Vantors.Game.State;

namespace Vantors.Game.Characters.Enemies;

/// <summary>The giant of a boss level. The level's intro brings it into play, and it dies in its animation, never as a ragdoll.</summary>
public sealed class BossEnemy : KillableRagdoll, IEnemy
{
    private readonly List<BossModeColliderDamage> _colliderDamageModifiers = [];
    private Vector3 _defaultCameraTargetPosition;
    private bool _canTakeDamage = true;

    public event Action? Killed;

    /// <summary>A giant is never cleared away.</summary>
    public event Action? Annihilated { add { } remove { } }

    /// <summary>What the cameras follow. During the intro it moves with the giant's chest.</summary>
    public required SceneObject CameraTarget { get; init; }

    public required CameraTargetGroup CameraTargetGroup { get; init; }

    public required ParticleSystem RotationDustEffect { private get; init; }

    public bool IsDefeated => false;

    public new BossSkinAnimator? GetSkinAnimator() => Skin?.TryGetSkinAnimator<BossSkinAnimator>();

    public override void Shoot(in Impact impact)
    {
        if (!_canTakeDamage)
            return;

        var isBlast = impact.DamageCause == DamageCause.Explosion;
        if (isBlast)
            GetSkinAnimator()?.Hit();
        var damage = isBlast ? impact.Damage : BossModeColliderDamage.Scale(_colliderDamageModifiers, impact);
        base.Shoot(impact with { Damage = damage, IsFakeDamage = false });
    }

    /// <summary>Something has burst or fallen on one of the giant's colliders.</summary>
    /// <param name="isOfGun">It is a rocket or a grenade, and none of the arena's dangers.</param>
    public void Explode(
        Collider sender, float impulse, Vector3 position, Vector3 direction, int damage, float upImpulse, bool isOfGun = false) =>
        Shoot(new()
        {
            Target = sender,
            Position = position,
            Direction = direction,
            Damage = isOfGun ? damage : GrowWithGun(damage),
            DamageCause = DamageCause.Explosion,
            BulletImpulse = impulse,
            UpImpulse = upImpulse,
            Effects = PlayerBulletEffect.GetCustom(),
        });

    public void Win() => GetSkinAnimator()?.Win();

    public void CrashBuilding() => GetSkinAnimator()?.CrashBuilding();

    public void ShowRotationDust(bool value)
    {
        if (value)
            RotationDustEffect.Play();
        else
            RotationDustEffect.Stop();
    }

    public void ShowWeapons(bool show) { }

    protected override void OnCreate()
    {
        Damaged += static (cause, damage) => LogAnalytics.Boss.AddDamage(cause, damage);
        EventBus.AddListener<StartGameAnimationTriggeredEvent>(OnIntroBegun, Alive);
        EventBus.AddListener<StartAnimationFinishedEvent>(_ => TakeBackCameraTarget(), Alive);
        EventBus.AddListener<BossModeFinishedPath>(OnFightLost, Alive);
        EventBus.AddListener<BossHelicopterDownEvent>(OnFightLost, Alive);
        EventBus.AddListener<BossLevelTimeOutEvent>(OnFightLost, Alive);
        EventBus.AddListener<BossDamageTimeOutEvent>(OnFightLost, Alive);
        _defaultCameraTargetPosition = CameraTarget.LocalPosition;
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        SetIsHealthBar(false);
        if (Data.Preferences is { DebugUseBossStartHealth: true, DebugBossModeStartHealth: > 0 })
            CurrentHealth = Data.Preferences.DebugBossModeStartHealth;
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        CameraTarget.SetParent(Skin.Body.BodyTransform, keepWorldPose: true);
        CameraTarget.Position = Center;
        _colliderDamageModifiers.AddRange(Object.GetAllInChildren<BossModeColliderDamage>());
    }

    protected override void OnDamaged(int damage, Vector3 position, DamageCause damageCause, bool headshot)
    {
        ShowHitValue(damage, position, damageCause, headshot);
        EventBus.Dispatch(new EnemyDamagedEvent(this, position, damage, damageCause, headshot));
    }

    protected override void Kill(DamageCause damageCause, int damage, Vector3 position, bool isHeadshot)
    {
        IsKilled = true;
        EventBus.Dispatch(new EnemyDownEvent(Object, damageCause, damage, isHeadshot, position));
        EventBus.Dispatch(new BossDownEvent());
        Killed?.Invoke();
        ShowRotationDust(false);
        ShowHitValue(damage, position, damageCause, isHeadshot);

        // Here and not after the killing shot, so that damage without a shot fells it too.
        GetSkinAnimator()?.Die();
    }

    protected override void OnKilled(Vector3 position, PlayerBulletEffect effects)
    {
        base.OnKilled(position, effects);
        GameHintCollector.ShowHint(GameHintType.Kill, position);
    }

    /// <summary>What still goes off around the giant must not kill the winner.</summary>
    private void OnFightLost(GameEvent _) => _canTakeDamage = false;

    private void OnIntroBegun(StartGameAnimationTriggeredEvent _)
    {
        EventBus.RemoveListener<StartGameAnimationTriggeredEvent>(OnIntroBegun);
        Enter().Forget(this);
    }

    private async Task Enter()
    {
        if (!IsInitialized)
            await Wait.Until(() => IsInitialized, Alive);
        ApplyGunMultiplier(GameMode.BossMode);
        LogAnalytics.Boss.SetHealth(MaxHealth);
        await Activate();
    }

    private void TakeBackCameraTarget()
    {
        CameraTarget.SetParent(Object, keepWorldPose: true);
        CameraTarget.LocalPosition = _defaultCameraTargetPosition;
    }
}
