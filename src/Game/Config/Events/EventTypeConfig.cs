namespace Vantors.Game.Config.Events;

/// <summary>How each type of live event is dressed. Pictures are given by their keys.</summary>
public sealed class EventTypeConfig
{
    public const string Key = "Configs/EventTypeConfig.asset";

    public IReadOnlyList<EventType> Types { get; init; } = [];

    public IReadOnlyList<EventHostageSkins> HostageSkins { get; init; } = [];

    /// <summary>The schedule is remote and may name a type that is not here: that is logged, and the first type stands in.</summary>
    public EventType GetEventType(string type)
    {
        if (Types.FirstOrDefault(record => record.Type == type) is { } found)
            return found;

        Log.Once(LogLevel.Error, $"There is no event type \"{type}\"; \"{Types[0].Type}\" is used instead.");
        return Types[0];
    }

    public string GetSpritePopup(string type) => GetEventType(type).SpritePopup;

    public string GetSpriteWin(string type) => GetEventType(type).SpriteWin;

    public string GetSpriteWinIcon(string type) => GetEventType(type).SpriteWinIcon;

    public string GetSpriteBanner(string type) => GetEventType(type).SpriteBanner;

    public string GetSpriteCursor(string type) => GetEventType(type).SpriteCursor;

    public string GetSkinVanilla(string type) => GetEventType(type).SkinVanilla;

    public string GetSkinCover(string type) => GetEventType(type).SkinCover;

    public string GetSkinCoverStrong(string type) => GetEventType(type).SkinCoverStrong;

    public string GetSkinCoverBoss(string type) => GetEventType(type).SkinCoverBoss;

    public string GetWorldVanilla(string type) => GetEventType(type).WorldVanilla;

    public string GetWorldCover(string type) => GetEventType(type).WorldCover;

    public string GetTitle(string type) => GetEventType(type).Title;

    public IReadOnlyList<string>? TryGetHostageSkins(string levelType) =>
        HostageSkins.FirstOrDefault(record => record.LevelType == levelType)?.Skins;

    /// <summary>The pictures, enemy skins and worlds of one type of event.</summary>
    public sealed class EventType
    {
        public string Type { get; init; } = "";

        public string SpritePopup { get; init; } = "";

        public string SpriteWin { get; init; } = "";

        public string SpriteWinIcon { get; init; } = "";

        public string SpriteBanner { get; init; } = "";

        public string SpriteCursor { get; init; } = "";

        public string SkinVanilla { get; init; } = "";

        public string SkinCover { get; init; } = "";

        public string SkinCoverStrong { get; init; } = "";

        public string SkinCoverBoss { get; init; } = "";

        public string WorldVanilla { get; init; } = "";

        public string WorldCover { get; init; } = "";

        /// <summary>A text key.</summary>
        public string Title { get; init; } = "";
    }

    /// <summary>The hostage skins that take turns in one kind of event level.</summary>
    public sealed class EventHostageSkins
    {
        public string LevelType { get; init; } = "";

        public IReadOnlyList<string> Skins { get; init; } = [];
    }
}
