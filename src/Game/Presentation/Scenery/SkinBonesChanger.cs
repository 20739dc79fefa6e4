using Vantors.Engine.Drawing;

namespace Vantors.Game.Presentation.Scenery;

/// <summary>Moves a skinned renderer onto the mesh and the skeleton of another.</summary>
public sealed class SkinBonesChanger : Behaviour
{
    public required SkinnedMeshRenderer OldRenderer { get; init; }

    public required SkinnedMeshRenderer NewRenderer { get; init; }

    public void SwapBones()
    {
        OldRenderer.Mesh = NewRenderer.Mesh;
        OldRenderer.Bones = NewRenderer.Bones;
    }
}
