using Vantors.Engine.Animation;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Map;

/// <summary>What the map tells the animators of its panel, points, roads and banners.</summary>
public static class MapTriggers
{
    public const string In = "In";
    public const string Out = "Out";
    public const string InOut = "InOut";
    public const string InBoss = "InBoss";
    public const string InAlpha = "InAlpha";
    public const string OutAlpha = "OutAlpha";
    public const string Complete = "Complete";
    public const string ForceIn = "ForceIn";
    public const string Show = "Show";
    public const string Hide = "Hide";

    internal static void TurnOn(this Animator part, string trigger)
    {
        part.Object.SetActive(true);
        part.SetTrigger(trigger);
    }

    /// <summary>Plays a way out, and then switches the part off.</summary>
    internal static void TurnOff(this Animator part, string trigger)
    {
        if (part.IsRunning)
            Leave(part, trigger).Forget(part);
    }

    private static async Task Leave(Animator part, string trigger)
    {
        part.SetTrigger(trigger);
        await part.Reaches(ScreenParts.Finished, part.WhileActive);
        part.Object.SetActive(false);
    }
}
