namespace Vantors.Engine.Frames;

/// <summary>The state behind <see cref="Time"/>.</summary>
internal sealed class Clocks
{
    public const float ShortestPhysicsStep = 0.002f;

    /// <summary>A frame that hung counts as this long, so that the game does not leap ahead.</summary>
    private const float LongestFrame = 0.1f;

    /// <summary>Bounds the work of a frame in which the step has just become much shorter.</summary>
    private const int MostPhysicsSteps = 8;

    private float _unsimulated;

    /// <summary>The part of a sixtieth that has already passed. A frame that is a little short or long then still ends just one.</summary>
    private float _sixtiethShare = 0.5f;

    public float Scale { get; set; } = 1;

    public float FixedStep { get; set; } = 0.02f;

    public float Delta { get; private set; }

    public float UnscaledDelta { get; private set; }

    public float Sixtieths => UnscaledDelta * 60;

    public int WholeSixtieths { get; private set; }

    public double Scaled { get; private set; }

    public double Unscaled { get; private set; }

    public double Real { get; private set; }

    public int FrameCount { get; private set; }

    /// <summary>How much of the next physics step has already passed.</summary>
    public float StepShare => Mathx.Clamp01(_unsimulated / FixedStep);

    public double Read(Clock clock) => clock == Clock.Scaled ? Scaled : Unscaled;

    public void BeginFrame(float seconds)
    {
        FrameCount++;
        UnscaledDelta = MathF.Min(seconds, LongestFrame);
        Delta = UnscaledDelta * Scale;
        Real += seconds;
        Unscaled += UnscaledDelta;
        Scaled += Delta;
        _sixtiethShare += Sixtieths;
        WholeSixtieths = (int)_sixtiethShare;
        _sixtiethShare -= WholeSixtieths;
        _unsimulated = MathF.Min(_unsimulated + Delta, MostPhysicsSteps * FixedStep);
    }

    public bool TakePhysicsStep()
    {
        if (Delta == 0 || _unsimulated < FixedStep)
            return false;

        _unsimulated -= FixedStep;
        return true;
    }
}
