namespace Vantors.Engine.Frames;

/// <summary>Which clock a wait, tween or animation follows.</summary>
public enum Clock
{
    /// <summary>Game time: slows in slow motion and stands in a pause.</summary>
    Scaled,

    /// <summary>Goes on at full speed whatever the time scale.</summary>
    Unscaled,
}

/// <summary>The clocks of the run, in seconds. They are fixed at the start of each frame.</summary>
public static class Time
{
    /// <summary>This frame's length in game time.</summary>
    public static float Delta => Current.Delta;

    public static float UnscaledDelta => Current.UnscaledDelta;

    /// <summary>Game time since the run began.</summary>
    public static float Now => (float)Current.Scaled;

    public static float UnscaledNow => (float)Current.Unscaled;

    /// <summary>Real time since the run began, with the full length of frames that hung.</summary>
    public static float RealNow => (float)Current.Real;

    public static DateTime UtcNow => Run.Options.StartTimeUtc?.AddSeconds(Current.Real) ?? DateTime.UtcNow;

    /// <summary>The wall clock in the player's time zone. A run with a set start lives in UTC.</summary>
    public static DateTime LocalNow => Run.Options.StartTimeUtc is null ? DateTime.Now : UtcNow;

    public static int FrameCount => Current.FrameCount;

    /// <summary>
    /// How many sixtieths of a second of real time this frame takes. What moves by a step in each of them keeps its pace at any frame rate.
    /// </summary>
    public static float Sixtieths => Current.Sixtieths;

    /// <summary>How many of them end in this frame, for what can only happen a whole number of times.</summary>
    public static int WholeSixtieths => Current.WholeSixtieths;

    /// <summary>How fast game time runs, from the next frame on.</summary>
    public static float Scale
    {
        get => Current.Scale;
        set => Current.Scale = float.MaxNumber(0, value);
    }

    /// <summary>The length of a physics step in game time.</summary>
    public static float FixedStep
    {
        get => Current.FixedStep;
        set => Current.FixedStep = float.MaxNumber(Clocks.ShortestPhysicsStep, value);
    }

    private static Clocks Current => Run.State<Clocks>();

    /// <summary>What a share of the remaining way that is covered in each sixtieth of a second comes to in this frame.</summary>
    public static float ShareInFrame(float shareInSixtieth) => (float)(1 - Math.Pow(1 - (double)shareInSixtieth, Sixtieths));

    public static float DeltaOf(Clock clock) => clock == Clock.Scaled ? Delta : UnscaledDelta;
}
