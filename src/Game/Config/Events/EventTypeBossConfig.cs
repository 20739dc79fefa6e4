namespace Vantors.Game.Config.Events;

/// <summary>How each boss of the boss event is dressed; the first stands in for an unknown one. Pictures are given by their keys.</summary>
public sealed class EventTypeBossConfig
{
    public const string Key = "Configs/EventTypeBossConfig.asset";

    public IReadOnlyList<EventTypeBoss> Types { get; init; } = [];

    public bool HasBoss(string bossId) => Types.Any(boss => boss.BossId == bossId);

    public int GetIndexByBossId(string? bossId) => Types.Index().FirstOrDefault(entry => entry.Item.BossId == bossId).Index;

    public string GetIcon(string? bossId) => Boss(bossId).Icon;

    public string GetBanner(string? bossId) => Boss(bossId).Banner;

    public string GetOffer(string? bossId) => Boss(bossId).Offer;

    public string GetSkinBoss(string? bossId) => Boss(bossId).SkinBoss;

    public string GetTitle(string? bossId) => Boss(bossId).Title;

    public Template? GetMapPrefab(string? bossId) => Boss(bossId).MapPrefab.Load();

    public Template? GetMapDummyPrefab(string? bossId) => Boss(bossId).MapDummyPrefab.Load();

    private EventTypeBoss Boss(string? bossId) => Types[GetIndexByBossId(bossId)];

    /// <summary>The pictures, map models and skin of one boss.</summary>
    public sealed class EventTypeBoss
    {
        public string BossId { get; init; } = "";

        public string Icon { get; init; } = "";

        public string Banner { get; init; } = "";

        public string Offer { get; init; } = "";

        public SceneObjectLink MapPrefab { get; init; } = new();

        public SceneObjectLink MapDummyPrefab { get; init; } = new();

        public string SkinBoss { get; init; } = "";

        /// <summary>A text key.</summary>
        public string Title { get; init; } = "";
    }
}
