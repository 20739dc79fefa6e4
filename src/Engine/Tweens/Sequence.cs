namespace Vantors.Engine.Tweens;

/// <summary>Plays tweens, pauses and callbacks one after another or side by side. It outlives a member that is killed.</summary>
public sealed class Sequence : Tween
{
    private readonly List<(float Start, Tween Member)> _members = [];
    private float _lastStart;
    private float _shownTime;

    internal Sequence() : base(0) { }

    /// <summary>Plays a tween after everything that has been added so far. Its delay and loops must be set by now.</summary>
    public Sequence Append(Tween tween)
    {
        _lastStart = Duration;
        return Join(tween);
    }

    /// <summary>Plays a tween from the moment at which the last appended one starts.</summary>
    public Sequence Join(Tween tween) => Insert(_lastStart, tween);

    public Sequence AppendInterval(float seconds) => Append(new Interval(seconds));

    public Sequence AppendCallback(Action callback) => Append(DelayedCall(0, callback));

    public Sequence Insert(float time, Tween tween)
    {
        if (float.IsInfinity(tween.TotalDuration))
            throw new ArgumentException("An endless tween cannot be part of a sequence.", nameof(tween));

        tween.IsNested = true;
        _members.Insert(_members.FindLastIndex(entry => entry.Start <= time) + 1, (time, tween));
        Duration = MathF.Max(Duration, time + tween.TotalDuration);
        return this;
    }

    public new Sequence SetClock(Clock clock) => (Sequence)base.SetClock(clock);

    public new Sequence BindTo(SceneObject owner) => (Sequence)base.BindTo(owner);

    public new Sequence BindTo(Behaviour owner) => (Sequence)base.BindTo(owner);

    public new Sequence OnComplete(Action action) => (Sequence)base.OnComplete(action);

    public new Sequence Pause() => (Sequence)base.Pause();

    internal override void KillIfBoundTo(object owner)
    {
        base.KillIfBoundTo(owner);
        foreach (var (_, member) in _members)
            member.KillIfBoundTo(owner);
    }

    private protected override void Show(float share, int addedRounds, bool silent)
    {
        var (from, to) = (_shownTime, share * Duration);
        _shownTime = to;
        if (to >= from)
            PlayTo(to, silent);
        else
            PlayBack(from, to);
    }

    private protected override void Reset()
    {
        PlayBack(_shownTime, 0);
        _shownTime = 0;
        foreach (var (_, member) in _members)
            member.Rewind();
    }

    private protected override void Abandon()
    {
        foreach (var (_, member) in _members)
            member.Kill();
    }

    private void PlayTo(float time, bool silent)
    {
        // A callback may kill or complete the sequence that it is part of.
        for (var i = 0; i < _members.Count && _members[i].Start <= time && !IsDead; i++)
        {
            var (start, member) = _members[i];
            if (!member.IsFinished)
                member.Seek(time >= start + member.TotalDuration ? member.TotalDuration : time - start, silent);
        }
    }

    private void PlayBack(float from, float to)
    {
        for (var i = _members.Count - 1; i >= 0; i--)
        {
            var (start, member) = _members[i];
            if (member.IsStarted && start <= from && start + member.TotalDuration >= to)
                member.Seek(to - start, silent: true);
        }
    }
}
