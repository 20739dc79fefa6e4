using Vantors.Engine.Animation;
using Vantors.Engine.Tweens;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Boss.Minions.Drone;

/// <summary>The stages of a drone's life.</summary>
public enum DroneState
{
    Initializing,
    MovingToContainer,
    Idle,
    Attacking,
}

/// <summary>A drone flies to its container and hovers there until it is launched. How it then attacks is up to its kind.</summary>
public abstract class HoveringDrone : DebrisBase, IPredictedTarget
{
    private const float ShowMarkDelay = 0.2f;
    private const float DistanceToDisableMarks = 3;
    private const float WaypointDistanceThreshold = 1;
    private const float SteeringSharpness = 10;

    private DroneContainer _minionContainer = null!;
    private float _idleMovementSpeed;
    private float _flyInMovementSpeed;
    private float _attackTimer;
    private Vector3 _velocity;
    private Vector3 _currentWaypointLocalPosition;
    private Vector3 _currentDirection;

    public Action<HoveringDrone>? OnReadyToAttack { get; set; }

    public Animator Animator { get; init; } = null!;

    public Marks Marks { get; init; } = null!;

    public PoolItemType BloodEffect { get; init; }

    public Range<float> IdleSpeedRange { get; init; }

    public Range<float> FlyInSpeedRange { get; init; }

    /// <summary>Seconds of hovering before it is ready to be launched.</summary>
    public Range<float> AttackDelay { get; init; }

    /// <summary>How far it turns from its own way (0) toward the helicopter (1).</summary>
    public float RotationValue { get; init; } = 0.25f;

    public float RotationSmoothFactor { get; init; } = 2;

    public DroneState State { get; private set; }

    public override BossModeCompleteReason BossModeCompleteReason => BossModeCompleteReason.Drone;

    protected SceneObject HelicopterParent => SpawnerBehaviour!.HelicopterParent;

    private Vector3 ToContainer => _minionContainer.Object.Position - Object.Position;

    private Vector3 ToWaypoint => ToContainer + _currentWaypointLocalPosition;

    public virtual void Initialize(DroneContainer container, MinionSpawnerBehaviourBase behaviour)
    {
        _minionContainer = container;
        _currentWaypointLocalPosition = container.GetRandomPointInsideContainer();
        SetBehaviour(behaviour);
        _idleMovementSpeed = IdleSpeedRange.Draw();
        _flyInMovementSpeed = FlyInSpeedRange.Draw();
        _attackTimer = AttackDelay.Draw();
        IsInitialized = true;
        State = DroneState.MovingToContainer;
    }

    public Vector3 GetPredictedPositionAfter(float seconds)
    {
        if (State == DroneState.Initializing)
            Log.Error("Unsupported drone state in prediction. Should be implemented");
        return State switch
        {
            DroneState.Attacking => AttackPositionAfter(seconds),
            DroneState.Idle => Object.Position + ToWaypoint.Normalized * _idleMovementSpeed * seconds,
            DroneState.MovingToContainer => Object.Position + ToContainer.Normalized * _flyInMovementSpeed * seconds,
            _ => Object.Position,
        };
    }

    protected abstract Vector3 AttackPositionAfter(float seconds);

    protected abstract void FlyAttack();

    protected override void OnUpdate()
    {
        if (State == DroneState.MovingToContainer)
            FlyIn();
        else if (State == DroneState.Idle)
            Hover();
        else if (State == DroneState.Attacking)
            FlyAttack();
    }

    protected override void OnDying()
    {
        Spawn(DestroyEffect);
        SpawnBlood(BloodEffect);
        AudioManager.Play(Sounds.DroneDeath);
        Marks.HideExclamationMark();
        _minionContainer.OnDroneDie();
    }

    protected void BeginAttack()
    {
        State = DroneState.Attacking;
        Animator.SetBool("IsAttacking", true);
        Tween.DelayedCall(ShowMarkDelay, ShowMark).BindTo(this);
    }

    protected void HideMarkNear(Vector3 goal)
    {
        if (Vector3.Distance(Object.Position, goal) < DistanceToDisableMarks)
            Marks.HideExclamationMark();
    }

    protected void TurnToHelicopter()
    {
        var look = Vector3.Lerp(_velocity.Normalized, (HelicopterParent.Position - Object.Position).Normalized, RotationValue);
        Object.Rotation = Quaternion.Slerp(Object.Rotation, Quaternion.Look(look), Mathx.Clamp01(Time.Delta * RotationSmoothFactor));
    }

    private void ShowMark()
    {
        if (SpawnerBehaviour!.IsActive)
            Marks.ShowExclamationMark();
    }

    private void FlyIn()
    {
        _velocity = ToContainer.Normalized * _flyInMovementSpeed;
        if (ToContainer.Length() <= _minionContainer.ContainerRadius)
            State = DroneState.Idle;
        Object.SetPose(Object.Position + _velocity * Time.Delta, Quaternion.Look(_velocity));
    }

    private void Hover()
    {
        // Once the helicopter is down, nobody gets ready any more.
        if (_attackTimer >= 0 && SpawnerBehaviour!.IsActive && (_attackTimer -= Time.Delta) < 0)
            OnReadyToAttack?.Invoke(this);

        TurnToHelicopter();
        if (ToWaypoint.Length() <= WaypointDistanceThreshold)
            _currentWaypointLocalPosition = _minionContainer.GetRandomPointInsideContainer();
        var turn = _currentDirection.AngleTo(ToWaypoint) * Mathx.Clamp01(Time.Delta * SteeringSharpness);
        _currentDirection = (_currentDirection == Vector3.Zero ? ToWaypoint : _currentDirection.TurnTowards(ToWaypoint, turn)).Normalized;
        _velocity = _currentDirection * _idleMovementSpeed;
        Object.Position += _velocity * Time.Delta;
    }
}
