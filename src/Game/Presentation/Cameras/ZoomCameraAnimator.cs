/*
 * Eases a blend value towards the last zoom asked for and passes it to the main camera's animator.
 * Create must come before SetZoom, which does nothing without a living instance. That instance
 * sits in the run's state, and Create keeps it while it exists.
 */
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>Moves the main camera between its normal and its zoomed view, in real time.</summary>
public sealed class ZoomCameraAnimator : Behaviour
{
    /// <summary>Twice the speed, by the way that is left.</summary>
    private static readonly AnimationCurve ZoomCurve = AnimationCurve.EaseInOut((0, 1), (0.5f, 2), (1, 1));

    private float _currentCameraZoom;
    private float _targetCameraZoom;

    private static ZoomCameraAnimator? Instance => Run.State<Slot>().Instance is { Exists: true } instance ? instance : null;

    public static void Create() => Run.State<Slot>().Instance = Instance ?? new SceneObject("ZoomCameraObject").Add<ZoomCameraAnimator>();

    public static void SetZoom(float zoom) => Instance?._targetCameraZoom = zoom;

    protected override void OnUpdate()
    {
        if (_currentCameraZoom == _targetCameraZoom)
            return;

        // The speed never falls to zero near the target: it is 0.5 a second with 0 or 1 left, and
        // 1 with 0.5 left.
        var step = ZoomCurve.Evaluate(MathF.Abs(_targetCameraZoom - _currentCameraZoom)) * 0.5f * Time.UnscaledDelta;
        _currentCameraZoom = Mathx.MoveTowards(_currentCameraZoom, _targetCameraZoom, step);
        Data.SceneLinks.MainCameraAnimator?.SetFloat(RigParameters.Blend, _currentCameraZoom);
    }

    private sealed class Slot
    {
        public ZoomCameraAnimator? Instance { get; set; }
    }
}
