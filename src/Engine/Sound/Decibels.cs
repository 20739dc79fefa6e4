namespace Vantors.Engine.Sound;

/// <summary>The volume scale of the mixer: 0 leaves a sound as it is, and every 6 below that halve it.</summary>
public static class Decibels
{
    public const float Silence = -80;

    public static float ToGain(float decibels) => decibels <= Silence ? 0 : MathF.Pow(10, decibels / 20);

    public static float FromGain(float gain) => MathF.Max(Silence, 20 * MathF.Log10(gain));
}
