namespace Vantors.Game.Presentation.Scenery;

/// <summary>A template and the place where it appears.</summary>
public sealed record SpawnPoint(SceneObject TargetPoint, Template TargetTemplate)
{
    public SceneObject Spawn(SceneObject? parent) => TargetTemplate.Instantiate(TargetPoint.Position, TargetPoint.Rotation, parent);
}
