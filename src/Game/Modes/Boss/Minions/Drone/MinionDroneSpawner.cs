using Vantors.Engine.Cameras;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Boss.Minions.Drone;

/// <summary>An edge of the picture.</summary>
public enum ViewportSide
{
    Left = 0,
    Top = 1,
    Right = 2,
    Bottom = 3,
}

/// <summary>Sends a wave of drones in from the edges of the picture, to a container in front of the helicopter.</summary>
public sealed class MinionDroneSpawner : MinionSpawnerBase
{
    /// <summary>Between the ground and the middle of a drone.</summary>
    private const float Clearance = 1.3f;

    public override MinionType MinionType => MinionType.Drone;

    public required Template MinionTemplate { get; init; }

    public required Template MinionContainerTemplate { get; init; }

    /// <summary>Seconds between two drones.</summary>
    public Range<float> SpawnDelay { get; init; }

    /// <summary>With both bounds.</summary>
    public Range<int> SpawnCount { get; set; }

    public Range<float> Speed { get; set; }

    public Range<float> VerticalAngle { get; set; }

    public Range<float> HorizontalAngle { get; set; }

    /// <summary>Where the drones come from, in turn.</summary>
    public IReadOnlyList<ViewportSide> ViewportSides { get; set; } = [];

    public float ContainerDistance { get; set; } = 15;

    public float ContainerRadius { get; set; } = 5;

    /// <summary>In the camera's axes.</summary>
    public Vector3 ContainerOffset { get; set; }

    public override void Activate() => SendWave(SpawnerBehaviour!).Forget(this);

    private static Vector2 PointBeyond(ViewportSide side) => side switch
    {
        ViewportSide.Left => new(-0.1f, 0.5f),
        ViewportSide.Right => new(1.1f, 0.5f),
        ViewportSide.Bottom => new(0.5f, -0.1f),
        _ => new(0.5f, 1.1f),
    };

    private async Task SendWave(MinionSpawnerBehaviourBase behaviour)
    {
        var (helicopter, camera) = (behaviour.HelicopterParent, Data.SceneLinks.MainCamera);
        var count = Rand.Range(SpawnCount.From, SpawnCount.To + 1);
        var lowest = behaviour.Ground + Clearance;
        var container = MinionContainerTemplate.Instantiate(helicopter.Position, Quaternion.Identity).Require<DroneContainer>();
        container.Initialize(new DroneContainerData(
            helicopter, ContainerDistance, ContainerOffset, camera, count, ContainerRadius, Speed, VerticalAngle, HorizontalAngle,
            lowest));

        // A drone that came after the level's result would never hear of it, and would fly into the cut-scene.
        for (var i = 0; i < count && behaviour.IsActive; i++)
        {
            var side = ViewportSides.Count > 0 ? ViewportSides[i % ViewportSides.Count] : ViewportSide.Top;
            var place = camera.ScreenToWorld(PointBeyond(side) * Display.Size, ContainerDistance);
            place.Y = MathF.Max(place.Y, lowest);
            if (MinionTemplate.Instantiate(place, Quaternion.Identity).Get<HoveringDrone>() is { } drone)
            {
                drone.Initialize(container, behaviour);
                container.AddMinionDrone(drone);
            }

            await Wait.Seconds(SpawnDelay.Draw(), Alive);
        }
    }
}
