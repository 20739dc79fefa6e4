using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>A building of many parts that collides as one box.</summary>
public sealed class GeneratedBuilding : Behaviour
{
    public Vector3 ColliderSize { get; set; }

    public Vector3 ColliderCenter { get; set; }

    public void GenerateColliders()
    {
        Object.GetAllInChildren<Collider>(includeInactive: true).ForEach(collider => collider.Destroy());
        Object.Add(new BoxCollider { Size = ColliderSize, Center = ColliderCenter });
    }
}
