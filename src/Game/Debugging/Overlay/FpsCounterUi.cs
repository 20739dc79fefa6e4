/*
 * Counts frames for just over a second, then shows their average rate and starts a new count.
 * While the counter is disabled, the label is hidden and the running count stands still.
 */
using System.Globalization;
using System.Text;
using Vantors.Engine.Screens;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Overlay;

/// <summary>Shows the frame rate, after the percentages of all seconds of play that fell into each band of ten frames.</summary>
public sealed class FpsCounterUi : Behaviour
{
    private const float UpdateTextTimeout = 1;
    private const float BandWidth = 10;

    /// <summary>
    /// Six bands, the last open-ended: 47.3 goes to index 4, and 144 is capped to index 5. They are
    /// not reset, so the percentages cover this component's whole life.
    /// </summary>
    private readonly int[] _samples = new int[6];
    private readonly StringBuilder _stringBuilder = new();
    private int _countFrames;
    private float _updateTextTimer;

    public required Label FpsLabel { get; init; }

    protected override void OnUpdate()
    {
        FpsLabel.Object.SetActive(GlobalSettings.FpsEnabled);
        if (!GlobalSettings.FpsEnabled)
            return;

        _countFrames++;
        _updateTextTimer += Time.UnscaledDelta;
        if (_updateTextTimer <= UpdateTextTimeout)
            return;

        Show(_countFrames / _updateTextTimer);
        _countFrames = 0;
        _updateTextTimer = 0;
    }

    private void Show(float fps)
    {
        if (Data.LevelState.GameStarted)
            _samples[Math.Min((int)(fps / BandWidth), _samples.Length - 1)]++;

        _stringBuilder.Clear();
        // Without samples only the rate is shown. Integer division cuts the percentages, so they
        // may add up to less than 100: counts of 1 and 2 give 33 and 66.
        if (_samples.Sum() is > 0 and var total)
            Array.ForEach(_samples, count => _stringBuilder.Append(count * 100 / total).Append(' '));
        FpsLabel.Text = _stringBuilder.Append(CultureInfo.InvariantCulture, $"{fps:N1}").ToString();
    }
}
