namespace Vantors.Engine.Drawing;

/// <summary>Shows a mesh while it is enabled.</summary>
public abstract class Renderer : Behaviour, IDrawable
{
    public Mesh? Mesh { get; set; }

    public Material Material { get; set; } = Material.Plain;

    public MaterialProps? Props { get; set; }

    /// <summary>Whether it takes part in the sun's shadow, casting and receiving. A backdrop is much cheaper without.</summary>
    public bool HasShadows { get; set; } = true;

    /// <summary>A box in the world around all that it shows.</summary>
    public abstract Bounds Bounds { get; }

    public abstract void Draw(DrawList list);
}
