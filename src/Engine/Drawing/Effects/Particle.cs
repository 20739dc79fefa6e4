/*
 * Rebuilds one particle from scratch for each picture instead of simulating it: ParticleSystem
 * makes it from a seed, an age and a birthplace, and calls Draw once. Draw works out life, flight,
 * size, colour and spin, then hands the result to the draw list according to the look. All chance
 * comes from one running counter, so the order and number of draws must not depend on the age, or
 * particles would jump between pictures.
 */
namespace Vantors.Engine.Drawing.Effects;

/// <summary>Works out one particle from its seed and its age, and draws it. Nothing is kept between two pictures.</summary>
internal ref struct Particle(Emitter emitter, uint seed, float age, Placement origin)
{
    private uint _chance = seed;

    public void Draw(DrawList list, Color? startColor)
    {
        // ParticleSystem keeps a group until its longest possible life is over, so particles that
        // drew a shorter one end here.
        var progress = age / Pick(emitter.Life);
        if (progress >= 1)
            return;

        var (position, velocity, direction) = Fly();
        var size = Pick(emitter.Size) * (emitter.Growth?.Evaluate(progress) ?? 1) * origin.Scale;
        var presence = 1 - Mathx.InverseLerp(emitter.FadeFrom, 1, progress);
        var color = ColorAt(progress, startColor);
        color = color.WithAlpha(color.A * presence);
        var halfSize = new Vector2(emitter.Length, 1) * size;
        var turn = Pick(emitter.Spin) * (Next() < 0.5f ? -age : age);

        switch (emitter.Look)
        {
            case ParticleLook.Billboard:
                list.Sprites.AddBillboard(emitter.Shape, position, halfSize, color, Next(), emitter.Pull * origin.Scale, turn);
                break;
            case ParticleLook.Stretched:
                var heading = velocity == Vector3.Zero ? direction : velocity.Normalized;
                // Trails back over the sprite's full length plus the flight of the last Smear
                // seconds, capped by the age so that no flight from before the birth counts: speed
                // 5, Smear 0.1 and age 0.04 add 0.2.
                var tail = position - heading * 2 * halfSize.X - velocity * MathF.Min(emitter.Smear, age);
                list.Sprites.AddStretched(emitter.Shape, tail, position, size, color, Next());
                break;
            case ParticleLook.Tumbling:
                list.Sprites.AddOriented(emitter.Shape, position, Tumble(turn), halfSize, color, Next());
                break;
            case ParticleLook.Level:
                list.Sprites.AddOriented(emitter.Shape, position, Quaternion.Euler(90, turn, 0), halfSize, color, Next());
                break;
            case ParticleLook.Mesh:
                // No colour is passed on for a mesh, so its fading goes into the scale.
                var place = Matrix4x4.CreateScale(size * presence) * Matrix4x4.CreateFromQuaternion(Tumble(turn));
                list.AddMesh(Pick(emitter.Meshes), Material.Plain, place with { Translation = position }, hasShadows: false);
                break;
            case ParticleLook.Lamp:
                list.AddLamp(position + (list.View.Eye - position).Normalized * emitter.Pull, size, color, emitter.Intensity * presence);
                break;
        }
    }

    /// <summary>The flight under drag and gravity in closed form, which is the same at every frame rate.</summary>
    private (Vector3 Position, Vector3 Velocity, Vector3 Direction) Fly()
    {
        var axes = emitter.Space == ParticleSpace.Upright ? Quaternion.Identity : origin.Rotation;
        var start = axes * (emitter.Offset + emitter.Area * (new Vector3(Next(), Next(), Next()) * 2 - Vector3.One));
        var direction = axes * StrayDirection();
        var launch = direction * Pick(emitter.Speed);
        var pull = Vector3.Down * emitter.Gravity;

        var kept = MathF.Exp(-emitter.Drag * age);
        // The integral of the kept speed; the next line integrates once more. Without drag both
        // would divide by zero. Drag 2 at age 1 keeps 0.135, coasts 0.432 and falls 0.284.
        var coasted = emitter.Drag > 0 ? (1 - kept) / emitter.Drag : age;
        var fallen = emitter.Drag > 0 ? (age - coasted) / emitter.Drag : age * age / 2;
        var way = start + launch * coasted + pull * fallen;
        return (origin.Position + way * origin.Scale, (launch * kept + pull * coasted) * origin.Scale, direction);
    }

    private Vector3 StrayDirection()
    {
        var ahead = emitter.Direction.Normalized;
        // Spread evenly over the cosine, not the angle, or a ball would be crowded at its poles.
        // Stray 0 to 180 gives 1 to -1.
        var along = float.Lerp(Mathx.Cos(emitter.Stray.Min), Mathx.Cos(emitter.Stray.Max), Next());
        var aside = Quaternion.AngleAxis(360 * Next(), ahead) * ahead.Perpendicular();
        return ahead * along + aside * MathF.Sqrt(MathF.Max(0, 1 - along * along));
    }

    private Color ColorAt(float progress, Color? startColor)
    {
        // Needed under a start colour too, for its alpha: 0.8 given and 0.5 own make 0.4.
        var own = Pick(emitter.Colors);
        if (startColor is { } given && emitter.Shape != SpriteShape.Fire)
            return given.WithAlpha(given.A * own.A);

        return emitter.EndColor is { } end ? Color.Lerp(own, end, progress) : own;
    }

    private Quaternion Tumble(float degrees) => Quaternion.Euler(360 * Next() + degrees, 360 * Next() + 0.7f * degrees, 360 * Next());

    private float Pick(Interval interval) => float.Lerp(interval.Min, interval.Max, Next());

    private T Pick<T>(T[] choices) => choices[(int)(Next() * choices.Length)];

    /// <summary>The particle's next number within 0..1: a counter, with its bits stirred.</summary>
    private float Next()
    {
        var bits = _chance += 0x9E3779B9;
        bits = (bits ^ bits >> 16) * 0x85EBCA6B;
        bits = (bits ^ bits >> 13) * 0xC2B2AE35;
        // A float holds 24 bits exactly, so the result stays below 1 and Pick can't index past its
        // last choice.
        return ((bits ^ bits >> 16) >> 8) / (float)(1 << 24);
    }
}
