using Vantors.Game.State;

namespace Vantors.Game.Skins;

/// <summary>Lets go of the wardrobes' assets when a level ends, while the loading overlay hides the pause that this makes.</summary>
public static class ResourcesCleaner
{
    public static void Clear()
    {
        ClearCharacterSkins();
        ClearWeapons();
        ClearHelicopters();
        GC.Collect();
    }

    public static void ClearCharacterSkins() => GlobalSettings.GetCharactersConfig().SkinInfos.ToList().ForEach(skin => skin.Clear());

    public static void ClearWeapons() => GlobalSettings.GetWeaponInfos().ToList().ForEach(skin => skin.Clear());

    public static void ClearHelicopters() => Data.Configs.HelicopterCustomizationConfig.SkinInfos.ToList().ForEach(skin => skin.Clear());
}
