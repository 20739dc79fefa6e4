using Vantors.Engine.Tweens;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Minions.Drone;

/// <summary>A drone that dives on a curve to where the helicopter will be, and dies at its end if it has missed.</summary>
public abstract class MinionDroneBase : HoveringDrone
{
    /// <summary>Seconds that the rail gets to show its new speed.</summary>
    private const float TrackChangeDelay = 0.05f;

    private AttackPath _path;
    private float _time;
    private float _age;
    private float _updatePathTime;
    private bool _isfrustrumCorrecterd;

    /// <summary>Seconds after which it dies, whatever it is doing.</summary>
    public float LifeTime { get; init; } = 10;

    protected float AttackMovementSpeed { get; private set; }

    protected float AttackVerticleAngle { get; private set; }

    protected float AttackHorizontalAngle { get; private set; }

    /// <summary>Of the present curve; 0 before the first.</summary>
    protected float FlyTime => _path.FlyTime;

    /// <summary>After how many seconds it aims anew; null for a drone that keeps to its curve.</summary>
    protected virtual float? PredictTime => null;

    public override void Initialize(DroneContainer container, MinionSpawnerBehaviourBase behaviour)
    {
        base.Initialize(container, behaviour);
        EventBus.AddListener<PathTrackAddAccelerationEvent>(OnTrackChanged, Alive);
        EventBus.AddListener<PathTrackRemoveAccelerationEvent>(OnTrackChanged, Alive);
    }

    public void Attack(float speed, float verticalAngle, float horizontalAngle)
    {
        AttackMovementSpeed = speed;
        AttackVerticleAngle = verticalAngle;
        AttackHorizontalAngle = horizontalAngle;
        Aim();
        _updatePathTime = PredictTime ?? 0;
        BeginAttack();
    }

    protected abstract AttackPath CalculatePositions();

    protected override Vector3 AttackPositionAfter(float seconds) => _path.PositionAfter(_time + seconds);

    protected override void OnUpdate()
    {
        if (!IsInitialized)
            return;

        _age += Time.Delta;
        if (_age >= LifeTime)
            Die();
        else
            base.OnUpdate();
    }

    protected override void FlyAttack()
    {
        TurnToHelicopter();
        if (PredictTime is { } period && (_updatePathTime -= Time.Delta) < 0)
        {
            _updatePathTime = period;
            Aim();
        }

        if (!_isfrustrumCorrecterd && !Data.SceneLinks.MainCamera.Sees(AttackPositionAfter(Time.Delta)))
        {
            _isfrustrumCorrecterd = true;
            Aim();
        }

        _time += Time.Delta;
        Object.Position = _path.PositionAfter(_time);
        if (_time >= FlyTime)
            Die();
        else
            HideMarkNear(_path.End);
    }

    private void Aim()
    {
        _path = CalculatePositions();
        _time = 0;
    }

    private void OnTrackChanged(GameEvent _) => Tween.DelayedCall(TrackChangeDelay, TryRecalculatePosition).BindTo(this);

    private void TryRecalculatePosition()
    {
        if (State == DroneState.Attacking && PredictTime is not null)
            Aim();
    }
}
