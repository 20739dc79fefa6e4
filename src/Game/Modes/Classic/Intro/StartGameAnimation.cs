using Vantors.Engine.Tweens;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic.Intro;

/// <summary>A classic level's intro: skips to the checkpoint, wakes the chunk to be played, and swoops the camera to it.</summary>
public abstract class StartGameAnimation(IReadOnlyList<PatternController> patterns, SceneObject cameraParent)
{
    private const float SwoopDelay = 0.5f;
    private const float SwoopTime = 1.5f;

    /// <summary>Gathers speed for a quarter of its time and loses it in the last, which keeps the peak low.</summary>
    private static readonly AnimationCurve Surge =
        new(new Keyframe(0, 0), new(0.25f, 1 / 6f, 4 / 3f, 4 / 3f), new(0.75f, 5 / 6f, 4 / 3f, 4 / 3f), new(1, 1));

    protected SceneObject CameraParent { get; } = cameraParent;

    protected PatternController StartChunk => patterns[^Var.StartFromChunk];

    public void Play(Action onEnded)
    {
        EventBus.Dispatch(new StartGameAnimationTriggeredEvent());
        Data.SceneLinks.Player.StartGame();
        for (var passed = 1; passed < Var.StartFromChunk; passed++)
            patterns[^passed].Finish();

        Tween.KillAll(CameraParent);
        Data.SceneLinks.TriggerRig(RigParameters.Start);
        Approach(onEnded);
    }

    protected abstract float GetRotationAngle();

    protected abstract Vector3 GetCameraPosition();

    protected virtual void Approach(Action onEnded)
    {
        var speed = GlobalSettings.InitialAnimationSpeed;
        ActivateStartChunk(isFirstChunk: true);
        SetRigSpeed(speed);
        Tween.Sequence()
            .Append(Turn(GetRotationAngle(), (SwoopDelay + SwoopTime) / speed))
            .Insert(SwoopDelay / speed, Tween.MoveLocal(CameraParent, GetCameraPosition(), SwoopTime / speed).SetEase(Ease.InOutSine))
            .BindTo(CameraParent)
            .OnComplete(() =>
            {
                SetRigSpeed(1);
                onEnded();
            });
    }

    /// <summary>The characters of the other chunks have stood frozen since they were made.</summary>
    protected void ActivateStartChunk(bool isFirstChunk)
    {
        StartChunk.ActivatePhysics(isFirstChunk);
        StartChunk.ActivateRagdolls();
    }

    private static void SetRigSpeed(float speed)
    {
        Data.SceneLinks.MainCameraAnimator?.Speed = speed;
        Data.SceneLinks.HelicopterAnimator?.Speed = speed;
    }

    /// <summary>Takes over from the circling and hands back to it at the same speed; only what is more than that swells and ebbs.</summary>
    private Tween Turn(float degrees, float seconds)
    {
        var start = CameraParent.Rotation;
        var steady = Mathx.InverseLerp(0, MathF.Abs(degrees), LevelServices.CameraTransformManager.MoveSpeed * seconds);
        return Tween.Value(0, 1, seconds, TurnTo).SetEase(Ease.Linear);

        void TurnTo(float time) => CameraParent.Rotation = Quaternion.Yaw(degrees * Mathx.Lerp(Surge.Evaluate(time), time, steady)) * start;
    }
}
