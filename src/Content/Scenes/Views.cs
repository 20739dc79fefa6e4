using Vantors.Engine.Animation;
using Vantors.Game;
using Vantors.Game.Presentation.Cameras;

namespace Vantors.Content.Scenes;

/// <summary>A part of the waiting helicopter, seen left of a wardrobe's panel in the wide layout and above it in the tall one.</summary>
internal readonly record struct Showcase(Spot Wide, Spot Tall);

/// <summary>Where the camera and the helicopter are in each view of a level, for one shape of window.</summary>
internal sealed class Views(float aspect, GameMode mode)
{
    /// <summary>The gunner sits in the open door and aims past the pilot.</summary>
    public const float SeatYaw = 24;

    public static readonly Vector3 Seat = new(0.84f, 0.02f, -0.2f);

    /// <summary>Between these shapes of window, the wide layout gives way to the tall one.</summary>
    private const float WideAspect = 1.4f;
    private const float TallAspect = 0.6f;

    private const int ShapeSteps = 16;

    /// <summary>Keeps the helicopter in its corner behind the wider lens of a giant's fight.</summary>
    private static readonly Vector3 WideLens = new(1.25f, 1.5f, 1);

    private static readonly Vector3 ShopTurn = new(-1, -66, 0);

    /// <summary>Level with a tower's floor, above a cottage's garden, or looking ahead from over a street's terraces.</summary>
    public Spot Play => mode switch
    {
        GameMode.Cottages => new(new(0, Mix(3.6f, 6), Mix(-16.6f, -18.4f)), new Vector3(Mix(15, 24.5f), 0, 0)),
        GameMode.BetweenBuildings => new(new(Mix(-4.2f, -2.5f), Mix(4.4f, 5), Mix(-14.6f, -15.4f)), new Vector3(Mix(5, 8), Mix(14, 7), 0)),
        _ => new(new(0, 2.6f, -16.6f), new Vector3(Mix(7, 11), 0, 0)),
    };

    /// <summary>Closer, and a little toward the gunner, who would otherwise slide out of the picture.</summary>
    public Spot Zoomed => Play.Carry(Mix(new Vector3(-0.45f, -0.2f, 1), new(-0.2f, -0.42f, 1)));

    /// <summary>At the left edge, seen into its door. A tall window has no room beside the level, so there it hangs below.</summary>
    public Spot HelicopterInPlay => Play.Carry(
        Mix(new Vector3(-0.85f - 1.3f * aspect, -1.08f, 4.35f), new(-1.8f, -2.75f, 4.9f)),
        Mix(new Vector3(-5, 7, -3), new(-12, 14, 7)));

    /// <summary>From a level camera on a rail. A tall window looks down more: less sky, and a hostage clear of the rotor.</summary>
    public Spot Cabin => new(Vector3.Zero, new Vector3(Mix(0, TallCabinPitch), Mix(0, -1), 0));

    /// <summary>Farther out of the picture than in a classic level, as the chasers come from its side.</summary>
    public Spot HelicopterOnRail => Cabin.Carry(
        Mix(new Vector3(-0.95f - 1.32f * aspect, -1.2f, 5.2f) * (mode == GameMode.BossMode ? WideLens : Vector3.One),
            new(-1.95f, -3.4f, 6.1f)),
        Mix(new Vector3(-9, 3, -3), new(-5, 10, 4)));

    /// <summary>On a rail it is given from the level camera's place and heading.</summary>
    public Spot Menu => mode switch
    {
        GameMode.Cover => new(new(0, Mix(0.8f, 3.8f), -5), new Vector3(Mix(13, 16.8f), Mix(-3, 6.2f), 0)),
        GameMode.Cottages => new(new(0, 10, -26), new Vector3(Mix(19, 23), 0, 0)),
        GameMode.BetweenBuildings => new(new(Mix(-15, -11), 5.5f, -24), new Vector3(Mix(3, 6), 28, 0)),
        _ => new(new(0, 2.2f, -28), new Vector3(Mix(9, 12), 0, 0)),
    };

    /// <summary>Far enough off to be seen nearly whole, with the door turned to the viewer.</summary>
    public Spot HelicopterInMenu => Menu.Carry(
        Mix(new Vector3(-1.2f - 1.4f * aspect, -1.2f, 9.4f), new(-1.2f, -3.3f, 11)),
        Mix(new Vector3(2, 42, 0), new(-4, 42, -4)));

    /// <summary>Given from a stop of the event's lobby: along the promenade, with the stops to come and the water in view.</summary>
    public Spot Lobby => new(Mix(new Vector3(-10.6f, 4.6f, -7.6f), new(-8.6f, 4.6f, -6.4f)), new Vector3(Mix(12, 13), 53, 0));

    /// <summary>Beside the stop, or in a tall window above it.</summary>
    public Spot HelicopterInLobby =>
        Lobby.Carry(Mix(new Vector3(-1.2f - 2.3f * aspect, 0.9f, 11), new(-0.9f, 2.9f, 13)), new Vector3(-10, Mix(32, 48), -4));

    /// <summary>Back and to the side, to watch the gunner fall.</summary>
    public Spot Kill => LookAt(HelicopterInPlay.Carry(Seat).Position + Vector3.Down * 0.7f, Play, new(6, -58, 0), 6, Vector2.Zero);

    public Showcase Shop =>
        new(BesidePanel(Seat + Vector3.Up * 0.9f, ShopTurn, 3.1f), AbovePanel(Seat + Vector3.Up * 1.2f, ShopTurn, 3.1f));

    public Showcase Character => Show(Seat + Vector3.Up * 1.02f, new(-1, -70, 0), 3.3f, 4.9f);

    public Showcase Helicopter => Show(new(0, 0.9f, -0.6f), new(0, -60, 0), MathF.Max(10, 17 / aspect), 11.5f);

    private float TallCabinPitch => mode switch { GameMode.BossMode => 4, GameMode.DestroyBossMode => 6.5f, _ => 11 };

    /// <summary>An upright window's lens keeps its width, so one that is nearly square sees less of the height.</summary>
    private float HeightInView => MathF.Min(1, 0.7f / aspect);

    private float Tallness => Mathx.InverseLerp(WideAspect, TallAspect, aspect);

    /// <summary>A motion that follows the window's shape and the kind of level, from the pose that it takes in each.</summary>
    public static Motion Fitted(Func<Views, Pose> poseIn)
    {
        var inTown = new Blend(RigParameters.Street, Fitted(GameMode.AroundTower, poseIn), Fitted(GameMode.BetweenBuildings, poseIn));
        return new Blend(RigParameters.Cottages, inTown, Fitted(GameMode.Cottages, poseIn));
    }

    public static Motion Fitted(GameMode mode, Func<Views, Pose> poseIn) => new Blend(
        RigParameters.WindowShape,
        [.. Enumerable.Range(0, ShapeSteps + 1).Select(step => (Motion)poseIn(new Views(AspectAt(step), mode)))]);

    private static float AspectAt(int step) =>
        Mathx.Lerp(WindowShapeFeed.TallestAspect, WindowShapeFeed.WidestAspect, (float)step / ShapeSteps);

    /// <summary>Sees a point from another view's direction, turned. The shift moves it off centre, per metre of distance.</summary>
    private static Spot LookAt(Vector3 point, Spot from, Vector3 turn, float distance, Vector2 shift) =>
        new Spot(point, from.Rotation.EulerAngles + turn).Carry(new Vector3(shift, 1) * -distance);

    private Showcase Show(Vector3 part, Vector3 turn, float wideDistance, float tallDistance) =>
        new(BesidePanel(part, turn, wideDistance), AbovePanel(part, turn, tallDistance));

    private Spot BesidePanel(Vector3 part, Vector3 turn, float distance) =>
        LookAt(HelicopterInMenu.Carry(part).Position, Menu, turn, distance, new(-0.205f * aspect, 0));

    private Spot AbovePanel(Vector3 part, Vector3 turn, float distance) =>
        LookAt(HelicopterInMenu.Carry(part).Position, Menu, turn, distance / HeightInView, new(0, 0.335f * HeightInView));

    private float Mix(float wide, float tall) => Mathx.Lerp(wide, tall, Tallness);

    private Vector3 Mix(Vector3 wide, Vector3 tall) => Vector3.Lerp(wide, tall, Tallness);
}
