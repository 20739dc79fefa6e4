using Vantors.Engine.Tweens;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic.Intro;

/// <summary>A classic level's intro: skips to the checkpoint, wakes the chunk to be played, and swoops the camera to it.</summary>
public abstract class StartGameAnimation(IReadOnlyList<PatternController> patterns, SceneObject cameraParent)
{
    private const float SwoopDelay = 0.5f;
    private const float SwoopTime = 1.5f;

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
        Tween.DelayedCall(SwoopDelay / speed, () => Swoop(SwoopTime / speed, onEnded)).BindTo(CameraParent);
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

    private void Swoop(float seconds, Action onEnded) => Tween.Sequence()
        .Append(Tween.RotateBy(CameraParent, Vector3.Up * GetRotationAngle(), seconds).SetEase(Ease.InOutSine))
        .Join(Tween.MoveLocal(CameraParent, GetCameraPosition(), seconds).SetEase(Ease.InOutSine))
        .BindTo(CameraParent)
        .OnComplete(() =>
        {
            SetRigSpeed(1);
            onEnded();
        });
}
