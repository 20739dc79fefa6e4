namespace Vantors.Engine.Drawing.Effects;

/// <summary>How a particle is shown.</summary>
public enum ParticleLook
{
    /// <summary>A sprite that faces the camera.</summary>
    Billboard,

    /// <summary>A sprite drawn out behind it along its flight, or along its direction if it stands still.</summary>
    Stretched,

    /// <summary>A sprite that turns over and over, such as a scrap of paper.</summary>
    Tumbling,

    /// <summary>A sprite that lies level, such as a ripple.</summary>
    Level,

    /// <summary>A tumbling mesh, which shrinks where a sprite would fade.</summary>
    Mesh,

    /// <summary>A point light whose reach is its size.</summary>
    Lamp,
}

/// <summary>How much of its object's pose a particle takes on.</summary>
public enum ParticleSpace
{
    /// <summary>It leaves along the object's axes and stays behind in the world.</summary>
    Loose,

    /// <summary>It leaves along the world's axes, however the object is turned.</summary>
    Upright,

    /// <summary>It moves and turns with the object all its life.</summary>
    Attached,
}

/// <summary>The values from which each particle draws its own; a single number will do.</summary>
public readonly record struct Interval(float Min, float Max)
{
    public static implicit operator Interval(float only) => new(only, only);

    public static implicit operator Interval((float Min, float Max) ends) => new(ends.Min, ends.Max);
}

/// <summary>One layer of an effect: when its particles are born, how they fly and look. Lengths follow the object's scale.</summary>
public sealed record Emitter
{
    /// <summary>How many particles are born at once at the start.</summary>
    public int Burst { get; init; }

    /// <summary>How many more are born in each second of the <see cref="Duration"/>.</summary>
    public float Rate { get; init; }

    public float Duration { get; init; } = float.PositiveInfinity;

    /// <summary>Seconds from the start of the effect to the start of this layer.</summary>
    public float Delay { get; init; }

    public Interval Life { get; init; } = 1;

    public ParticleSpace Space { get; init; }

    public Vector3 Offset { get; init; }

    /// <summary>Half the size of the box around the offset in which particles are born.</summary>
    public Vector3 Area { get; init; }

    public Vector3 Direction { get; init; } = Vector3.Forward;

    /// <summary>By how many degrees a particle strays from the direction: up to 180 for a ball, just 90 for a ring.</summary>
    public Interval Stray { get; init; }

    public Interval Speed { get; init; }

    /// <summary>How fast the air brakes: without gravity a particle comes as far as its speed divided by this.</summary>
    public float Drag { get; init; }

    /// <summary>The pull downwards; below zero it lifts.</summary>
    public float Gravity { get; init; }

    public ParticleLook Look { get; init; }

    public SpriteShape Shape { get; init; }

    /// <summary>The meshes of <see cref="ParticleLook.Mesh"/>, about one unit large; each particle picks one.</summary>
    public Mesh[] Meshes { get; init; } = [];

    /// <summary>Half the width of a sprite, or the scale of a mesh.</summary>
    public Interval Size { get; init; } = 0.1f;

    /// <summary>The factor on the size over the life, from 0 to 1.</summary>
    public AnimationCurve? Growth { get; init; }

    /// <summary>A sprite's length as a multiple of its width.</summary>
    public float Length { get; init; } = 1;

    /// <summary>A stretched sprite also covers the way of this many seconds.</summary>
    public float Smear { get; init; }

    /// <summary>Degrees a second, either way round.</summary>
    public Interval Spin { get; init; }

    /// <summary>Each particle picks one.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    /// <summary>The colour into which it turns over its life.</summary>
    public Color? EndColor { get; init; }

    /// <summary>The share of its life after which it begins to fade.</summary>
    public float FadeFrom { get; init; } = 0.5f;

    /// <summary>How far a billboard slides toward the camera, out of walls and in front of other layers.</summary>
    public float Pull { get; init; }

    /// <summary>The strength of a lamp.</summary>
    public float Intensity { get; init; } = 1;
}
