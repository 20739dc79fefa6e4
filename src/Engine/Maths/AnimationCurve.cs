namespace Vantors.Engine.Maths;

/// <summary>A value over time that runs through keys, which are in the order of their times. Without keys it is 0.</summary>
public sealed class AnimationCurve(params Keyframe[] keys)
{
    /// <summary>With this weight on both ends, a stretch between two keys is a plain cubic in time.</summary>
    private const float EvenWeight = 1 / 3f;

    public IReadOnlyList<Keyframe> Keys => keys;

    public WrapMode PreWrapMode { get; init; } = WrapMode.ClampForever;

    public WrapMode PostWrapMode { get; init; } = WrapMode.ClampForever;

    /// <summary>The time of the last key.</summary>
    public float EndTime => keys.Length == 0 ? 0 : keys[^1].Time;

    public static AnimationCurve Constant(float value) => new(new Keyframe(0, value));

    /// <summary>Straight lines from point to point.</summary>
    public static AnimationCurve Linear(params (float Time, float Value)[] points) =>
        new([.. points.Select((point, i) => new Keyframe(point.Time, point.Value, Slope(points, i - 1), Slope(points, i)))]);

    /// <summary>Comes to rest at every point.</summary>
    public static AnimationCurve EaseInOut(params (float Time, float Value)[] points) =>
        new([.. points.Select(point => new Keyframe(point.Time, point.Value))]);

    /// <summary>Flows through the points without overshooting any, and rests at the first and the last.</summary>
    public static AnimationCurve Smooth(params (float Time, float Value)[] points) => new([.. points.Select((point, i) =>
    {
        var (before, after) = (Slope(points, i - 1), Slope(points, i));
        var tangent = before * after > 0 ? 2 * before * after / (before + after) : 0;
        return new Keyframe(point.Time, point.Value, tangent, tangent);
    })]);

    public float Evaluate(float time)
    {
        if (keys.Length == 0)
            return 0;

        time = Wrap(time);
        if (time <= keys[0].Time)
            return keys[0].Value;

        for (var i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
                return Between(keys[i - 1], keys[i], time);
        }

        return keys[^1].Value;
    }

    private static float Slope((float Time, float Value)[] points, int from) => from < 0 || from + 1 >= points.Length
        ? 0
        : (points[from + 1].Value - points[from].Value) / (points[from + 1].Time - points[from].Time);

    private static float Between(in Keyframe from, in Keyframe to, float time)
    {
        if (!float.IsFinite(from.OutTangent) || !float.IsFinite(to.InTangent))
            return from.Value;

        var span = to.Time - from.Time;
        var leaving = (from.WeightMode & WeightMode.Out) != 0 ? Mathx.Clamp01(from.OutWeight) : EvenWeight;
        var arriving = (to.WeightMode & WeightMode.In) != 0 ? Mathx.Clamp01(to.InWeight) : EvenWeight;
        var along = (time - from.Time) / span;
        if (leaving != EvenWeight || arriving != EvenWeight)
            along = Unbend(along, leaving, 1 - arriving);

        var (rise, fall) = (from.OutTangent * span * leaving, to.InTangent * span * arriving);
        return Bezier(from.Value, from.Value + rise, to.Value - fall, to.Value, along);
    }

    /// <summary>Finds, by halving, where the Bézier curve from 0 to 1 with these two handles takes a value.</summary>
    private static float Unbend(float value, float firstHandle, float secondHandle)
    {
        var along = 0.5f;
        for (var step = 0.25f; step > 1e-7f; step /= 2)
            along += Bezier(0, firstHandle, secondHandle, 1, along) < value ? step : -step;
        return along;
    }

    private static float Bezier(float a, float b, float c, float d, float t)
    {
        var u = 1 - t;
        return u * u * u * a + 3 * u * t * (u * b + t * c) + t * t * t * d;
    }

    private float Wrap(float time)
    {
        var (start, length) = (keys[0].Time, EndTime - keys[0].Time);
        if (length <= 0 || (time >= start && time <= EndTime))
            return time;

        return (time < start ? PreWrapMode : PostWrapMode) switch
        {
            WrapMode.Loop => start + Mathx.Repeat(time - start, length),
            WrapMode.PingPong => start + Mathx.PingPong(time - start, length),
            _ => time,
        };
    }
}
