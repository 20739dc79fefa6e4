using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Tweens;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Debris;

/// <summary>A piece of the town that the giant throws. The camera's rail stands still for as long as it flies.</summary>
public class BossDebris : DebrisBase
{
    private const float MaxTargetGroupWeight = 0.5f;

    /// <summary>The group that the camera looks at, while the piece is one of it.</summary>
    private CameraTargetGroup? _targetGroup;

    private float _flyTime;
    private float _currLifeTime;

    /// <summary>Seconds from the throw.</summary>
    public float LifeTime { get; init; }

    public RigidBody Rigidbody { get; init; } = null!;

    public Collider Collider { get; init; } = null!;

    public override BossModeCompleteReason BossModeCompleteReason => BossModeCompleteReason.Car;

    /// <summary>Throws the piece. It rises by the curve at first, and falls twice as fast at the end of its flight time.</summary>
    public void Init(Vector3 velocity, float flyTime, float flyCurveUp, CameraTargetGroup? targetGroup)
    {
        IsInitialized = true;
        _flyTime = flyTime;
        _currLifeTime = LifeTime;
        _targetGroup = targetGroup;
        Rigidbody.IsKinematic = false;
        Rigidbody.Velocity = velocity;
        Rigidbody.AngularVelocity = Rand.OnUnitSphere;
        Tween.Value(velocity.Y + flyCurveUp, -2 * flyCurveUp, flyTime, rise => Rigidbody.Velocity = Rigidbody.Velocity with { Y = rise })
            .SetEase(Ease.InCubic).OnComplete(Rigidbody.Release).BindTo(this);
        targetGroup?.Add(Object, weight: 0, Collider.Bounds.Size.Length());
        EventBus.Dispatch(new PathTrackAddAccelerationEvent(Value: 0, Sender: this));
    }

    protected override void OnUpdate()
    {
        if (!IsInitialized)
            return;

        _currLifeTime -= Time.Delta;
        _flyTime -= Time.Delta;
        if (_flyTime < 0)
            LeaveTargetGroup();
        else
            _targetGroup?[Object] = MathF.Min(_targetGroup[Object] + Time.Delta, MaxTargetGroupWeight);
        if (_currLifeTime < 0)
            Die();
    }

    protected override void OnDying()
    {
        SpawnDeathEffect();
        LeaveTargetGroup();
        PlaySound();
    }

    protected virtual void SpawnDeathEffect() => Spawn(GlobalSettings.Worlds.GetLevelEffect(DestroyEffect));

    protected virtual void PlaySound() => AudioManager.Play(Sounds.DestructBuildingPiece);

    protected override void OnDisable() => LeaveTargetGroup();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        EventBus.Dispatch(new PathTrackRemoveAccelerationEvent(Sender: this));
    }

    private void LeaveTargetGroup()
    {
        _targetGroup?.Remove(Object);
        _targetGroup = null;
    }
}
