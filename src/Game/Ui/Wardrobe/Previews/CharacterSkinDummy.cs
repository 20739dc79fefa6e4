/*
 * Dresses a complete figure in one prize, by hiding its own part of that type, binding the prize
 * to the skeleton through OutfitWearer and then setting the material.
 */
using Vantors.Game.Config.Customization;

namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>A whole figure that shows a prize by wearing it in place of one of its own parts.</summary>
public sealed class CharacterSkinDummy : OutfitWearer
{
    public const string TemplateKey = "Characters/Dummy.prefab";

    public required SceneObject HeadObject { get; init; }
    public required SceneObject BodyObject { get; init; }
    public required SceneObject LegsObject { get; init; }

    public async Task Init(CharacterCustomizationConfig.SkinInfo skinInfo, bool withMask)
    {
        // Hidden before the load, so the figure goes without this part until the prize arrives.
        OwnPart(skinInfo.Type)?.SetActive(false);
        var link = Bind(await skinInfo.InstantiateSkinInfo(SkinParent));
        link.SetMaterial(await (withMask ? skinInfo.GetUIMaterialAsync(Alive) : skinInfo.GetMaterialAsync(Alive)));
    }

    /// <summary>
    /// For another type nothing is hidden, and the prize is added to the full figure.
    /// </summary>
    private SceneObject? OwnPart(SkinType type) => type switch
    {
        SkinType.Head => HeadObject,
        SkinType.Body => BodyObject,
        SkinType.Legs => LegsObject,
        _ => null,
    };
}
