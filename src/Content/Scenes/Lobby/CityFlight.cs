using Vantors.Engine.Animation;
using Vantors.Game;
using Vantors.Game.LiveEvents.Lobby;

namespace Vantors.Content.Scenes.Lobby;

/// <summary>How camera and helicopter go round the lobby's island: a pivot at its middle turns from stop to stop.</summary>
internal static class CityFlight
{
    public const float SecondsPerStep = 1.9f;
    public const string Crane = "Crane";
    public const string Helicopter = "Crane/Helicopter/Flight";

    /// <summary>Beyond the last stop there is only the sky to be seen, where a wave's fireworks have begun.</summary>
    private const float SecondsOfFinale = 1.1f;

    private const int Stops = EventSceneController.CountAnimationSteps;

    public static AnimatorController Paths { get; } = MakePaths();

    /// <summary>Sets camera and helicopter on the crane, which stands on the stop, for the window's shape.</summary>
    public static AnimatorController Framing { get; } = Holding("LobbyFraming", Views.Fitted(
        GameMode.AroundTower, views => views.HelicopterInLobby.AddTo(views.Lobby.ToPose("Camera"), "Helicopter")));

    public static AnimatorController Hover { get; } = Holding("LobbyHover", Clip.Sampled(6, turn => Pose.Node(
        new(Mathx.Sin(turn * 360) * 0.12f, Mathx.Sin(turn * 720) * 0.16f, 0),
        new(Mathx.Cos(turn * 720) * 1.2f, 0, Mathx.Cos(turn * 360) * 2))).Loop());

    private static AnimatorController Holding(string name, Motion motion)
    {
        var controller = new AnimatorController(name);
        controller.Base.State(name, motion);
        return controller;
    }

    private static AnimatorController MakePaths()
    {
        var controller = new AnimatorController("LobbyPaths");
        foreach (var path in Enumerable.Range(0, CityIsland.Paths))
        {
            const float Length = Stops * SecondsPerStep + SecondsOfFinale;
            var clip = Clip.Sampled(Length, progress => PoseAt(path, StepAt(progress * Length)));
            var state = controller.Base.State(EventAnimatorController.StateOf(path), clip);
            for (var step = 0; step <= Stops; step++)
                state.Event(step * SecondsPerStep, EventAnimatorController.StepEvent, step);
            state.Event(Length, EventAnimatorController.StepEvent, Stops + 1);
        }

        return controller;
    }

    private static float StepAt(float seconds)
    {
        var finale = seconds - Stops * SecondsPerStep;
        return finale > 0 ? Stops + finale / SecondsOfFinale : seconds / SecondsPerStep;
    }

    /// <summary>The helicopter dips its nose, runs ahead of the camera and flares. Past the last stop both rise to see the sky.</summary>
    private static Pose PoseAt(int path, float step)
    {
        var leg = MathF.Min(MathF.Floor(step), Stops);
        var share = step - leg;
        var (way, arc) = (Ease.InOutSine.At(share), MathF.Pow(Mathx.Sin(share * 180), 2));
        var finale = leg == Stops ? way : 0;
        var stop = path * Stops + leg + way;
        var crane = new Vector3(0, arc * 1.2f + finale * 9, -CityIsland.StopRadius - arc * 2 - finale * 5);
        var pitch = Mathx.Sin(share * 360) * Mathx.Sin(share * 180) * 15 + arc * 5;
        return Pose.Node(Vector3.Zero, Vector3.Up * (CityIsland.BearingOf(stop) - 180))
            .Position(crane, Crane).Rotation(Quaternion.Euler(finale * -12, 0, finale * 16), Crane)
            .Position(new Vector3(0, arc * 0.4f, arc * 2.2f), Helicopter).Rotation(Quaternion.Euler(pitch, arc * 12, arc * 5), Helicopter);
    }
}
