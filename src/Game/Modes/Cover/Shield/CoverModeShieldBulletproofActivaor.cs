using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Shield;

/// <summary>Spends one of the player's shields on a hit that its hostage is about to take. While it is up, bullets glance off it.</summary>
public sealed class CoverModeShieldBulletproofActivaor : CoverModeShieldActivaor
{
    private const float BulletLookAhead = 10;

    private readonly List<BulletController> _bullets = [];
    private (SceneObject Look, IShieldActivatorDirection Direction)? _raised;
    private bool _isSlowTime;

    /// <summary>A bullet on its way to the hostage slows the game from this near.</summary>
    public float SlowTimeRadius { get; init; } = 1;

    public float RicochetRadius { get; init; } = 1;

    public bool RicochetBulletTrail { get; init; } = true;

    /// <summary>The share of its speed that a bullet keeps.</summary>
    public float RicochetBulletVelocitySlowdown { get; init; } = 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        EventBus.AddListener<BeforeHostageDownEvent>(OnBeforeHostageDown, Alive);
        EventBus.AddListener<BulletInitEvent>(OnBulletInit, Alive);
    }

    protected override void OnUpdate()
    {
        _bullets.RemoveAll(static bullet => bullet.Dead || !bullet.Exists);
        if (_bullets.Count == 0 || !(IsActive || IsGuarding))
            return;

        var center = Hostage.Center;
        foreach (var bullet in _bullets)
        {
            var distance = Vector3.Distance(bullet.Object.Position + bullet.Velocity * Time.Delta, center);
            if (IsActive && distance <= RicochetRadius)
                Ricochet(bullet, center);
            else if (!IsActive && !_isSlowTime && distance <= SlowTimeRadius && IsHeadingForShield(bullet))
                SlowDown();
        }
    }

    protected override void OnLateUpdate()
    {
        if (_raised is var (look, direction))
            look.Forward = direction.GetDirection();
    }

    protected override async Task SpawnShield(IShieldActivatorDirection directionLogic)
    {
        if (await PoolManager.SpawnObject(PoolItemType.ShieldDecor, Object) is not { } decor)
            return;

        decor.Position += directionLogic.GetDirection().Normalized * ShieldOffset;
        _raised = (decor.Children[0], directionLogic);
    }

    protected override void RechargeShield()
    {
        base.RechargeShield();
        _isSlowTime = false;
        _raised = null;
    }

    private static bool IsHeadingForShield(BulletController bullet)
    {
        var flight = new Ray(bullet.Object.Position, bullet.Object.Forward);
        return Physics.Raycast(flight, out var hit, BulletLookAhead, LayerMaskCustom.HardAll | LayerMaskCustom.Shield)
            && hit.Object!.Layer == Layers.Shield;
    }

    private void OnBulletInit(BulletInitEvent shot)
    {
        if (Enabled && shot.Bullet is not BulletControllerShield && !_bullets.Contains(shot.Bullet))
            _bullets.Add(shot.Bullet);
    }

    /// <summary>A shield that is up stops further hits for nothing, also when it was the last.</summary>
    private void OnBeforeHostageDown(BeforeHostageDownEvent hit)
    {
        if (hit.Hostage != Hostage.Object || !Enabled || !(IsActive || IsGuarding))
            return;

        hit.IsShieldActivated = true;
        if (IsActive)
            return;

        Activate(hit.DamageCause == DamageCause.Sweep
            ? new ShieldConstDirection(-hit.DamageDirection)
            : new ShieldPlayerDirection(Data.SceneLinks.Player.Object, Hostage));
    }

    private void SlowDown()
    {
        _isSlowTime = true;
        EventBus.Dispatch(new CoverModeShieldActivateEvent(this));
    }

    private void Ricochet(BulletController bullet, Vector3 center)
    {
        var normal = (bullet.Object.Position - center).Normalized;
        bullet.BulletHitShield(center + normal * RicochetRadius, normal, RicochetBulletVelocitySlowdown, RicochetBulletTrail);
        AudioManager.Play(Sounds.ShieldRicochet);
    }
}
