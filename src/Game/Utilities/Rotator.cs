namespace Vantors.Game.Utilities;

/// <summary>Turns its object steadily about its own forward axis, in the negative sense.</summary>
public sealed class Rotator : Behaviour
{
    /// <summary>Degrees per second of game time.</summary>
    public float Speed { get; init; } = 2;

    protected override void OnPhysicsStep() => Object.Rotate(Vector3.Back * (Speed * Time.FixedStep));
}
