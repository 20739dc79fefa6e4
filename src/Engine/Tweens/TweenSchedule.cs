namespace Vantors.Engine.Tweens;

/// <summary>The run's tweens, stepped once a frame in the order of their creation.</summary>
internal sealed class TweenSchedule
{
    private readonly List<Tween> _tweens = [];
    private int _steppedFrame = -1;

    public int ActiveCount => _tweens.Count(IsListed);

    public void Add(Tween tween) => _tweens.Add(tween);

    public void StepOnce()
    {
        if (_steppedFrame == Time.FrameCount)
            return;

        _steppedFrame = Time.FrameCount;

        // What a callback starts waits for the next step.
        for (int i = 0, count = _tweens.Count; i < count; i++)
        {
            var seconds = Time.DeltaOf(_tweens[i].Clock);
            if (seconds > 0 && !_tweens[i].IsNested)
                _tweens[i].Advance(seconds);
        }

        _tweens.RemoveAll(static tween => !IsListed(tween));
    }

    public void KillAll()
    {
        foreach (var tween in _tweens)
            tween.Kill();
    }

    public void KillBoundTo(object owner)
    {
        foreach (var tween in _tweens)
            tween.KillIfBoundTo(owner);
    }

    private static bool IsListed(Tween tween) => tween is { IsActive: true, IsNested: false };
}
