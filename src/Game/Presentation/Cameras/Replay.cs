using Vantors.Engine.Cameras;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>A kill camera: a virtual camera that takes the picture by a cut for as long as it exists.</summary>
public abstract class Replay : Behaviour
{
    private float _totalTime;
    private float _currentTime;
    private int _firstFrame;
    private int _timescaleToken;

    /// <summary>A shot of the player's or of an enemy's is replayed.</summary>
    public static bool IsShown => KillCameraAnimator.IsAnimation || KillEnemyCameraAnimator.IsAnimation;

    /// <summary>Of half the picture, one metre deep.</summary>
    protected static float HalfHeight => MathF.Tan(Data.SceneLinks.MainCamera.FieldOfView / 2 * Mathx.DegreesToRadians);

    protected VirtualCamera Lens { get; private set; } = null!;

    /// <summary>From 0 to 1, in game time.</summary>
    protected float Progress => _currentTime / _totalTime;

    /// <summary>From the lens to the middle of the picture's lower edge, one metre deep.</summary>
    protected Vector3 LowerEdge => Object.Forward - Object.Up * HalfHeight;

    protected override int Order => CameraDirector.LateOrder - 1;

    /// <summary>The end of a level is shown at once, with all that a replay hides.</summary>
    public static void StopAll()
    {
        KillCameraAnimator.Stop();
        KillEnemyCameraAnimator.Cancel();
    }

    protected override void OnCreate()
    {
        var view = Data.SceneLinks.MainCameraTransform;
        Object.SetPose(view.Position, view.Rotation);
        Lens = Object.Add(new VirtualCamera { Priority = CameraPriority.Replay, BlendIn = CameraBlend.Cut, BlendOut = CameraBlend.Cut });
    }

    protected void StartClock(float seconds, float timeScale)
    {
        _totalTime = seconds;
        _firstFrame = Time.FrameCount;

        // Else it would set in a frame late and as gently as the last slow motion let go, and the shot would strike before it is seen.
        _timescaleToken = LevelServices.TimeController.AddRequest(timeScale, TimeController.Priority.KillCamera, smoothing: 1);
        LevelServices.TimeController.ForceUpdate();
        GameHintCollector.DestroyHintsByType(GameHint.HintType.HeadShot);
    }

    /// <summary>False once the time is up. Like the bullet, it starts in the frame after the shot, which is already slow.</summary>
    protected bool AdvanceClock()
    {
        if (Time.FrameCount > _firstFrame)
            _currentTime += Time.Delta;
        return _currentTime < _totalTime;
    }

    protected void SetTimeScale(AnimationCurve byProgress) =>
        LevelServices.TimeController.TryUpdateRequest(_timescaleToken, byProgress.Evaluate(Progress));

    protected virtual void EndAnimation()
    {
        Object.Destroy();
        LevelServices.TimeController.RemoveRequest(_timescaleToken);
    }
}
