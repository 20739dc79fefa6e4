namespace Vantors.Engine.Frames;

/// <summary>Tells a machine that could do more in every frame from one that has an easy moment.</summary>
public sealed class SpareTimeWatch
{
    /// <summary>A minute, which takes in a fight.</summary>
    private const float SecondsJudged = 60;

    /// <summary>Ten minutes, which take in several fights. Who has kept up for so long has passed.</summary>
    private const float SecondsOfTrial = 10 * SecondsJudged;

    private const float LargestShare = 0.8f;

    /// <summary>What one frame that would be too long outweighs. Even an idle machine has a few of them every minute.</summary>
    private const int EasyFramesPerHardOne = 20;

    /// <summary>One that hung while a level was loading weighs no more than others.</summary>
    private const float LongestHardFrame = 1 / 60f;

    private float _easySeconds;
    private float _secondsWanted = SecondsJudged;
    private float _trialSecondsLeft;

    /// <summary>True after a long stretch in which hardly any frame would have been too long.</summary>
    public bool HasSpareTime => _easySeconds >= _secondsWanted;

    /// <summary>Judges a frame by the time that it would take if the machine were given more to do.</summary>
    public void Add(float seconds, float expectedSeconds, float wantedRate)
    {
        if (expectedSeconds * wantedRate <= LargestShare)
            _easySeconds += seconds;
        else
            _easySeconds = MathF.Max(_easySeconds - EasyFramesPerHardOne * MathF.Min(seconds, LongestHardFrame), 0);
        _trialSecondsLeft -= seconds;
    }

    /// <summary>The machine is given more to do from now on, and judged anew.</summary>
    public void BeginTrial()
    {
        _easySeconds = 0;
        _trialSecondsLeft = SecondsOfTrial;
    }

    /// <summary>
    /// The machine does not keep up. If that is how a trial ends, the next stretch is four times as long, so that the machine is not put
    /// to the test over and over.
    /// </summary>
    public void GiveUp()
    {
        _easySeconds = 0;
        if (_trialSecondsLeft > 0)
            _secondsWanted *= 4;
        _trialSecondsLeft = 0;
    }
}
