using Vantors.Engine.Collision;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>A beam that grows from the muzzle, follows the aim until it is stopped, and keeps burning whoever stands in it.</summary>
public sealed class BulletControllerLaser : BulletController
{
    /// <summary>Times that differ by less than this count as equal, so that no rounding makes a beam stronger on some screens.</summary>
    private const float Instant = 1e-6f;

    private Vector3 _direction = Vector3.Forward;
    private float _currLaserLenght;
    private float _freeLength;
    private float _resetDamageTime;

    public required float MaxLaserLenght { get; init; }

    public required LineRenderer LineRenderer { get; init; }

    /// <summary>Seconds between two hits on the same character.</summary>
    public float DamageInterval { get; init; } = 0.1f;

    /// <summary>Is kept at the beam's end.</summary>
    public SceneObject? TipTransform { get; init; }

    /// <summary>The share of the way to its aim that a beam swings in this frame.</summary>
    public static float SwingInFrame => Time.ShareInFrame(0.5f);

    protected override float DefaultLifeTime => float.MaxValue;

    public override void Init(Vector3 velocity, WeaponStats weapon, bool secondary, float trailTimeMultiplier = 1)
    {
        base.Init(velocity, weapon, secondary, trailTimeMultiplier);
        _direction = velocity.Normalized;
        _currLaserLenght = 0;
        _freeLength = 0;
        _resetDamageTime = DamageInterval;
    }

    /// <summary>Is called in each frame, and swings the beam toward a direction.</summary>
    public void SetDirection(Vector3 direction)
    {
        Object.LocalPosition = Vector3.Zero;
        _direction = Vector3.Lerp(_direction, direction, SwingInFrame);
    }

    public void Stop() => Die();

    protected override void OnUpdate()
    {
        if (!LiveOn() || Time.Delta == 0)
            return;

        _currLaserLenght = MathF.Min(_currLaserLenght + Velocity.Length() * Time.Delta, MaxLaserLenght);
        _freeLength = UpdateHits(new Sweep(new Ray(Object.Position, _direction), _currLaserLenght));
        for (var i = 0; i < Time.WholeSixtieths; i++)
            CountDown(Time.Delta / Time.Sixtieths);
    }

    /// <summary>By now the gunner has been posed, so the beam is drawn from where the muzzle is seen.</summary>
    protected override void OnLateUpdate()
    {
        LineRenderer.From = Object.Position;
        LineRenderer.To = Object.Position + _direction * _freeLength;
        TipTransform?.Position = LineRenderer.To;
    }

    /// <summary>Unlike a character, a thing is struck in every sixtieth of a second.</summary>
    protected override void OnBulletHit(Hit hit, Vector3 direction, bool withDeath)
    {
        for (var i = 0; i < Time.WholeSixtieths; i++)
            Strike(hit, direction, withDeath);
    }

    private void CountDown(float seconds)
    {
        _resetDamageTime -= seconds;
        if (_resetDamageTime > -Instant)
            return;

        _resetDamageTime = DamageInterval;
        DamagedCharacters.Clear();
    }

    private void Strike(Hit hit, Vector3 direction, bool withDeath)
    {
        ReportCollision(hit.Object!);
        if (hit.Object!.Layer == Layers.Debris)
            hit.Object.Get<IHitTarget>()?.Shoot(Weapon.BulletImpulse, hit.Point, direction);
        else
            ShootProp(hit, direction);
        if (withDeath)
            SpawnHitEffect(hit).Forget(this);
    }
}
