/*
 * Chooses one timeline by the result, hooks its signals up, and only then lets Play switch it on.
 * A win and a time-out are staged in front of the helicopter, a finished path plays the smashing
 * of the building, and the remaining losses use the destroy timeline where it stands. The level
 * controller waits for WinFinished or LooseFinished to go on.
 */
using Vantors.Engine.Timelines;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Presentation.Timelines;
using Vantors.Game.Services;
using Vantors.Game.State;
using static Vantors.Game.Presentation.Timelines.SignalHandler.Type;

namespace Vantors.Game.Modes.Boss.Endings;

/// <summary>Plays the cut-scene that fits the way in which a boss level has ended.</summary>
public sealed class BossModeFinalAnimations : Behaviour
{
    /// <summary>How far ahead of the helicopter a cut-scene about it is put up.</summary>
    private const float Ahead = 5;

    /// <summary>Raised at a skip, and at the cut-scene's end whether it was skipped or not.</summary>
    public event Action? WinFinished;

    public event Action? LooseFinished;

    private static BossSceneCameras Cameras => (BossSceneCameras)Data.SceneLinks.BossMode!.SceneCameras!;

    private static BossPatternController Pattern => BossPatternController.Current;

    public void StartWinAnimation()
    {
        LevelServices.Boss!.TimeManager.StartWinScenario();
        var (scene, skip) = (FacingHelicopter(Cameras.EndTimeline), new TouchToSkip(FinishWinAnimation));
        scene.Once(BossMovingFall, () => Pattern.BossHostageBuilding?.StartDanceAnimations());
        scene.Once(BossEndGame, Cameras.LeaveEndTimeline);
        scene.Once(BossEndGame, skip.Finish);
        Play(scene);
    }

    public void FinishWinAnimation() => WinFinished?.Invoke();

    public void StartLooseAnimation(BossModeCompleteReason reason)
    {
        Data.SceneLinks.WeaponHolder.SetDefaultPosition();
        if (reason == BossModeCompleteReason.BossFinishedPath)
        {
            SmashRoof(Cameras.BossFinishedPathTimeline);
            return;
        }

        // Unknown is treated as a time-out, so the destroy timeline is left for reasons such as
        // Car, Drone or DestroyHelicopter.
        var isTimeOut = reason is BossModeCompleteReason.Unknown or BossModeCompleteReason.LevelTimeOut
            or BossModeCompleteReason.DamageTimeOut;
        var scene = isTimeOut ? FacingHelicopter(Cameras.TimeoutTimeline) : Cameras.DestroyTimeline;
        scene.Once(awaited: null, () => LooseFinished?.Invoke());
        Play(scene);
    }

    private static TimelinePlayer FacingHelicopter(TimelinePlayer scene)
    {
        var helicopter = Cameras.Helicopter;
        // With the helicopter at (0, 10, 0) and its forward at (0, 0, 1), the scene stands at (0,
        // 10, 5) and looks back along (0, 0, -1).
        scene.Object.SetPose(helicopter.Position + helicopter.Forward * Ahead, Quaternion.Look(-helicopter.Forward));
        return scene;
    }

    private static void Play(TimelinePlayer scene)
    {
        // The intro is switched off and the camera spring finished before the new scene comes on,
        // so that they do not compete with it.
        Cameras.StartTimeline.Object.SetActive(false);
        Data.SceneLinks.BossMode!.CameraSpring!.Finish();
        scene.Object.SetActive(true);
        Cameras.ReplaceFakeHelicopter();
    }

    /// <summary>
    /// The building's plough collider is off from its creation. The signal enables it during the
    /// scene, and its activation then makes the hostages fall.
    /// </summary>
    private void SmashRoof(TimelinePlayer scene)
    {
        scene.Once(BossStartCrashBuilding, Pattern.Boss.CrashBuilding);
        scene.Once(EnableBuildingPlowCollider, () => Pattern.BossHostageBuilding?.EnablePlowCollider());
        scene.Once(BossEndGameHostagesReached, () => LooseFinished?.Invoke());
        Play(scene);
    }
}
