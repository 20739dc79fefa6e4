using Vantors.Engine.Cameras;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Boss.Minions.Drone;

/// <summary>What a spawner tells the container of a wave. The offset is in the camera's axes.</summary>
/// <param name="LowestHeight">In a tall window the helicopter faces the ground, and the wave would sink into it.</param>
public sealed record DroneContainerData(
    SceneObject HelicopterParent, float DistanceFromHeli, Vector3 Offset, Camera Camera, int TotalDronesCount, float ContainerRadius,
    Range<float> Speed, Range<float> VerticalAngle, Range<float> HorizontalAngle, float LowestHeight);

/// <summary>A ball of air in front of the helicopter, in which a wave of drones hovers. It launches them one at a time.</summary>
public class DroneContainer : Behaviour
{
    private const float FollowSharpness = 10;

    private readonly Queue<HoveringDrone> _attackQueue = [];
    private DroneContainerData _data = null!;
    private int _killedDronesCount;
    private float _attackCooldownTime;

    /// <summary>Seconds between two launches.</summary>
    public required Range<float> AttackCooldownRange { get; init; }

    public float ContainerRadius => _data.ContainerRadius;

    private Vector3 FollowPoint
    {
        get
        {
            var point = _data.HelicopterParent.Position + _data.HelicopterParent.Forward * _data.DistanceFromHeli
                + _data.Camera.Object.TransformDirection(_data.Offset);
            return point with { Y = MathF.Max(point.Y, _data.LowestHeight + ContainerRadius) };
        }
    }

    public void Initialize(DroneContainerData data)
    {
        _data = data;
        Enabled = true;
        Object.Position = FollowPoint;
    }

    public void AddMinionDrone(HoveringDrone drone) => drone.OnReadyToAttack = Enqueue;

    public void OnDroneDie()
    {
        if (++_killedDronesCount >= _data.TotalDronesCount)
            Object.Destroy();
    }

    /// <summary>An offset from the container's middle.</summary>
    public Vector3 GetRandomPointInsideContainer() => Rand.InsideUnitSphere * ContainerRadius;

    protected override void OnCreate() => Enabled = false;

    protected override void OnUpdate()
    {
        if (_data.HelicopterParent.Exists)
            Object.Position = Vector3.Lerp(Object.Position, FollowPoint, Mathx.Clamp01(Time.Delta * FollowSharpness));
        if (_attackQueue.Count == 0)
            return;

        if (_attackCooldownTime > 0)
        {
            _attackCooldownTime -= Time.Delta;
        }
        else if (_attackQueue.Dequeue() is { Exists: true } drone)
        {
            Launch(drone);
            _attackCooldownTime = AttackCooldownRange.Draw();
        }
    }

    protected virtual void Launch(HoveringDrone drone) =>
        ((MinionDroneBase)drone).Attack(_data.Speed.Draw(), _data.VerticalAngle.Draw(), _data.HorizontalAngle.Draw());

    private void Enqueue(HoveringDrone drone)
    {
        if (!_attackQueue.Contains(drone))
            _attackQueue.Enqueue(drone);
    }
}
