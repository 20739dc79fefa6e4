using Vantors.Engine.Collision;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Gameplay;

/// <summary>Reports, while it is enabled, the first collider that it meets in each frame.</summary>
public sealed class DetectSphere : Behaviour
{
    /// <summary>With the collider, the point of contact and its normal.</summary>
    public event Action<Collider, Vector3, Vector3>? Triggered;

    /// <summary>Given in the object's own space, and read in the world's.</summary>
    public required float Radius { get => field * Object.WorldScale.X; init; }

    public required int LayerMask { get; init; }

    public void OnTriggered(Collider other, Vector3 point, Vector3 normal) => Triggered?.Invoke(other, point, normal);

    protected override void OnEnable() => LevelServices.DestroyBoss?.DetectorService.Register(this);

    protected override void OnDisable() => LevelServices.DestroyBoss?.DetectorService.Unregister(this);
}
