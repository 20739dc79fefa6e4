/*
 * Turns a source value into an AnimationCurve, choosing the form by the type of its content. A
 * bare list is joined smoothly, while a block goes through Shape, which picks the way of joining,
 * and then gets its wrap modes. Both ways read their points with Points, which insists on rising
 * times.
 */
namespace Vantors.Content.ChunkSources;

/// <summary>Reads a curve: a constant, points that a smooth line joins, or a { ... } that says how to join them and how to go on.</summary>
internal static class CurveSyntax
{
    public static AnimationCurve Read(SourceValue source) => source.Content switch
    {
        float constant => AnimationCurve.Constant(constant),
        List<SourceValue> => AnimationCurve.Smooth(Points(source)),
        _ => Properties.Read(source, curve => new AnimationCurve([.. Shape(curve).Keys])
        {
            PreWrapMode = curve["pre"]?.Constant<WrapMode>() ?? WrapMode.ClampForever,
            PostWrapMode = curve["post"]?.Constant<WrapMode>() ?? WrapMode.ClampForever,
        }),
    };

    /// <summary>
    /// The first of the three that is present decides, in this order.
    /// </summary>
    private static AnimationCurve Shape(Properties curve) =>
        curve["smooth"] is { } smooth ? AnimationCurve.Smooth(Points(smooth))
        : curve["linear"] is { } linear ? AnimationCurve.Linear(Points(linear))
        : curve["ease"] is { } ease ? AnimationCurve.EaseInOut(Points(ease))
        : throw curve.Place.Error("a curve needs its points under \"smooth\", \"linear\" or \"ease\"");

    private static (float Time, float Value)[] Points(SourceValue source)
    {
        (float Time, float Value)[] points =
            [.. source.Items.Select(point => point.Items is [var t, var v] ? (t.Number, v.Number) : throw point.Expected("[time, value]"))];
        // Times must rise strictly, so [0, 1] followed by [0, 2] is refused. A single point
        // passes, as it has no neighbour to compare with.
        return points.Length > 0 && points.Zip(points.Skip(1)).All(pair => pair.First.Time < pair.Second.Time)
            ? points
            : throw source.Expected("one or more points with rising times");
    }
}
