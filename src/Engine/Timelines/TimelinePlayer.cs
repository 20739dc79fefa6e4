namespace Vantors.Engine.Timelines;

/// <summary>
/// Plays a <see cref="Timelines.Timeline"/> from 0 whenever it is switched on. Its first pose is written at once; its first moments
/// come with the frame's animation, so whoever switches it on can still subscribe.
/// </summary>
public sealed class TimelinePlayer : Behaviour
{
    private int _nextMoment;

    public event Action<string>? Signalled;

    /// <summary>Raised when the timeline has played to its end, but not when it is switched off before.</summary>
    public event Action? Stopped;

    public required Timeline Timeline { get; init; }

    public float Elapsed { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Before the animators, which so take the triggers of a moment in the same frame.</summary>
    protected internal override int Order => -10;

    internal void Send(string signal) => Signalled?.Invoke(signal);

    protected override void OnEnable()
    {
        Elapsed = 0;
        _nextMoment = 0;
        IsPlaying = true;
        Pose(since: 0);
    }

    protected override void OnAnimate()
    {
        if (!IsPlaying)
            return;

        var before = Elapsed;
        Elapsed = MathF.Min(Elapsed + Time.Delta, Timeline.Length);
        Pose(before);
        while (IsPlaying && _nextMoment < Timeline.Moments.Count && Timeline.Moments[_nextMoment].Time <= Elapsed)
            Timeline.Moments[_nextMoment++].Happen(this);

        if (!IsPlaying || Elapsed < Timeline.Length)
            return;

        Halt();
        Stopped?.Invoke();
    }

    protected override void OnDisable() => Halt();

    private void Pose(float since)
    {
        foreach (var (from, to, pose, ease) in Timeline.Moves)
        {
            if (Elapsed >= from && since < to)
                pose(ease.At((Elapsed - from) / (to - from)));
        }
    }

    private void Halt()
    {
        IsPlaying = false;
        foreach (var shown in Timeline.Shown)
            shown.SetActive(false);
    }
}
