using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.State;

namespace Vantors.Game.Skins.Choice;

/// <summary>Finds the record by which the parts of a heroic skin dress, arm and pose their enemy.</summary>
public static class HeroicSkins
{
    private const string Fallback = "heavy";

    /// <summary>The record's name for the heroic enemy of a classic level.</summary>
    public static string ClassicName => GlobalSettings.TryGetHeroicSkin() is { Length: > 0 } name ? name : Fallback;

    /// <summary>The record's name for the armored chaser, as the skin choice has left it.</summary>
    public static string CoverName => Data.Preferences.HeroicCustomSkinAdditionalInfo;

    /// <summary>An unknown name is logged, and the plain heavy stands in.</summary>
    public static HeroicSkinConfig.SkinInfo Find(string name)
    {
        var table = Asset.Require<HeroicSkinConfig>(HeroicSkinConfig.Key);
        return table.TryGetSkinInfo(name) ?? table.Skins.First(record => record.Name == Fallback);
    }
}
