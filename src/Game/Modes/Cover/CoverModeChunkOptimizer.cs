using Vantors.Engine.Drawing;

namespace Vantors.Game.Modes.Cover;

/// <summary>Keeps the objects that a chunk needs only for their colliders from being drawn.</summary>
public sealed class CoverModeChunkOptimizer : Behaviour
{
    public List<SceneObject> InvisibleObjects { get; } = [];

    protected override void OnStart()
    {
        foreach (var renderer in InvisibleObjects.SelectMany(invisible => invisible.GetAllInChildren<Renderer>()))
            renderer.Enabled = false;
    }
}
