namespace Vantors.Engine.Animation;

/// <summary>What a pose can set on an object.</summary>
internal enum Property
{
    Position,
    Offset,
    Rotation,
    Scale,
    Alpha,
}

/// <summary>One property of the object at a path below the animator. Every kind of value is carried as four numbers.</summary>
internal readonly record struct Channel(string Path, Property Property)
{
    /// <summary>The value that changes nothing when it is added.</summary>
    public Vector4 Neutral => Property switch
    {
        Property.Rotation => Vector4.UnitW,
        Property.Scale or Property.Alpha => Vector4.One,
        _ => Vector4.Zero,
    };

    public Vector4 Mix(Vector4 from, Vector4 to, float share) => Property == Property.Rotation
        ? Vector4.Normalize(Vector4.Lerp(from, Vector4.Dot(from, to) < 0 ? -to : to, share))
        : Vector4.Lerp(from, to, share);

    public Vector4 Add(Vector4 under, Vector4 addition) => Property switch
    {
        Property.Rotation => (under.AsQuaternion() * addition.AsQuaternion()).AsVector4(),
        Property.Scale or Property.Alpha => under * addition,
        _ => under + addition,
    };
}

/// <summary>Works on whole poses, which hold one value for each channel of a controller.</summary>
internal static class ChannelRows
{
    public static void Mix(this Channel[] channels, Span<Vector4> pose, ReadOnlySpan<Vector4> other, float shareOfOther)
    {
        for (var i = 0; i < channels.Length; i++)
            pose[i] = channels[i].Mix(pose[i], other[i], shareOfOther);
    }

    public static void Add(this Channel[] channels, Span<Vector4> pose, ReadOnlySpan<Vector4> addition, float weight)
    {
        for (var i = 0; i < channels.Length; i++)
            pose[i] = channels[i].Add(pose[i], weight == 1 ? addition[i] : channels[i].Mix(channels[i].Neutral, addition[i], weight));
    }

    public static void Clear(this Channel[] channels, Span<Vector4> pose)
    {
        for (var i = 0; i < channels.Length; i++)
            pose[i] = channels[i].Neutral;
    }
}
