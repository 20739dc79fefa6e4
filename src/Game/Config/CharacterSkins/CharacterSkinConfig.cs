namespace Vantors.Game.Config.CharacterSkins;

/// <summary>The named skins of one family of characters.</summary>
public sealed class CharacterSkinConfig
{
    public const string HostageKey = "Configs/Skins/HostageSkinConfig.asset";
    public const string EnemyKey = "Configs/Skins/EnemySkinConfig.asset";
    public const string BossKey = "Configs/Skins/BossSkinConfig.asset";
    public const string HeroicKey = "Configs/Skins/HeroicSkinConfig.asset";
    public const string ArmoredKey = "Configs/Skins/ArmoredSkinConfig.asset";

    public IReadOnlyList<CharacterSkinInfo> Skins { get; init; } = [];

    public CharacterSkinInfo? TryGetSkinByName(string? skinName) => Skins.FirstOrDefault(skin => skin.Name == skinName);

    /// <summary>The templates that one skin name stands for.</summary>
    public sealed class CharacterSkinInfo
    {
        public string Name { get; init; } = "";

        /// <summary>Tells the template what to wear: the id of a configurable skin, a heroic skin or an outfit set.</summary>
        public string AdditionalInfo { get; init; } = "";

        public Template? DefaultPrefab { get; init; }

        /// <summary>For enemies of cover and destroy-boss levels.</summary>
        public Template? CoverPrefab { get; init; }
    }
}
