/*
 * Lets the wardrobe show, grant and equip a helicopter through the common adapter interface. The
 * preview is the helicopter's own object, which gets list materials from DoUiMask and then has its
 * rotors stopped by ProcessInstantiatedObject. The equipped helicopter is kept as an id in Var,
 * which Select writes and IsSelected compares.
 */
using Vantors.Engine.Drawing;
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Publisher;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>A helicopter for the screens, shown with its rotors at rest.</summary>
public sealed class HelicopterSkinInfoCustomizeAdapter(HelicopterCustomizationConfig.SkinInfo skinInfo) : ISkinInfoCustomizeAdapter
{
    public Task<SceneObject> InstantiateAsync(SceneObject parent) => skinInfo.InstantiateAsync(parent);

    /// <summary>
    /// The neutral pose leaves placing to the stage, and without an init action masking is the only
    /// step that remains.
    /// </summary>
    public SkinInfo3dUiParams Get3dUiParams() => new(Vector3.Zero, Quaternion.Identity, Vector3.One, initAction: null, DoUiMask);

    public void Select()
    {
        // Stored before the event goes out, so a listener that reads the id gets the new one.
        Var.HelicopterSkinInfoId = skinInfo.Id;
        EventBus.Dispatch(new HelicopterSkinChangedEvent());
    }

    public void SetOwned(SourceType sourceType, string screen) => RewardResolver.SetHelicopterOwned(skinInfo.Id, sourceType, screen);

    public bool IsSelected() => skinInfo.Id == Var.HelicopterSkinInfoId;

    public bool IsOpen() => GlobalSettings.IsHelicopterSkinOpen(skinInfo.Id);

    public bool IsAvailableForAds() => Var.GetSkipHelicopters().Contains(skinInfo.Id);

    public SkinInfoType GetSkinInfoType() => SkinInfoType.Helicopter;

    public string GetAdsZone() => OrvaneApp.AD_VIDEO_CUSTOMIZE_GET_HELICOPTER;

    public string GetName() => skinInfo.Name;

    /// <summary>
    /// Disables the component that turns each rotor and leaves its mesh visible.
    /// </summary>
    public void ProcessInstantiatedObject(SceneObject preview) =>
        preview.GetAllInChildren<Rotator>().ForEach(rotor => rotor.Enabled = false);

    /// <summary>The body is on the root, and every other mesh is a rotor's.</summary>
    private async Task DoUiMask(SceneObject helicopter)
    {
        // Both materials are loaded before any renderer is touched, so the body and rotors change
        // together.
        var (body, rotor) = (await skinInfo.GetMaskedMaterial(Scene.Alive), await skinInfo.GetMaskedVintMaterial(Scene.Alive));
        foreach (var renderer in helicopter.GetAllInChildren<MeshRenderer>())
            renderer.Material = renderer.Object == helicopter ? body : rotor;
    }
}
