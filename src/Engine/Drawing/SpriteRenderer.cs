namespace Vantors.Engine.Drawing;

/// <summary>Shows one sprite at its object: a halo, a pane, a rotor disc, a contact shadow, a health bar.</summary>
public sealed class SpriteRenderer : Behaviour, IDrawable
{
    public SpriteShape Shape { get; set; }

    /// <summary>Width and height, before the object's scale.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public Color Color { get; set; } = Color.White;

    /// <summary>Each <see cref="SpriteShape"/> says what it makes of this.</summary>
    public float Seed { get; set; }

    /// <summary>How much the seed grows in a second of game time.</summary>
    public float SeedSpeed { get; set; }

    /// <summary>Without this it lies in its object's xy plane.</summary>
    public bool FacesCamera { get; set; }

    /// <summary>How far a sprite that faces the camera slides toward it.</summary>
    public float Pull { get; set; }

    public void Draw(DrawList list)
    {
        var (halfSize, seed) = (Size * Object.WorldScale.XY / 2, Seed + SeedSpeed * Time.Now);
        if (FacesCamera)
            list.Sprites.AddBillboard(Shape, Object.Position, halfSize, Color, seed, Pull);
        else
            list.Sprites.AddOriented(Shape, Object.Position, Object.Rotation, halfSize, Color, seed);
    }
}
