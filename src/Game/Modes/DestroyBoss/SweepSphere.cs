namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>A hand of a chasing giant, which kills whoever it passes through.</summary>
public sealed class SweepSphere(float radius) : Behaviour
{
    /// <summary>In the world.</summary>
    public float Radius => radius * Object.WorldScale.X;
}
