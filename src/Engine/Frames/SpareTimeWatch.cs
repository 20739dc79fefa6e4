namespace Vantors.Engine.Frames;

/// <summary>Tells a machine that could do more in every frame from one that has an easy moment.</summary>
public sealed class SpareTimeWatch
{
    /// <summary>A minute, which takes in a fight.</summary>
    private const int FramesJudged = 3600;

    /// <summary>Ten minutes, which take in several fights. Who has kept up for so long has passed.</summary>
    private const int FramesOfTrial = 10 * FramesJudged;

    private const float LargestShare = 0.8f;

    /// <summary>What one frame that would be too long outweighs. Even an idle machine has a few of them every minute.</summary>
    private const int EasyFramesPerHardOne = 20;

    private int _easyFrames;
    private int _framesWanted = FramesJudged;
    private int _trialFramesLeft;

    /// <summary>True after a long stretch in which hardly any frame would have been too long.</summary>
    public bool HasSpareTime => _easyFrames >= _framesWanted;

    /// <summary>Counts a frame by the time that it would take if the machine were given more to do.</summary>
    public void Add(float expectedSeconds, float wantedRate)
    {
        _easyFrames = expectedSeconds * wantedRate <= LargestShare ? _easyFrames + 1 : Math.Max(_easyFrames - EasyFramesPerHardOne, 0);
        _trialFramesLeft--;
    }

    /// <summary>The machine is given more to do from now on, and judged anew.</summary>
    public void BeginTrial()
    {
        _easyFrames = 0;
        _trialFramesLeft = FramesOfTrial;
    }

    /// <summary>
    /// The machine does not keep up. If that is how a trial ends, the next stretch is four times as long, so that the machine is not put
    /// to the test over and over.
    /// </summary>
    public void GiveUp()
    {
        _easyFrames = 0;
        if (_trialFramesLeft > 0)
            _framesWanted *= 4;
        _trialFramesLeft = 0;
    }
}
