using Vantors.Content.Effects;
using Vantors.Content.Helicopters;
using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Modes.Cover.Cameras;
using Vantors.Game.Modes.Cover.Endings;
using Vantors.Game.Presentation.Timelines;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>
/// The helicopter hovers past the finish with its door to the street, takes the hostages aboard under the gunner's fire, and lifts
/// off. Places are in the finish's space: x to the route's right, z ahead.
/// </summary>
internal static class Rescue
{
    private const float Length = 2.2f;
    private const float LiftAt = 1.1f;
    private const float Yaw = 100;

    /// <summary>The gunner turns out of the door, to fire down the street.</summary>
    private const float SeatYaw = 96;

    /// <summary>Just high enough for the net to clear the ground.</summary>
    private static readonly Vector3 Hover = new(0.6f, RescueNet.Depth + 0.25f, 4);

    private static readonly Vector3 Lift = new(0.8f, 2.4f, 1.2f);

    /// <summary>On the skid beside the door, in the helicopter's space.</summary>
    private static readonly Vector3 Skid = new(1.2f, -0.5f, 0.85f);

    public static void AddTo(SceneCameras set)
    {
        var net = RescueNet.AddTo(set.Helicopter);
        set.Helicopter.Add(new HelicopterJumpTarget { FirstHostagePos = Skid, Bones = net.Places, NetAnimator = net.Animator });

        var scene = set.Object.AddChild("EndTimeline");
        var leap = scene.AddChild("LeapCamera").Add(CutScenes.Shot(54, Vector3.Zero, CameraBlend.Cut));
        var wide = scene.AddChild("LiftCamera").Add(CutScenes.Shot(50, Vector3.Down * 0.3f, new(1.3f), new CameraBlend(1)));
        leap.LookAt = scene.AddChild("Focus");
        wide.LookAt = set.Helicopter.AddChild("Above", Vector3.Up * 0.6f);
        var casings = scene.AddChild("Casings", Hover + new Vector3(0, 0.9f, -1.4f));
        casings.Add(new SpawnBulletShellOnWinAnimation { VirtualCamera = wide, Rain = WeaponEffects.CasingRain });

        var seat = set.Helicopter.GetInChildren<Player>()!.Object.Parent!;
        set.EndTimeline = scene.AddCutScene(new Timeline(Length)
            .Show(leap.Object, 0, LiftAt)
            .Show(wide.Object, LiftAt)
            .During(0, Length, progress => Fly(set.Stand, scene, seat, progress * Length))
            .During(0, LiftAt + 1, progress => Track(leap, progress), Ease.OutQuad)
            .During(LiftAt, Length, progress => Rise(wide, progress))
            .Signal(Length, SignalHandler.Type.CoverEndGame));
    }

    private static void Fly(SceneObject stand, SceneObject scene, SceneObject seat, float seconds)
    {
        // It gives a little under the weight of the first to land.
        var dip = 0.22f * Mathx.Sin(180 * Mathx.InverseLerp(0.95f, 1.6f, seconds));
        var lift = Ease.InOutSine.At(Mathx.InverseLerp(LiftAt, Length, seconds));
        stand.SetPose(
            scene.TransformPoint(Hover + Lift * lift + Vector3.Down * dip), scene.Rotation * Quaternion.Euler(0, Yaw, -4 - dip * 22));
        seat.LocalEulerAngles = Vector3.Up * SeatYaw;
    }

    private static void Rise(VirtualCamera camera, float progress) =>
        camera.Object.LocalPosition = Vector3.Lerp(new(4.2f, 4, -2.6f), new(5.4f, 7.6f, -1.4f), progress);

    private static void Track(VirtualCamera camera, float progress)
    {
        // A tall window has room for all who wait, and then for the whole helicopter.
        var aside = Vector3.Right * (Display.IsTall ? progress * 1.1f : 0);
        camera.Object.LocalPosition = Vector3.Lerp(new(3.4f, 1.3f, -5.4f), new(3.6f, 3, -1.9f), progress);
        camera.LookAt!.LocalPosition = Vector3.Lerp(new(0, 2.3f, 0.6f), Hover + new Vector3(0, -0.3f, -1), progress) + aside;
    }
}
