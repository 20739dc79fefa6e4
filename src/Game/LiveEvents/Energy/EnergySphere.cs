/*
 * Moves a floating target inside a box, bouncing it off the box's limits and off scenery, and
 * counts the hits it takes. Init has to run after instantiation, as it sets the box and the
 * velocity that OnUpdate relies on. Shots and explosions meet in SetDamage, which cracks the shell
 * and, at the last hit, sends off the flying energy and raises Collected. Hide ends the sphere
 * without either. Both endings go through Die, whose IsDead flag stops movement and further damage
 * until the object is destroyed.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing.Effects;
using Vantors.Engine.Tweens;
using Vantors.Game.ChunkElements;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Shooting;
using Vantors.Game.Ui;

namespace Vantors.Game.LiveEvents.Energy;

/// <summary>A ball of event energy that drifts about in a box beside a chunk until it is shot open.</summary>
public sealed class EnergySphere : Behaviour, IHitTarget, IExplosionTarget
{
    public const float Radius = 0.43f;

    private const float BoxWidth = 6;
    private const float BoxHeight = 3;
    private const float ProbeReach = 3;
    private const float DeathSeconds = 0.5f;

    private static readonly Vector3[] WorldAxes = [Vector3.Right, Vector3.Up, Vector3.Forward];

    private Vector3 _velocity;
    private Vector3 _minPosition;
    private Vector3 _maxPosition;
    /// <summary>
    /// Counts up towards MaxHealth; it is never reset.
    /// </summary>
    private int _hits;
    private float _lastShootTime;

    /// <summary>It has broken and pays out.</summary>
    public event Action? Collected;

    /// <summary>In metres per second.</summary>
    public required Interval Speed { get; init; }

    public required int MaxHealth { get; init; }

    /// <summary>Real seconds between two shots that count, so that a minigun takes as long as a pistol.</summary>
    public float ShootRateLimit { get; init; } = 0.15f;

    public required SceneObject SphereObject { get; init; }

    /// <summary>The cracked shell.</summary>
    public required SceneObject SpherePieces { get; init; }

    public required SceneObject Details { get; init; }
    public required ParticleSystem SphereParticles { get; init; }

    /// <summary>Carries a <see cref="FlyingEnergy"/>.</summary>
    public required Template CollectTemplate { get; init; }

    /// <summary>Broken, or hidden at its chunk's end.</summary>
    public bool IsDead { get; private set; }

    /// <summary>Sets the sphere drifting in the box that has a corner at the chunk's base.</summary>
    public void Init(Vector3 basePosition)
    {
        // Two opposite corners: one 6 behind the base, the other 6 to its right and 3 up. Min and
        // Max then sort them per world axis, since a turned chunk can swap which corner is the
        // smaller.
        var (back, side) = (basePosition - BoxWidth * Object.Forward, basePosition + BoxHeight * Vector3.Up + BoxWidth * Object.Right);
        _minPosition = Vector3.Min(back, side);
        _maxPosition = Vector3.Max(back, side);
        // Counts as a shot, so bullets in the first ShootRateLimit seconds do nothing.
        _lastShootTime = Time.UnscaledNow;
        InitializeVelocity();
    }

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction)
    {
        if (Time.UnscaledNow - _lastShootTime < ShootRateLimit)
            return;

        _lastShootTime = Time.UnscaledNow;
        SetDamage();
    }

    /// <summary>
    /// Not held back by ShootRateLimit: a blast counts even right after a bullet.
    /// </summary>
    public void Explode(Explosive bomb, float explosionRadius) => SetDamage();

    /// <summary>Takes the sphere away unpaid.</summary>
    public void Hide()
    {
        if (IsDead)
            return;

        // Shrinks for exactly as long as Die waits before destroying the object.
        Tween.Scale(Object, 0.01f, DeathSeconds).SetEase(Ease.InBack);
        Die();
    }

    protected override void OnUpdate()
    {
        if (IsDead)
            return;

        var position = Object.Position;
        // Both checks only turn the velocity around, so they must run before the step that uses
        // it.
        CheckChunkBounds(position);
        CheckCollisions(position);
        Object.Position = position + _velocity * Time.Delta;
    }

    /// <summary>
    /// Returns the full reach when nothing is hit, so callers can add up or compare the result
    /// without a special case.
    /// </summary>
    private static float GetFreeDistance(Vector3 position, Vector3 direction, float reach) =>
        Physics.Raycast(new Ray(position, direction), out var hit, reach, LayerMaskCustom.HardAll, Triggers.Ignore) ? hit.Distance : reach;

    /// <summary>It sets out along the axis on which it has more room.</summary>
    private void InitializeVelocity()
    {
        // Sums both directions, so the result is at most twice ProbeReach, which is 6.
        float RoomAlong(Vector3 axis) =>
            GetFreeDistance(Object.Position, axis, ProbeReach) + GetFreeDistance(Object.Position, -axis, ProbeReach);

        var axis = RoomAlong(Object.Forward) < RoomAlong(Object.Right) ? Object.Right : Object.Forward;
        // The vertical part is at most as long as the unit axis, so the path rises or falls by no
        // more than 45 degrees. Normalising afterwards leaves the speed to the Speed interval
        // alone.
        var heading = (Rand.Value > 0.5f ? axis : -axis) + Vector3.Up * Rand.Range(-1f, 1f);
        _velocity = Vector3.Normalize(heading) * Rand.Range(Speed.Min, Speed.Max);
    }

    private void CheckChunkBounds(Vector3 position)
    {
        for (var axis = 0; axis < WorldAxes.Length; axis++)
        {
            // Tests only the side it is heading for. A sphere already past a limit therefore turns
            // back once and keeps going inwards, instead of flipping in every frame.
            if (_velocity[axis] > 0 ? position[axis] + Radius > _maxPosition[axis] : position[axis] - Radius < _minPosition[axis])
                _velocity[axis] = -_velocity[axis];
        }
    }

    private void CheckCollisions(Vector3 position)
    {
        for (var axis = 0; axis < WorldAxes.Length; axis++)
        {
            // The ray starts at the centre, so a hit nearer than Radius means the surface has
            // reached scenery. A still axis is skipped, as it would give a ray without direction.
            if (_velocity[axis] != 0 && GetFreeDistance(position, WorldAxes[axis] * MathF.Sign(_velocity[axis]), Radius) < Radius)
                _velocity[axis] = -_velocity[axis];
        }
    }

    private void SetDamage()
    {
        // A blast can still call this after the sphere has died; without the check it would pay
        // twice.
        if (IsDead)
            return;

        // The hit is counted first: with MaxHealth 3, hits 1 and 2 show the cracked shell and hit
        // 3 breaks it. With MaxHealth 1 the pieces never appear.
        var isBroken = ++_hits >= MaxHealth;
        SphereObject.SetActive(false);
        SpherePieces.SetActive(!isBroken);
        SphereParticles.Stop();
        SphereParticles.Play();
        AudioManager.Play(isBroken ? Sounds.EnergySphereDestroy : Sounds.EnergySphereDamage);
        if (isBroken)
            Collect();
    }

    private void Collect()
    {
        Details.SetActive(false);
        // Comes before the event, so listeners to Collected already find IsDead true, while the
        // object and its position last for another DeathSeconds.
        Die();
        CollectTemplate.Instantiate(ScreenManager.Instance.NotHideScreensParent).Require<FlyingEnergy>().Collect(Object.Position);
        Collected?.Invoke();
    }

    private void Die()
    {
        IsDead = true;
        // Takes the sphere out of the way of shots while its last effects play out.
        Object.Require<Collider>().Enabled = false;
        Tween.DelayedCall(DeathSeconds, Object.Destroy).BindTo(this);
    }
}
