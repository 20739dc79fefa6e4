namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Lists the children inside a template that a chunk may pose, show and hide.</summary>
public sealed class ChildTransformLink : Behaviour
{
    public IReadOnlyList<SceneObject> Links { get; set; } = [];
}
