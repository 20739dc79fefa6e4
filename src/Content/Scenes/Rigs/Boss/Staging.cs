using Vantors.Engine.Cameras;
using Vantors.Engine.Timelines;
using Vantors.Engine.Tweens;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.State;
using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;

namespace Vantors.Content.Scenes.Rigs.Boss;

/// <summary>The steps of the cut-scenes of boss levels, which learn only as they begin where the giant and the helicopter are.</summary>
internal static class Staging
{
    /// <summary>A part of a cut-scene that takes the pose of something of the level.</summary>
    public static SceneObject AddStage(this SceneObject scene, ELookAtTargetType place) =>
        scene.AddChild($"At{place}").Add(new BossTeleportTo { TargetType = place }).Object;

    /// <summary>A stage at the giant's feet whose +z points to the helicopter, as every chunk keeps that side clear.</summary>
    public static SceneObject AddClearStage(this SceneObject scene)
    {
        var stage = scene.AddStage(ELookAtTargetType.Boss);
        stage.Add(new BossRotateTo
        {
            TargetType = ELookAtTargetType.Helicopter,
            RotationType = BossRotateTo.ELookAtRotationType.LookAtTarget,
            OnlyYAxis = true,
        });
        return stage;
    }

    public static VirtualCamera AddShot(this SceneObject stage, ELookAtTargetType target, VirtualCamera camera)
    {
        var stand = stage.AddChild("Camera");
        stand.Add(camera);
        stand.Add(new BossCameraLookAt { TargetType = target });
        return camera;
    }

    /// <summary>Moves a camera on its stage through some places, each at its time.</summary>
    public static Timeline Crane(this Timeline timeline, VirtualCamera camera, params (float Time, Vector3 Place)[] way)
    {
        var (x, y, z) = (Along(place => place.X), Along(place => place.Y), Along(place => place.Z));
        return timeline.During(0, timeline.Length, progress =>
        {
            var time = progress * timeline.Length;
            camera.Object.LocalPosition = new Vector3(x.Evaluate(time), y.Evaluate(time), z.Evaluate(time));
        });

        AnimationCurve Along(Func<Vector3, float> axis) => AnimationCurve.Smooth([.. way.Select(point => (point.Time, axis(point.Place)))]);
    }

    /// <summary>Goes to a camera that keeps the picture when the cut-scene is over.</summary>
    public static Timeline CutTo(this Timeline timeline, VirtualCamera camera, float time)
    {
        camera.Object.Hidden();
        return timeline.At(time, () => camera.Object.SetActive(true));
    }

    public static Timeline Quake(this Timeline timeline, float time, float seconds, float strength) =>
        timeline.At(time, () => Tween.Shake(Data.SceneLinks.MainCameraHolder, seconds, strength, vibrato: 22));

    /// <summary>Flies the helicopter, by where the cut-scene found it and by the seconds since.</summary>
    public static Timeline Fly(this Timeline timeline, SceneCameras set, Func<Spot, float, Spot> poseAt)
    {
        Spot start = default;
        return timeline.During(0, timeline.Length, progress =>
        {
            start = progress == 0 ? new Spot(set.Helicopter.Position, set.Helicopter.Rotation) : start;
            var (position, rotation) = poseAt(start, progress * timeline.Length);
            set.Stand.SetPose(position, rotation);
        });
    }

    /// <summary>The same heading, without the tilt that the helicopter has while it hangs before the camera.</summary>
    public static Spot Levelled(this Spot spot) => spot with { Rotation = Quaternion.Look((spot.Rotation * Vector3.Forward).Flat) };

    public static Spot BlendTo(this Spot from, Spot to, float share) =>
        new(Vector3.Lerp(from.Position, to.Position, share), Quaternion.Slerp(from.Rotation, to.Rotation, share));
}
