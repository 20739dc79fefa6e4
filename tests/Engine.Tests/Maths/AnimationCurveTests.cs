namespace Vantors.Engine.Tests.Maths;

public sealed class AnimationCurveTests
{
    [Theory]
    [InlineData(WrapMode.Default, 3.5f, 10)]
    [InlineData(WrapMode.Once, 0, 0)]
    [InlineData(WrapMode.Loop, 3.5f, 2.5f)]
    [InlineData(WrapMode.Loop, 0.5f, 7.5f)]
    [InlineData(WrapMode.Loop, 3, 10)]
    [InlineData(WrapMode.PingPong, 3.5f, 7.5f)]
    public void Wraps_outside_its_keys(WrapMode mode, float time, float expected)
    {
        var curve = new AnimationCurve([.. AnimationCurve.Linear((1, 0), (3, 10)).Keys]) { PreWrapMode = mode, PostWrapMode = mode };

        Assert.Equal(expected, curve.Evaluate(time), 1e-4f);
    }

    [Fact]
    public void Tangents_and_flagged_weights_shape_the_way_between_keys()
    {
        static float Halfway(Keyframe first) => new AnimationCurve(first, new Keyframe(2, 1)).Evaluate(1);

        Assert.Equal(0.75f, Halfway(new Keyframe(0, 0, OutTangent: 1)), 1e-4f);
        Assert.Equal(0.5f, Halfway(new Keyframe(0, 0, OutWeight: 1, WeightMode: WeightMode.In)), 1e-4f);
        Assert.Equal(0.1324f, Halfway(new Keyframe(0, 0, OutWeight: 1, WeightMode: WeightMode.Out)), 1e-3f);
        Assert.Equal(0, Halfway(new Keyframe(0, 0, OutTangent: float.PositiveInfinity)));
        Assert.Equal(0, new AnimationCurve().Evaluate(1));
    }

    [Fact]
    public void A_smooth_curve_never_overshoots_its_points()
    {
        var curve = AnimationCurve.Smooth((0, 0), (0.1f, 0.9f), (1, 1));

        Assert.All(Enumerable.Range(0, 100), i => Assert.InRange(curve.Evaluate(i / 100f), 0, curve.Evaluate((i + 1) / 100f)));
    }
}
