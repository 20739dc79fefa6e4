using Vantors.Engine.Drawing;

namespace Vantors.Game.Skins.Meshes;

/// <summary>Sits on a mesh part and binds it to any skeleton that has bones of the right names.</summary>
public sealed class CharacterSkinLink : Behaviour
{
    public required SkinnedMeshRenderer Renderer { get; init; }

    /// <summary>One name for each bone of the mesh, in the mesh's order.</summary>
    public required IReadOnlyList<string> BonesNames { get; init; }

    /// <summary>A bone that the skeleton lacks stays empty.</summary>
    public void SetBones(IReadOnlyDictionary<string, SceneObject> bones) =>
        Renderer.Bones = [.. BonesNames.Select(bones.GetValueOrDefault)];

    public void SetMaterial(Material material) => Renderer.Material = material;
}

/// <summary>Sits on a mesh part that wants another stun rim than its skin's.</summary>
public sealed class AdditionalSkinMeshInfo : Behaviour
{
    public required float StunRimSize { get; init; }

    public required Color StunRimColor { get; init; }
}
