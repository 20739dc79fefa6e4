namespace Vantors.Engine.Drawing;

/// <summary>What a sprite shows. Each is a formula in the sprite shader, which knows them by number.</summary>
public enum SpriteShape
{
    /// <summary>Soft added light.</summary>
    Glow,

    /// <summary>A star with a white heart; the seed turns it.</summary>
    Flash,

    /// <summary>A shaded ball of smoke or dust; the seed varies its edge.</summary>
    Puff,

    /// <summary>A puff whose heat is the red of its colour: 1.2 is white-hot, 0.6 orange, 0 smoke.</summary>
    Fire,

    /// <summary>A tracer or spark with its head at the right.</summary>
    Streak,

    Ring,

    /// <summary>A soft spot: contact shadows, snow.</summary>
    Blob,

    /// <summary>Spinning blades; the seed is their turn.</summary>
    Rotor,

    /// <summary>A splinter of glass.</summary>
    Shard,

    /// <summary>The whole quad: confetti.</summary>
    Solid,

    /// <summary>A round spot with a crisp edge.</summary>
    Disc,

    /// <summary>A band with soft sides for trails and lines; the seed, 0..1, makes its core white-hot.</summary>
    Ribbon,

    /// <summary>An outlined bar; the seed is how far it is filled.</summary>
    Bar,
}

/// <summary>A see-through quad with the corners <c>Center ± Right ± Up</c>, seen from both sides.</summary>
public readonly record struct Sprite(SpriteShape Shape, Vector3 Center, Vector3 Right, Vector3 Up, Color Color, float Seed = 0)
{
    /// <summary>Added to <see cref="Up"/> at the right edge and taken from it at the left, so that a band can bend and narrow.</summary>
    public Vector3 Flare { get; init; }

    /// <summary>The colour at the right edge, where it differs.</summary>
    public Color? EndColor { get; init; }

    /// <summary>Sorts it as if it were this much nearer.</summary>
    public float SortBias { get; init; }
}
