namespace Vantors.Game.Startup;

/// <summary>Samples the frame rate of one game about once a second, in bands of five frames per second.</summary>
internal sealed class GameProfiler
{
    private const int BandWidth = 5;
    private const int TopRate = 60;

    private readonly int[] _samples = new int[TopRate / BandWidth];
    private int _countFrames;
    private float _updateFpsTimer;

    public void Update()
    {
        _countFrames++;
        _updateFpsTimer += Time.UnscaledDelta;
        if (_updateFpsTimer <= 1)
            return;

        var rate = Math.Min((int)MathF.Round(_countFrames / _updateFpsTimer), TopRate - 1);
        _samples[rate / BandWidth]++;
        _countFrames = 0;
        _updateFpsTimer = 0;
    }

    /// <summary>The upper edge of the band that holds the median; the top rate when nothing was sampled.</summary>
    public int GetMedianFps()
    {
        var half = _samples.Sum() / 2;
        for (int band = 0, sum = 0; band < _samples.Length; band++)
        {
            sum += _samples[band];
            if (sum > half)
                return BandWidth * (band + 1);
        }

        return TopRate;
    }
}
