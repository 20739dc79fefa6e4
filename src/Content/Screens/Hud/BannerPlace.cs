using Vantors.Engine.Screens;

namespace Vantors.Content.Screens.Hud;

/// <summary>Where a scene has room for its big banner of praise, in a wide and in a tall window.</summary>
public sealed record BannerPlace(Placement Wide, Placement Tall)
{
    public static readonly BannerPlace Usual = new(Placement.Center(1300, 200, 0, -430), Placement.Center(1000, 200, 0, 340).Scaled(0.62f));

    /// <summary>Just below the level's bar: above the chunk in play and its hostages. The next one comes into view from below.</summary>
    public static readonly BannerPlace High =
        new(Placement.Center(1300, 200, 0, 425).Scaled(0.5f), Placement.Center(1000, 200, 0, 430).Scaled(0.5f));

    /// <summary>Below the feet of a running hostage, and in a wide window to its left, where it hides no chaser.</summary>
    public static readonly BannerPlace Low =
        new(Placement.Center(1300, 200, -240, -520).Scaled(0.72f), Placement.Center(1000, 200, 46, -340).Scaled(0.55f));

    /// <summary>On the empty road, where a giant fills the top of the picture and a hostage runs below it.</summary>
    public static readonly BannerPlace Aside = new(
        Placement.Center(1300, 200, 0, -530).Scaled(0.6f) with { AnchorMin = new(0.73f, 0.5f), AnchorMax = new(0.73f, 0.5f) },
        Placement.Center(1000, 200, 62, -190).Scaled(0.52f));
}
