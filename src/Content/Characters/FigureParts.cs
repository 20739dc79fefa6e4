using Vantors.Content.Characters.Looks;
using Vantors.Content.Characters.Looks.Events;
using Vantors.Content.Characters.Moves;
using Vantors.Engine.Drawing;
using Vantors.Game.Skins.Meshes;

namespace Vantors.Content.Characters;

/// <summary>Registers what skins are dressed in: each look in three parts, in one piece, and as a figure that stands alone.</summary>
public static class FigureParts
{
    /// <summary>The sets that the player can own.</summary>
    public static IEnumerable<Look> Outfits =>
        [.. WorkOutfits.All, .. StoryOutfits.All, .. CostumeOutfits.All, CandyLooks.Unicorn, DinoLooks.Sabretooth, ReefLooks.SeaKing];

    public static IEnumerable<Look> AllLooks =>
    [
        .. EnemyLooks.All, .. RunnerLooks.All, .. HeroicLooks.All, .. CreatureLooks.All, .. HostageLooks.All, .. Outfits,
        .. CandyLooks.Cast, .. DinoLooks.Cast, .. ReefLooks.Cast,
    ];

    /// <param name="part">"head", "body" or "legs".</param>
    public static string PartKey(Look look, string part) =>
        look == EnemyLooks.Officer ? $"Characters/Parts/Guard {part} plane.prefab" : $"Characters/Parts/{look.Name} {part}.prefab";

    /// <summary>The whole look as one part.</summary>
    public static string BodyKey(Look look) => $"Characters/Bodies/{look.Name}.prefab";

    /// <summary>The look on a skeleton of its own, standing at ease.</summary>
    public static string FigureKey(Look look) => $"Characters/Figures/{look.Name}.prefab";

    public static void Register(AssetCatalog catalog)
    {
        foreach (var look in AllLooks)
        {
            catalog.AddTemplate(PartKey(look, "head"), root => AddPart(root, look.Head));
            catalog.AddTemplate(PartKey(look, "body"), root => AddPart(root, look.Body));
            catalog.AddTemplate(PartKey(look, "legs"), root => AddPart(root, look.Legs));
            catalog.AddTemplate(BodyKey(look), root => AddPart(root, look.Whole));
            catalog.AddTemplate(FigureKey(look), root => AddFigure(root, look));
        }

        // A set goes by the name of its material.
        foreach (var outfit in Outfits)
            catalog.Add($"Characters/Materials/{outfit.Name}.mat", () => Material.Figure with { Name = outfit.Name });
    }

    private static void AddPart(SceneObject root, Mesh mesh)
    {
        var renderer = root.Add(new SkinnedMeshRenderer { Mesh = mesh });
        root.Add(new CharacterSkinLink { Renderer = renderer, BonesNames = Skeleton.BoneNames });
    }

    private static void AddFigure(SceneObject root, Look look)
    {
        var skeleton = new Skeleton(root);
        skeleton.Wear(look.Whole);
        skeleton.Animate(look.IsBroad ? EnemyMoves.Broad : GunnerMoves.Mannequin);
    }
}
