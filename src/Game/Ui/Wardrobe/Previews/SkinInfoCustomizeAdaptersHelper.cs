/*
 * Wraps the three kinds of skin record in adapters and builds previews from them, so that the
 * screens can treat guns, outfits and helicopters alike.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Config.Customization;

namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>Turns skin records into adapters, and adapters into previews.</summary>
public static class SkinInfoCustomizeAdaptersHelper
{
    /// <summary>
    /// Like the other overloads, it runs the query at once and keeps its order, so later changes in
    /// ownership do not alter the array.
    /// </summary>
    public static ISkinInfoCustomizeAdapter[] Adapt(IEnumerable<WeaponCustomizationConfig.SkinInfo> guns) =>
        [.. guns.Select(gun => new WeaponSkinInfoCustomizeAdapter(gun))];

    public static ISkinInfoCustomizeAdapter[] Adapt(IEnumerable<CharacterCustomizationConfig.SkinInfo> parts) =>
        [.. parts.Select(part => new CharacterSkinInfoCustomizeAdapter(part))];

    public static ISkinInfoCustomizeAdapter[] Adapt(IEnumerable<HelicopterCustomizationConfig.SkinInfo> helicopters) =>
        [.. helicopters.Select(helicopter => new HelicopterSkinInfoCustomizeAdapter(helicopter))];

    /// <summary>Builds the finished preview of a skin on the stage of a <see cref="ModelView"/>.</summary>
    public static async Task<SceneObject> BuildPreview(this ISkinInfoCustomizeAdapter skin, SceneObject stage, bool isMask = true)
    {
        var preview = await skin.InstantiateAsync(stage);
        await skin.Get3dUiParams().SetParams(preview, isMask);
        skin.ProcessInstantiatedObject(preview);
        // The layer is set last so that it also reaches children added on the way, such as a
        // second gun or an outfit part.
        preview.SetLayerRecursively(ModelView.Layer);
        return preview;
    }
}
