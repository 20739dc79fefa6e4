namespace Vantors.Engine.Drawing.Effects;

/// <summary>Where an effect's object stood.</summary>
internal readonly record struct Placement(Vector3 Position, Quaternion Rotation, float Scale)
{
    public static Placement Of(SceneObject placed) => new(placed.Position, placed.Rotation, MathF.Abs(placed.WorldScale.X));
}

/// <summary>Particles that were born together. All else about them follows from the seed and their age.</summary>
internal record struct Emission(Emitter Emitter, int Count, uint Seed, float Age)
{
    /// <summary>Unset until the frame ends, so that whoever starts an effect can still move it into place.</summary>
    public Placement? Origin { get; set; }

    /// <summary>The way that the object came in that frame; the particles are strewn along it.</summary>
    public Vector3 Way { get; init; }
}
