using Vantors.Engine.Collision;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>A piece of street that cracks into loose parts as the giant comes near.</summary>
public sealed class FloorDestroy : Behaviour
{
    public required IReadOnlyList<SceneObject> Parts { get; init; }

    public required Collider Collider { get; init; }

    /// <summary>Shown while it is whole.</summary>
    public required SceneObject SolidObject { get; init; }

    /// <summary>Shown once it has cracked.</summary>
    public required SceneObject PartsObject { get; init; }

    public Vector3 BasePoint { get; private set; }

    public void DestroyByBoss()
    {
        Show(isWhole: false);
        LevelServices.DestroyBoss?.FloorPartFall.AddParts(Parts);
    }

    protected override void OnStart()
    {
        BasePoint = Object.Position;
        Show(isWhole: true);
        LevelServices.DestroyBoss?.FloorDestroy.RegisterFloor(this);
    }

    private void Show(bool isWhole)
    {
        Collider.Enabled = isWhole;
        SolidObject.SetActive(isWhole);
        PartsObject.SetActive(!isWhole);
    }
}
