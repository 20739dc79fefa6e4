using Vantors.Engine.Collision;

namespace Vantors.Game.Modes.Cover.Runners;

/// <summary>Pitches a runner's body, a child of the runner, with the slope of the floor.</summary>
public sealed class RunnerSnapToFloor : Behaviour
{
    private const float ProbeLength = 5;

    /// <summary>The share of the way to the floor's slope that it goes in a second.</summary>
    public required float Smoothing { get; init; }

    /// <summary>Where it feels for the floor, as offsets along the world's axes.</summary>
    public required Vector3[] SnapPoints { get; init; }

    protected override void OnPhysicsStep()
    {
        var (runner, slope) = (Object.Parent!, Vector3.Zero);
        foreach (var point in SnapPoints)
        {
            var probe = new Ray(Object.Position + Vector3.Up + point, Vector3.Down);
            var isFloor = Physics.Raycast(probe, out var floor, ProbeLength, LayerMaskCustom.CoverModeFloor, Triggers.Ignore);
            slope += isFloor ? floor.Normal : runner.Forward.Flat;
        }

        var pitch = Quaternion.Euler(runner.Up.SignedAngleTo(slope, runner.Right), 0, 0);
        Object.LocalRotation = Quaternion.Slerp(Object.LocalRotation, pitch, Mathx.Clamp01(Time.FixedStep * Smoothing));
    }
}
