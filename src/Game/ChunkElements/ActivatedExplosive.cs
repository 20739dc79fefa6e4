using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;

namespace Vantors.Game.ChunkElements;

/// <summary>Keeps an explosive out of sight and out of reach until its chunk comes into play.</summary>
public sealed class ActivatedExplosive : Behaviour, IActivatedElement
{
    public required Collider Collider { get; init; }

    public required RigidBody Rigidbody { get; init; }

    public required Renderer Renderer { get; init; }

    /// <summary>Whether it stays where it was put also in play.</summary>
    public bool IsKinematic { get; init; }

    public void Init()
    {
        Collider.Enabled = false;
        Rigidbody.IsKinematic = true;
        Renderer.Enabled = false;
    }

    public void Enable()
    {
        Collider.Enabled = true;
        Rigidbody.IsKinematic = IsKinematic;
        Renderer.Enabled = true;
        Swell.GrowIn(Object);
    }
}
