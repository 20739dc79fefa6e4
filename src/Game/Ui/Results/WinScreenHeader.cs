using Vantors.Engine.Screens;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Publisher;
using Vantors.Game.State;

namespace Vantors.Game.Ui.Results;

/// <summary>The win screen's title, in the form that suits the kind of level.</summary>
public sealed class WinScreenHeader : Behaviour
{
    private const string DefaultHeroicSkin = "heavy";

    public required SceneObject HeaderNormal { get; init; }
    public required SceneObject HeaderBoss { get; init; }

    /// <summary>The title of a bonus level.</summary>
    public required SceneObject HeaderSpecial { get; init; }

    public required Image HeaderBossIcon { get; init; }

    public void Init(int levelNum, LevelType levelType, BonusLevel? bonus)
    {
        var current = bonus is { LevelStarted: true } ? HeaderSpecial : levelType == LevelType.Boss ? HeaderBoss : HeaderNormal;
        foreach (var header in (SceneObject[])[HeaderNormal, HeaderBoss, HeaderSpecial])
            header.SetActive(header == current);
        if (current == HeaderBoss)
            ShowBossIcon();
        BaseScreen.GetTextByPath(current, "TextLevel")?.Text = Orvane.getLocalizedString("levelbar_level", $"{levelNum}");
    }

    private void ShowBossIcon()
    {
        var skins = Asset.Require<HeroicSkinConfig>(HeroicSkinConfig.Key);
        var name = GlobalSettings.TryGetHeroicSkin() is { Length: > 0 } named ? named : DefaultHeroicSkin;
        if (skins.TryGetSkinInfo(name) is { Icon.Length: > 0 } skin)
            HeaderBossIcon.SetArtwork(skin.Icon);
    }
}
