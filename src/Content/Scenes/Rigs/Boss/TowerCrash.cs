/*
 * Builds the cut-scene of the helicopter's loss. Fly asks Reel for the pose before the cut and
 * Plunge after it, and writes it to the set's stand. The wreck copies the stand's pose, and both
 * cameras look at the wreck, so they follow the flight without knowing its path.
 */
using Vantors.Content.Effects;
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing.Effects;
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Presentation.Timelines;
using static Vantors.Game.Modes.Boss.Cameras.BossCameraLookAt;

namespace Vantors.Content.Scenes.Rigs.Boss;

/// <summary>
/// The helicopter is knocked into a spin before the gloating giant, and after a cut it reels into a building and bursts. In an arena
/// without one, it comes down where it was hit.
/// </summary>
internal static class TowerCrash
{
    private const float CutAt = 1.1f;
    private const float CrashAt = 2.3f;
    private const float Length = CrashAt + 1.5f;
    /// <summary>
    /// Per second. Tumble and Plunge share it, so the spin keeps its pace across the cut.
    /// </summary>
    private const float SpinDegrees = 260;

    /// <summary>In the space of the crash point, whose +z points out of the wall.</summary>
    private static readonly Vector3 Approach = new(-7, 3.5f, 9);
    private static readonly Vector3 Impact = new(0, -1, 2);

    public static void AddTo(SceneCameras set)
    {
        var scene = set.Object.AddChild("DestroyTimeline");
        var crash = scene.AddWreck(set, CrashAt);
        crash.AddChild("Hit", CutScenes.Engine).Add(new ParticleSystem(ExplosionEffects.EngineHit));
        // Hidden until 0.1 seconds before the cut, so that it has its place when Plunge first
        // reads it.
        var site = scene.AddStage(ELookAtTargetType.HelicopterDestroyBuilding).Hidden();
        var behind = scene.AddChild("Behind").Add(Following(crash, 60));
        var beside = site.AddChild("Camera").Add(Following(crash, 48));

        set.DestroyTimeline = scene.AddCutScene(new Timeline(Length)
            .At(CutAt - 0.1f, () => site.SetActive(true))
            .Fly(set, (start, seconds) =>
            {
                // Only at the first step is the start pose fresh. The site gets a fallback here,
                // at height 2 under the helicopter, which must be set before the site is switched
                // on.
                if (seconds == 0)
                {
                    behind.Object.Position = start.Levelled().Carry(new(4, 2, -10)).Position;
                    site.SetPose(start.Position with { Y = 2 }, start.Levelled().Rotation);
                }

                // Holding the time at CrashAt stops the spin and the sway on impact; the timeline
                // runs on for 1.5 seconds.
                return seconds < CutAt ? Reel(start, seconds) : Plunge(site, MathF.Min(seconds, CrashAt));
            })
            .During(0, Length, _ => crash.SetPose(set.Stand.Position, set.Stand.Rotation))
            .Quake(0, seconds: 0.7f, strength: 0.3f)
            .CutTo(beside, CutAt)
            .Crane(beside, (CutAt, new(5, 2, 19)), (Length, new(7, 1, 15)))
            .Quake(CrashAt, seconds: 1, strength: 0.4f)
            .Signal(Length, SignalHandler.Type.BossEndGameHelicopterDestroy));
    }

    private static VirtualCamera Following(SceneObject crash, float fieldOfView) => new()
    {
        Priority = CameraPriority.Loss,
        FieldOfView = fieldOfView,
        LookAt = crash,
        Composer = new Composer { TargetOffset = Vector3.Up * 0.6f, SoftZone = new(0.4f), Damping = 0.3f },
        BlendIn = CameraBlend.Cut,
    };

    /// <summary>
    /// Levels the helicopter out while the tumble is laid over it. It hops first and then sinks:
    /// halfway it is 0.8 - 0.375 = 0.425 up, at the cut 1.5 down.
    /// </summary>
    private static Spot Reel(Spot start, float seconds)
    {
        var (share, level) = (seconds / CutAt, start.Levelled());
        var away = new Vector3(-3 * share, 0.8f * Mathx.Sin(180 * share) - 1.5f * share * share, -1.5f * Ease.OutCubic.At(share));
        return start.BlendTo(level, share).Carry(away, Tumble(seconds));
    }

    private static Spot Plunge(SceneObject site, float seconds)
    {
        var share = Mathx.InverseLerp(CutAt, CrashAt, seconds);
        var place = Vector3.Lerp(Approach, Impact, share) + Vector3.Up * Mathx.Sin(180 * share);
        // The yaw is counted back from the impact, so that it always hits at 180 degrees: at 1.7
        // seconds it is 180 - 260 * 0.6 = 24.
        return new Spot(site.Position, site.Rotation).Carry(place, Tumble(seconds) with { Y = 180 + SpinDegrees * (seconds - CrashAt) });
    }

    private static Vector3 Tumble(float seconds) =>
        new(14 * Mathx.Sin(seconds * 330), SpinDegrees * seconds * MathF.Min(seconds, 1), -26 * Mathx.SmoothStep(seconds * 4));
}
