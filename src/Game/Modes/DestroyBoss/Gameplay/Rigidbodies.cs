using Vantors.Engine.Collision;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>Throws loose pieces one way, and apart from each other.</summary>
public sealed class RigidbodyLauncher : Behaviour
{
    public required IReadOnlyList<RigidBody> Rigidbodies { get; init; }

    public float Impulse { get; set; }

    /// <summary>In the launcher's own space.</summary>
    public Vector3 Direction { get; set; } = Vector3.Up;

    /// <summary>The share of the impulse that is added outward from the pieces' middle.</summary>
    public float Bias { get; set; }

    public void Launch()
    {
        var direction = Object.TransformDirection(Direction).Normalized;
        var centre = Rigidbodies.Aggregate(Vector3.Zero, (sum, body) => sum + body.Object.Position / Rigidbodies.Count);
        foreach (var body in Rigidbodies)
        {
            body.Release();
            body.AddForce(Impulse * (direction + Bias * (body.Object.Position - centre).Normalized), ForceMode.Impulse);
            LevelServices.DestroyBoss?.RigidbodyDeactivateService.Register(body);
        }
    }
}

/// <summary>Reports, in every frame while it is enabled, that a body is at rest.</summary>
public sealed class RigidbodySleep : Behaviour
{
    public event Action? Sleep;

    public required RigidBody Target { get; init; }

    public void ToSleep() => Sleep?.Invoke();

    protected override void OnEnable() => LevelServices.DestroyBoss?.RigidbodySleepService.Register(this);

    protected override void OnDisable() => LevelServices.DestroyBoss?.RigidbodySleepService.Unregister(this);
}

/// <summary>Has a body switched off once it has fallen out of the level.</summary>
public sealed class RigidbodyDeactivator : Behaviour
{
    public required RigidBody Target { get; init; }

    protected override void OnEnable() => LevelServices.DestroyBoss?.RigidbodyDeactivateService.Register(Target);

    protected override void OnDisable() => LevelServices.DestroyBoss?.RigidbodyDeactivateService.Unregister(Target);
}
