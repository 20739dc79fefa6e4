using Vantors.Engine.Cameras;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>
/// Carries the camera and the helicopter behind their pivot. The pivot starts, stops and turns back from one frame to the next; what
/// hangs here swings through such moments, and is at its place again a second later.
/// </summary>
public sealed class FlightMomentum : Behaviour
{
    /// <summary>How fast it swings back, in radians a second. Higher is stiffer.</summary>
    private const float Pull = 5;

    /// <summary>A pivot that goes farther than this within a frame has been put somewhere else.</summary>
    private const float LongestStep = 45;

    // Each holds a place in metres and a heading in degrees.
    private Vector4? _pivot;
    private Vector4? _speed;
    private Vector4 _lead;

    protected override int Order => CameraDirector.LateOrder - 2;

    protected override void OnLateUpdate()
    {
        var pivot = Object.Parent!;
        var place = new Vector4(pivot.Position, pivot.EulerAngles.Y);
        var step = place - (_pivot ?? place);
        step.W = Mathx.DeltaAngle(0, step.W);
        _pivot = place;
        if (step.Length() > LongestStep)
        {
            _speed = null;
            _lead = Vector4.Zero;
        }
        else if (Time.Delta > 0)
        {
            Swing(step / Time.Delta);
        }

        Object.SetPose(pivot.Position + _lead.AsVector3(), Quaternion.Yaw(_lead.W) * pivot.Rotation);
    }

    private void Swing(Vector4 pivotSpeed)
    {
        var speed = _speed ?? pivotSpeed;
        speed += (2 * Pull * (pivotSpeed - speed) - Pull * Pull * _lead) * Time.Delta;
        _lead += (speed - pivotSpeed) * Time.Delta;
        _speed = speed;
    }
}
