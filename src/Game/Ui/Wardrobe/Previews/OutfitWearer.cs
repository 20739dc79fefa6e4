using Vantors.Game.Skins.Meshes;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>A skeleton in a screen that outfit parts can be put on.</summary>
public abstract class OutfitWearer : Behaviour
{
    private readonly Dictionary<string, SceneObject> _bonesDictionary = [];

    public required SceneObject SkinParent { get; init; }

    /// <summary>The root of the skeleton.</summary>
    public required SceneObject SkinRoot { get; init; }

    protected CharacterSkinLink Bind(SceneObject part)
    {
        SkinRoot.FillChildrenNames(_bonesDictionary);
        var link = part.Require<CharacterSkinLink>();
        link.SetBones(_bonesDictionary);
        return link;
    }
}
