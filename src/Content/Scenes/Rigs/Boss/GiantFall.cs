using Vantors.Content.Arenas;
using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation.Timelines;
using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;
using static Vantors.Game.Presentation.Timelines.SignalHandler.Type;

namespace Vantors.Content.Scenes.Rigs.Boss;

/// <summary>
/// The last hit is seen in the giant's face, and its fall from the side, with the ground shaking under it. Then the helicopter comes in
/// over the body, or the roof is seen dancing.
/// </summary>
internal static class GiantFall
{
    private const float WideAt = 1.4f;
    private const float LandsAt = 3;
    private const float Length = 4.1f;
    private const float DanceSeconds = 1.6f;

    /// <summary>In the giant's space: beside the place where its chest comes to lie.</summary>
    private static readonly Spot Hover = new(new(-3, 8, -7), new Vector3(0, 65, 0));

    private static readonly Vector3 FaceStart = new(1.5f, 9.5f, 11);
    private static readonly Vector3 FaceEnd = new(-2, 8.6f, 13.5f);
    private static readonly Vector3 WideStart = new(13, 8, 13);
    private static readonly Vector3 WideLanding = new(13.5f, 9.5f, 6);

    /// <summary>Over game seconds: time lingers on the last hit, and on the landing.</summary>
    public static AnimationCurve Timescale { get; } = AnimationCurve.EaseInOut(
        (0, 0.35f), (0.25f, 0.4f), (0.6f, 1), (LandsAt - 0.4f, 1), (LandsAt - 0.1f, 0.55f), (LandsAt + 0.15f, 0.55f), (LandsAt + 0.5f, 1));

    public static void AddTo(SceneCameras set, bool hasRoof)
    {
        var scene = set.Object.AddChild("EndTimeline");
        var giant = scene.AddStage(ELookAtTargetType.Boss);
        var face = AddClearSide(giant, FaceStart, FaceEnd)
            .AddShot(ELookAtTargetType.BossCameraDanceTarget, CutScenes.Shot(52, Vector3.Up * 1.6f, CameraBlend.Cut));
        var wide = AddClearSide(giant, WideStart, WideLanding).AddChild("Camera")
            .Add(CutScenes.Shot(60, Vector3.Zero, CameraBlend.Cut, new CameraBlend(1.8f)));
        wide.LookAt = giant.AddChild("Focus");

        var timeline = new Timeline(hasRoof ? Length + DanceSeconds : Length)
            .Show(face.Object, 0, WideAt)
            .Crane(face, (0, FaceStart), (WideAt, FaceEnd))
            .Show(wide.Object, WideAt, hasRoof ? Length : float.PositiveInfinity)
            .Crane(wide, (WideAt, WideStart), (LandsAt, WideLanding), (Length, new(12, 12, 1)))
            .During(0, LandsAt + 0.3f, progress => Follow(wide.LookAt, progress))
            .Quake(0, seconds: 0.4f, strength: 0.2f)
            .Quake(LandsAt, seconds: 1.2f, strength: 0.55f)
            .Fly(set, (start, seconds) => ComeIn(start, giant, seconds))
            .At(Length, () => set.EndTimelineHelicopterAnimator.Enabled = true);
        if (hasRoof)
            AddDance(scene, timeline);
        set.EndTimeline = scene.AddCutScene(timeline.Signal(timeline.Length, BossEndGame));
    }

    /// <summary>A stand for a camera that comes by some places, in the giant's space.</summary>
    private static SceneObject AddClearSide(SceneObject giant, params Vector3[] places) =>
        giant.AddChild("Side").Add(new ClearSide { Target = Vector3.Up * 6.5f, Places = places }).Object;

    private static void Follow(SceneObject focus, float progress) =>
        focus.LocalPosition = Vector3.Lerp(new(0, 6.5f, 0), new(0, 2.8f, -5), Ease.InOutSine.At(Mathx.InverseLerp(0.55f, 1, progress)));

    /// <summary>It waits while the face is shown, and after the cut it is on its way from beyond the giant.</summary>
    private static Spot ComeIn(Spot start, SceneObject giant, float seconds)
    {
        if (seconds < WideAt)
            return start;

        var left = 1 - Ease.OutSine.At(Mathx.InverseLerp(WideAt, Length, seconds));
        var goal = new Spot(giant.Position, giant.Rotation).Carry(Hover.Position, Hover.Rotation.EulerAngles);
        return goal.Carry(new Vector3(4, 9, -13) * left, new Vector3(18, 25, -12) * left);
    }

    private static void AddDance(SceneObject scene, Timeline timeline)
    {
        var focus = Vector3.Up * (HostageRoof.Height + 1.4f);
        var camera = scene.AddStage(ELookAtTargetType.Hostage)
            .AddShot(ELookAtTargetType.Hostage, CutScenes.Shot(50, focus, CameraBlend.Cut, CameraBlend.Cut));
        timeline.Show(camera.Object, Length)
            .Crane(camera, (Length, focus + new Vector3(3, 1.1f, -7)), (timeline.Length, focus + new Vector3(5, 1.8f, -6)))
            .Signal(Length + 0.1f, BossMovingFall);
    }
}
