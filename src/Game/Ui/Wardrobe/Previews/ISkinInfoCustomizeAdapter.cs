using Vantors.Game.Publisher;

namespace Vantors.Game.Ui.Wardrobe.Previews;

/// <summary>What a skin is for.</summary>
public enum SkinInfoType
{
    Weapon = 0,
    Character = 1,
    Helicopter = 2,
}

/// <summary>A gun, an outfit part or a helicopter as the screens see it: something to show, to own and to equip.</summary>
public interface ISkinInfoCustomizeAdapter
{
    Task<SceneObject> InstantiateAsync(SceneObject parent);

    SkinInfo3dUiParams Get3dUiParams();

    void Select();

    /// <summary>Grants the skin; <paramref name="screen"/> names the granting screen in analytics.</summary>
    void SetOwned(SourceType sourceType, string screen);

    bool IsSelected();

    bool IsOpen();

    bool IsAvailableForAds();

    /// <summary>Whether it can be bought for coins and gears.</summary>
    bool IsAvailableForSoft() => false;

    SkinInfoType GetSkinInfoType();

    /// <summary>The ad place that is reported when the skin is offered for a video.</summary>
    string GetAdsZone();

    int GetPrice() => int.MaxValue;

    int GetGearsPrice() => 0;

    string GetName();

    /// <summary>The last touch on a fresh preview.</summary>
    void ProcessInstantiatedObject(SceneObject preview) { }
}
