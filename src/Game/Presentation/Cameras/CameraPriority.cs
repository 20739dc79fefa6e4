namespace Vantors.Game.Presentation.Cameras;

/// <summary>Who gets the picture when several virtual cameras run.</summary>
public static class CameraPriority
{
    /// <summary>The level camera only carries the cabin camera and the helicopter.</summary>
    public const int Rail = 5;

    public const int Cabin = 10;

    /// <summary>Follows the helicopter away once the win cut-scene is over.</summary>
    public const int Departure = 11;

    public const int CutScene = 20;
    public const int Replay = 50;

    /// <summary>A loss is shown at once, even during a replay.</summary>
    public const int Loss = 60;

    /// <summary>What a developer has chosen to film from.</summary>
    public const int Motion = 99;
}
