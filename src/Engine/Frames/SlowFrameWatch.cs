namespace Vantors.Engine.Frames;

/// <summary>Tells a machine that does not keep up from one that hitches now and then, as it does when a level loads.</summary>
public sealed class SlowFrameWatch
{
    private const int FramesJudged = 60;
    private const float Allowance = 1.25f;

    private int _frames;
    private int _slowFrames;

    /// <summary>Counts a frame. True when it ends a stretch in which most frames missed the wanted rate.</summary>
    public bool IsTooSlow(float seconds, float wantedRate)
    {
        if (seconds * MathF.Min(wantedRate, 60) > Allowance)
            _slowFrames++;
        if (++_frames < FramesJudged)
            return false;

        var isTooSlow = _slowFrames > FramesJudged / 2;
        _frames = 0;
        _slowFrames = 0;
        return isTooSlow;
    }
}
