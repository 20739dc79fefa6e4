using Vantors.Engine.Cameras;

namespace Vantors.Workbench.Playing.Fighting;

/// <summary>A person's hand on a mouse: a far or narrow target takes longer to reach, and a small or fast one is missed more.</summary>
/// <param name="Tremor">The scatter that no care removes, as a share of the window's shorter side.</param>
/// <param name="Lag">The scatter of a click in time, which moves it along a moving target's way.</param>
internal sealed record HumanReflexes(float ReactionTime, float BitsPerSecond, float Tremor, float Lag)
    : Reflexes(ReactionTime, ClickTime: 0.1f)
{
    /// <summary>People hurry until about one click in 25 falls outside a target's width: that is this many standard deviations.</summary>
    private const float DeviationsPerWidth = 4.133f;

    public override float SwingTime(float distance, float width) => MathF.Log2(distance / width + 1) / BitsPerSecond;

    public override Vector2 Stray(Random random, float width, Vector2 velocity)
    {
        var scatter = float.Hypot(width / DeviationsPerWidth, Tremor * Math.Min(Display.Width, Display.Height));
        return new Vector2(Normal(random), Normal(random)) * scatter + velocity * Lag * Normal(random);
    }

    private static float Normal(Random random) =>
        MathF.Sqrt(-2 * MathF.Log(1 - random.NextSingle())) * MathF.Cos(MathF.Tau * random.NextSingle());
}
