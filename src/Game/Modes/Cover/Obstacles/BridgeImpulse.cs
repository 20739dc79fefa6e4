using Vantors.Game.ChunkElements.Killing;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Makes a moving part of a bridge throw everybody the same way.</summary>
public sealed class BridgeImpulse : Behaviour
{
    public required KillingKinematic Target { get; init; }

    public float Impulse { get; set; }

    /// <summary>In this object's space.</summary>
    public Vector3 Direction { get; set; }

    protected override void OnStart() => Target.SetCustomImpulse(Impulse, Object.TransformDirection(Direction));
}
