namespace Vantors.Engine.Navigation;

/// <summary>A box that counts as floor though no collider is there yet, as where a raised bridge will come to lie.</summary>
public sealed class NavFloor : Behaviour
{
    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; } = Vector3.One;
}
