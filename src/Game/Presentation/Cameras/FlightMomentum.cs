using Vantors.Engine.Cameras;
using Vantors.Game.Services;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>
/// Carries the camera and the helicopter behind their pivot. The pivot starts, stops and turns back from one frame to the next; what
/// hangs here swings through such moments, and is at its place again a second later.
/// </summary>
public sealed class FlightMomentum : Behaviour
{
    /// <summary>How fast it swings back, in radians a second. Higher is stiffer.</summary>
    private const float Pull = 10;

    // Each holds a place in metres and a heading in degrees.
    private Vector4? _pivot;
    private Vector4? _speed;
    private Vector4 _acceleration;
    private Vector4 _lead;
    private float _timeScale = 1;
    private bool _isCut;

    protected override int Order => CameraDirector.LateOrder - 2;

    /// <summary>Is called by whoever puts the pivot somewhere else, however near: the picture cuts there, and doesn't swing.</summary>
    public static void Cut(SceneObject pivot) => pivot.GetInChildren<FlightMomentum>()?._isCut = true;

    protected override void OnLateUpdate()
    {
        var pivot = Object.Parent!;
        var place = new Vector4(pivot.Position, pivot.EulerAngles.Y);
        var step = place - (_pivot ?? place);
        step.W = Mathx.DeltaAngle(0, step.W);
        _pivot = place;
        if (_isCut)
        {
            _isCut = false;
            _speed = null;
            _acceleration = Vector4.Zero;
            _lead = Vector4.Zero;
        }
        else if (Time.Delta > 0)
        {
            KeepPaceWhenTimeResumes();
            Swing(step / Time.Delta);
        }

        Object.SetPose(pivot.Position + _lead.AsVector3(), Quaternion.Yaw(_lead.W) * pivot.Rotation);
    }

    /// <summary>
    /// The way to the next chunk begins in slow motion, and would go on with a jolt. In a fight the gunner must stay where shots are aimed.
    /// </summary>
    private void KeepPaceWhenTimeResumes()
    {
        var timeScale = Time.Delta / Time.UnscaledDelta;
        if (timeScale > _timeScale && GameServices.IsBetweenChunks)
            _speed *= _timeScale / timeScale;
        _timeScale = timeScale;
    }

    /// <summary>
    /// Follows the pivot without any jump in acceleration, and without lagging behind while it keeps its speed. Each step is solved for its
    /// own end, which holds at any frame rate.
    /// </summary>
    private void Swing(Vector4 pivotSpeed)
    {
        var drift = (_speed ?? pivotSpeed) - pivotSpeed;
        var step = Pull * Time.Delta;
        var pull = 3 * drift + Pull * (_lead + drift * Time.Delta);
        _acceleration = (_acceleration - step * Pull * pull) / MathF.Pow(1 + step, 3);
        drift += _acceleration * Time.Delta;
        _lead += drift * Time.Delta;
        _speed = pivotSpeed + drift;
    }
}
