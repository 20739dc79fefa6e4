namespace Vantors.Engine.Sound;

/// <summary>Keeps a sum of loud voices from clipping. It holds one block back, so that it can turn down before a peak arrives.</summary>
internal sealed class Limiter(int blockLength)
{
    public const float Ceiling = 0.89f;

    private const float RecoveryPerBlock = 0.02f;

    private readonly float[] _held = new float[blockLength];
    private float _gain = 1;

    /// <summary>Takes a block and puts the one before it, limited, in its place.</summary>
    public void Exchange(Span<float> block)
    {
        var peak = MathF.Max(PeakOf(_held), PeakOf(block));
        var gain = MathF.Min(float.Lerp(_gain, 1, RecoveryPerBlock), Ceiling / peak);
        for (var i = 0; i < block.Length; i++)
        {
            var limited = _held[i] * float.Lerp(_gain, gain, (i + 1f) / block.Length);
            _held[i] = block[i];
            block[i] = limited;
        }

        _gain = gain;
    }

    public static float PeakOf(ReadOnlySpan<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
            peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }
}
