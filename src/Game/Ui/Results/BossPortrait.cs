using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Results;

/// <summary>The face of the running level's boss, for the titles that say who has won.</summary>
public static class BossPortrait
{
    private const string DefaultHeroicSkin = "heavy";

    /// <summary>The key of an artwork, if the boss has one.</summary>
    public static string? Key => Data.LevelState.Mode is GameMode.BossMode or GameMode.DestroyBossMode ? GiantIcon() : HeroicIcon();

    private static string GiantIcon() => Data.Configs.EventTypeBossConfig.GetIcon(UniversalBossLogic.GetBossIdByLevel());

    private static string? HeroicIcon()
    {
        var name = GlobalSettings.TryGetHeroicSkin() is { Length: > 0 } named ? named : DefaultHeroicSkin;
        return Asset.Require<HeroicSkinConfig>(HeroicSkinConfig.Key).TryGetSkinInfo(name)?.Icon;
    }
}
