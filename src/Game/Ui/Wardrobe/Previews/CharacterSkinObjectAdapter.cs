/*
 * Puts a single outfit part on a mannequin, either loaded from a skin record with its material and
 * animation, or made at once from a template.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Game.Config.Customization;
using Vantors.Game.Skins.Meshes;

namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>The bare mannequin that shows one outfit part by itself.</summary>
public sealed class CharacterSkinObjectAdapter : OutfitWearer
{
    private const string UiTrigger = "UI";

    /// <summary>
    /// Null until a part is bound; until then SetMaterial does nothing.
    /// </summary>
    private CharacterSkinLink? _skinLink;

    public Animator? Animator { get; init; }

    public async Task SetSkin(CharacterCustomizationConfig.SkinInfo skinInfo)
    {
        _skinLink = Bind(await skinInfo.InstantiateSkinInfo(SkinParent));
        // Has to follow Bind, which supplies the link that takes the material.
        SetMaterial(await skinInfo.GetMaterialAsync(Alive));
        SetUiAnimation();
    }

    /// <summary>
    /// Leaves the material and the animation to the caller, unlike SetSkin.
    /// </summary>
    public void SetPartTemplate(Template part) => _skinLink = Bind(part.Instantiate(SkinParent));

    public void SetMaterial(Material material) => _skinLink?.SetMaterial(material);

    public void SetUiAnimation() => Animator?.SetTrigger(UiTrigger);
}
