using Vantors.Engine.Collision;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>The replay of an enemy's shot that will reach the player: the camera goes to meet the bullet, and comes back with it.</summary>
public sealed class KillCameraAnimator : Replay
{
    public const string TemplateKey = "Prefabs/KillCameraAnimator.prefab";

    private const float TimeAfterArrival = 0.05f;

    private SceneObject _bullet = null!;
    private Vector3 _bulletLeft;
    private float _totalTime;
    private float _currentTime;
    private int _timescaleToken;
    private bool _isShield;

    public static bool IsAnimation => Slot.Running is not null;

    /// <summary>Where the camera is by the replay's progress, from 0 at its usual place to 1 at the bullet.</summary>
    public required AnimationCurve ForwardCurve { get; init; }

    public required AnimationCurve LeftCurve { get; init; }

    /// <summary>Where the camera looks, from 0 at the bullet to 1 in its usual direction.</summary>
    public required AnimationCurve LookAtCurve { get; init; }

    public required AnimationCurve LookAtCurveShield { get; init; }

    public required AnimationCurve TimescaleCurve { get; init; }

    public required AnimationCurve TimescaleCurveShield { get; init; }

    /// <summary>A replay is loading or running.</summary>
    internal static bool IsBusy => Slot.IsLoading || IsAnimation;

    private static ReplaySlot<KillCameraAnimator> Slot => Run.State<ReplaySlot<KillCameraAnimator>>();

    /// <param name="isShield">This bullet has just raised the player's shield.</param>
    public static async Task TryStart(SceneObject bullet, Vector3 bulletDirection, float distance, float bulletTime, bool isShield)
    {
        var line = new Ray(bullet.Position, bulletDirection);
        if (IsBusy || Physics.Raycast(line, out _, distance, LayerMaskCustom.HardAll, Triggers.Ignore))
            return;

        KillEnemyCameraAnimator.Cancel();
        if (await Slot.Load(TemplateKey) is { } replay)
            replay.Begin(bullet, bulletDirection, bulletTime, isShield);
    }

    public static void Stop()
    {
        Slot.CancelLoad();
        Slot.Running?.EndAnimation();
    }

    protected override void OnLateUpdate()
    {
        if (Slot.Running != this)
            return;

        _currentTime += Time.Delta;
        if (_currentTime >= _totalTime || _bullet is not { Exists: true, ActiveInScene: true })
        {
            EndAnimation();
            return;
        }

        var pivot = Data.SceneLinks.MainCameraTransform.Parent!;
        var progress = _currentTime / _totalTime;
        var aside = _isShield ? Vector3.Zero : _bulletLeft * LeftCurve.Evaluate(progress);
        var position = Vector3.Lerp(pivot.Position, _bullet.Position, ForwardCurve.Evaluate(progress)) + aside;
        var turn = Mathx.Clamp01((_isShield ? LookAtCurveShield : LookAtCurve).Evaluate(progress));
        Object.SetPose(position, Quaternion.Look(Vector3.Lerp(_bullet.Position - position, pivot.Forward, turn)));
        var timeScale = (_isShield ? TimescaleCurveShield : TimescaleCurve).Evaluate(progress);
        LevelServices.TimeController.TryUpdateRequest(_timescaleToken, timeScale);
    }

    private void Begin(SceneObject bullet, Vector3 direction, float flightTime, bool isShield)
    {
        (_bullet, _bulletLeft) = (bullet, Vector3.Cross(direction, Vector3.Up).Normalized);
        (_totalTime, _isShield) = (flightTime + TimeAfterArrival, isShield);
        _timescaleToken = LevelServices.TimeController.AddRequest(TimescaleCurve.Evaluate(0), TimeController.Priority.KillCamera);
        GameHintCollector.DestroyHintsByType(GameHint.HintType.HeadShot);
    }

    private void EndAnimation()
    {
        Object.Destroy();
        LevelServices.TimeController.RemoveRequest(_timescaleToken);
    }
}
