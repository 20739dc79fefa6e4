namespace Vantors.Engine.Frames;

/// <summary>Tells a machine that could do more in every frame from one that has an easy moment.</summary>
public sealed class SpareTimeWatch
{
    private const int FramesJudged = 1200;
    private const float LargestShare = 0.8f;

    private int _easyFrames;
    private int _framesWanted = FramesJudged;

    /// <summary>True after a long stretch in which no frame would have been too long.</summary>
    public bool HasSpareTime => _easyFrames >= _framesWanted;

    /// <summary>Counts a frame by the time that it would take if the machine were given more to do.</summary>
    public void Add(float expectedSeconds, float wantedRate) =>
        _easyFrames = expectedSeconds * wantedRate <= LargestShare ? _easyFrames + 1 : 0;

    /// <summary>
    /// The machine did not keep up. Each time makes the next stretch four times as long, so that it is not put to the test over and over.
    /// </summary>
    public void Distrust()
    {
        _easyFrames = 0;
        _framesWanted *= 4;
    }
}
