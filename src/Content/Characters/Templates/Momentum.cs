/*
 * Measures an object's velocity from its movement between frames, and gives the last accepted
 * value to the ragdoll when it falls.
 */
using Vantors.Content.Characters.Moves;
using Vantors.Engine.Collision;

namespace Vantors.Content.Characters.Templates;

/// <summary>Lets a runner fall with the speed that he had.</summary>
internal sealed class Momentum(Ragdoll ragdoll) : Behaviour
{
    private Vector3 _lastPlace;
    private Vector3 _velocity;

    protected override void OnCreate() => ragdoll.Fell += () => ragdoll.SetVelocity(_velocity);

    protected override void OnLateUpdate()
    {
        // Avoids dividing by zero while time stands still.
        if (Time.Delta == 0)
            return;

        var velocity = (Object.Position - _lastPlace) / Time.Delta;
        _lastPlace = Object.Position;
        // Jumps too fast for a run, such as a teleport, are ignored.
        if (velocity.Length() < Pace.FastestRun)
            _velocity = velocity;
    }
}
