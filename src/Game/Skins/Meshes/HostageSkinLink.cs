/*
 * Fills a name table from the hierarchy under SkinRoot and rebinds the linked renderer to it, so
 * the replacement mesh follows the skeleton already there.
 */
using Vantors.Engine.Drawing;
using Vantors.Game.Utilities;

namespace Vantors.Game.Skins.Meshes;

/// <summary>Puts another mesh and material on a hostage's own skeleton.</summary>
public sealed class HostageSkinLink : Behaviour
{
    public required SceneObject SkinRoot { get; init; }

    public required CharacterSkinLink SkinLink { get; init; }

    public required Mesh Mesh { get; init; }

    public required Material Material { get; init; }

    public void EnableSkin()
    {
        var bones = new Dictionary<string, SceneObject>();
        SkinRoot.FillChildrenNames(bones);
        SkinLink.Renderer.Mesh = Mesh;
        // Bones are matched by the link's BonesNames, so that list must follow the bone order of
        // the new mesh.
        SkinLink.SetBones(bones);
        SkinLink.SetMaterial(Material);
    }
}
