namespace Vantors.Engine.Frames;

/// <summary>Tells a machine that does not keep up from one that hitches now and then, as it does when a level loads.</summary>
public sealed class SlowFrameWatch
{
    private const int FramesJudged = 60;
    private const float Allowance = 1.25f;

    /// <summary>Work that fits into this share of a frame did not make it late. Many desktops hold up a hidden window, for one.</summary>
    private const float LeastWork = 0.8f;

    /// <summary>
    /// Nor did work that fills less than this of the late frame itself. A machine that mostly waits slows down to save power, and needs
    /// longer than it would in a fight.
    /// </summary>
    private const float LeastShare = 0.3f;

    private int _frames;
    private int _slowFrames;

    /// <summary>Counts a frame. True when it ends a stretch in which most frames missed the wanted rate.</summary>
    /// <param name="workSeconds">The part of the frame that went into the game and its picture, and not into a wait.</param>
    public bool IsTooSlow(float seconds, float workSeconds, float wantedRate)
    {
        var rate = MathF.Min(wantedRate, 60);
        if (seconds * rate > Allowance && workSeconds > MathF.Max(LeastWork / rate, LeastShare * seconds))
            _slowFrames++;
        if (++_frames < FramesJudged)
            return false;

        var isTooSlow = _slowFrames > FramesJudged / 2;
        _frames = 0;
        _slowFrames = 0;
        return isTooSlow;
    }
}
