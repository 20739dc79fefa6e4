using Vantors.Game.LiveEvents;
using Vantors.Game.Publisher;

namespace Vantors.Game.Ui;

/// <summary>What the screens call a level.</summary>
public static class LevelNames
{
    /// <summary>The boss event's fight stands in for a level of the main list, and does not take its number.</summary>
    public static string InMainList(int level) => BossEventConfigWrapper.IsEventActive
        ? Orvane.getLocalizedString("giant_event_window_title")
        : Orvane.getLocalizedString("levelbar_level", $"{level}");

    public static string InEvent(int wave, int level) => Orvane.getLocalizedString("event_level_name", $"{wave}", $"{level}");
}
