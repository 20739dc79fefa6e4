/*
 * Registers two figures for the outfit screens, both posed by the gunner's mannequin moves. The
 * bare one has a skeleton and an empty parent for parts; the dummy also wears the gunner's work
 * outfit.
 */
using Vantors.Content.Characters.Looks;
using Vantors.Content.Characters.Moves;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Content.Characters.Templates;

/// <summary>The figures on which the screens show outfit parts.</summary>
internal static class Mannequins
{
    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Characters/Mannequin.prefab", BuildBare);
        catalog.AddTemplate(CharacterSkinDummy.TemplateKey, BuildDummy);
    }

    private static void BuildBare(SceneObject root)
    {
        var skeleton = new Skeleton(root);
        root.Add(new CharacterSkinObjectAdapter
        {
            SkinParent = root.AddChild("Parts"),
            SkinRoot = skeleton.Root,
            Animator = skeleton.Animate(GunnerMoves.Mannequin),
        });
    }

    private static void BuildDummy(SceneObject root)
    {
        var (skeleton, look) = (new Skeleton(root), WorkOutfits.Gunner);
        // The unscaled clock keeps the dummy moving while game time is slowed or stopped.
        skeleton.Animate(GunnerMoves.Mannequin).Clock = Clock.Unscaled;
        root.Add(new CharacterSkinDummy
        {
            SkinParent = root.AddChild("Parts"),
            SkinRoot = skeleton.Root,
            HeadObject = skeleton.Wear(look.Head).Object,
            BodyObject = skeleton.Wear(look.Body).Object,
            LegsObject = skeleton.Wear(look.Legs).Object,
        });
    }
}
