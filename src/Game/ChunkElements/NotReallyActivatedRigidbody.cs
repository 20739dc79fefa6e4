using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements;

/// <summary>A prop that shows when its chunk comes into play, but stays frozen until something else frees it.</summary>
public sealed class NotReallyActivatedRigidbody : ActivatedRigidbody
{
    protected override void Wake(RigidBody body) => Renderer?.Enabled = true;
}
