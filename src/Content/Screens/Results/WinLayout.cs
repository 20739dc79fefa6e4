using Vantors.Engine.Screens;

namespace Vantors.Content.Screens.Results;

/// <summary>
/// Finds the podium its room. In a tall window it stands behind the topmost reward, and comes down to the middle while the rewards
/// need no more than the foot of the window.
/// </summary>
internal sealed class WinLayout : Behaviour
{
    public static readonly Placement WideTitles = Placement.Top(800, 146, 72);
    public static readonly Placement TallTitles = Placement.Center(684, 146, 0, 476).Scaled(0.68f);

    private const float MoveSeconds = 0.35f;

    /// <summary>Left of the rewards. It narrows with the window.</summary>
    private static readonly Placement WidePodium =
        Placement.Center(270, 980, -245, -80) with { AnchorMin = new(0.25f, 0.5f), AnchorMax = new(0.5f, 0.5f) };

    private static readonly Placement TallPodium = Placement.Center(640, 580, 0, 86);

    /// <summary>Shows the figures' heads above a reward, and leaves room below the title for a leap in the tallest hat.</summary>
    private static readonly Placement RaisedPodium = Placement.Center(640, 580, 0, 250).Scaled(0.65f);

    private float _progress;

    public required Widget Podium { get; init; }
    public required RowLayout Rewards { get; init; }
    public required SceneObject Continue { get; init; }
    public required SceneObject GearsPlate { get; init; }

    private bool HasRoom => Continue.ActiveSelf || GearsPlate.ActiveSelf;

    protected override void OnUpdate()
    {
        _progress = Mathx.MoveTowards(_progress, HasRoom ? 1 : 0, Time.UnscaledDelta / MoveSeconds);
        var share = Ease.InOutSine.At(_progress);
        Podium.Place(WidePodium, Between(RaisedPodium, TallPodium, share));
        Rewards.Align = !Canvas.IsWide && HasRoom ? 0.95f : 0.5f;
    }

    private static Placement Between(Placement from, Placement to, float share) =>
        to with { Offset = Vector2.Lerp(from.Offset, to.Offset, share), Scale = Mathx.Lerp(from.Scale, to.Scale, share) };
}
