/*
 * Lets the wardrobe show, grant and equip an outfit part through the common adapter interface. A
 * preview starts as a bare mannequin; the parameters from Get3dUiParams then place it, dress it
 * through InitSkinObject and, for lists, change its material through DoUiMask.
 */
using Vantors.Game.Config.Customization;
using Vantors.Game.Economy.Rewards;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>An outfit part for the screens, shown alone on an unseen mannequin.</summary>
public sealed class CharacterSkinInfoCustomizeAdapter(CharacterCustomizationConfig.SkinInfo skinInfo) : ISkinInfoCustomizeAdapter
{
    public Task<SceneObject> InstantiateAsync(SceneObject parent)
    {
        // The method is not async, so a missing mannequin throws at the call itself and not when
        // the task is awaited.
        var mannequin = GlobalSettings.GetCharactersConfig().UIPrefab
            ?? throw new InvalidOperationException("The outfits have no mannequin.");
        return Task.FromResult(mannequin.Instantiate(parent));
    }

    public SkinInfo3dUiParams Get3dUiParams() =>
        new(skinInfo.Ui3dPosition, skinInfo.Ui3dRotation, skinInfo.Ui3dScale, InitSkinObject, DoUiMask);

    public void Select()
    {
        // The choice is recorded on the skin first, and then the player in the scene is dressed to
        // match.
        skinInfo.Select();
        AudioManager.Play(Sounds.OutfitChanged);
        Data.SceneLinks.Player.SetSkin(skinInfo);
    }

    public void SetOwned(SourceType sourceType, string screen) => RewardResolver.SetCharacterOwned(skinInfo, sourceType, screen);

    public bool IsSelected() => skinInfo.IsSelected();

    public bool IsOpen() => GlobalSettings.IsCharacterSkinOpen(skinInfo.Id);

    /// <summary>
    /// Looks only at the list and not at ownership, which IsOpen answers.
    /// </summary>
    public bool IsAvailableForAds() => Var.GetSkipCharacters().Contains(skinInfo.Id);

    public SkinInfoType GetSkinInfoType() => SkinInfoType.Character;

    public string GetAdsZone() => OrvaneApp.AD_VIDEO_CUSTOMIZE_GET_CLOTHES;

    public string GetName() => skinInfo.Name;

    private Task InitSkinObject(SceneObject mannequin) => mannequin.Require<CharacterSkinObjectAdapter>().SetSkin(skinInfo);

    private async Task DoUiMask(SceneObject mannequin)
    {
        var wearer = mannequin.Require<CharacterSkinObjectAdapter>();
        // Works only after InitSkinObject has finished, since the mannequin ignores a material
        // while no part is bound.
        wearer.SetMaterial(await skinInfo.GetUIMaterialAsync(wearer.Alive));
    }
}
