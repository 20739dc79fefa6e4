using Vantors.Engine.Desktop.Gpu;
using Vantors.Engine.Drawing;
using Vantors.Engine.Storage;

namespace Vantors.Engine.Desktop.Window;

/// <summary>Fits the picture's quality to the machine, and remembers it for the next start.</summary>
internal sealed class QualityKeeper
{
    private const string SavedKey = "PictureQuality";

    private readonly SlowFrameWatch _slowFrames = new();
    private readonly SpareTimeWatch _spareTime = new();
    private readonly FramePainter _painter;
    private readonly Quality _best;

    /// <summary>Begins with the quality of the last run, but never with more than the painter would choose for its device.</summary>
    public QualityKeeper(FramePainter painter)
    {
        _painter = painter;
        _best = painter.Quality;
        if (Quality.Named(SavedValues.GetString(SavedKey)) is { } saved && saved.Work < _best.Work)
            painter.Quality = saved;
    }

    /// <summary>Takes in a frame's length. True if the picture is cheaper from now on, since frames take too long.</summary>
    /// <param name="busySeconds">The part of the frame in which the program waited for neither the device nor the screen.</param>
    public bool LowersAfter(float seconds, float busySeconds, float reachableRate)
    {
        var present = _painter.Quality;
        var workSeconds = seconds;
        if (_painter.WorldSeconds is > 0 and var worldSeconds)
        {
            var expectedSeconds = worldSeconds * present.Higher.Work / present.Work;
            _spareTime.Add(seconds, expectedSeconds, MathF.Min(reachableRate, present.Higher.WantedRate));
            workSeconds = busySeconds + worldSeconds;
        }

        if (!_slowFrames.IsTooSlow(seconds, workSeconds, MathF.Min(reachableRate, present.WantedRate)) || present == present.Lower)
            return false;

        _spareTime.GiveUp();
        Choose(present.Lower);
        return true;
    }

    /// <summary>
    /// True if the picture is better from now on, since there has long been time to spare. That happens only while something covers the
    /// scene, as its shaders have to be made.
    /// </summary>
    public bool RaisesUnseen()
    {
        if (!Graphics.WantsWarmUp || !_spareTime.HasSpareTime || _painter.Quality == _best)
            return false;

        _spareTime.BeginTrial();
        Choose(_painter.Quality.Higher);
        return true;
    }

    private void Choose(Quality quality)
    {
        _painter.Quality = quality;
        SavedValues.SetString(SavedKey, quality.Name);
    }
}
