using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Services;

namespace Vantors.Game.Ui.Bosses;

/// <summary>The last seconds of a boss level have begun.</summary>
public sealed record BossLevelTimeOutCounterEvent(float Value) : GameEvent;

/// <summary>Shows the last seconds before a boss level times out.</summary>
public sealed class BossModeTimeOutCountdown : Behaviour
{
    private const float LabelScaleTime = 0.15f;
    private const float LabelScaleValue = 1.6f;

    private float _timeLeft;
    private int _shownSeconds;
    private Vector3 _initialScale;

    public required Label CounterLabel { get; init; }

    protected override void OnCreate()
    {
        _initialScale = CounterLabel.Object.LocalScale;
        EventBus.AddListener<BossLevelTimeOutCounterEvent>(OnCountdown, Alive);
    }

    protected override void OnUpdate()
    {
        _timeLeft = MathF.Max(0, _timeLeft - Time.Delta);
        if (MathF.Ceiling(_timeLeft) == _shownSeconds)
            return;

        WriteLabel();
        Tween.Sequence()
            .Append(Tween.Scale(CounterLabel.Object, _initialScale * LabelScaleValue, LabelScaleTime))
            .Append(Tween.Scale(CounterLabel.Object, _initialScale, LabelScaleTime))
            .BindTo(this);
    }

    private void OnCountdown(BossLevelTimeOutCounterEvent countdown)
    {
        _timeLeft = MathF.Max(0, countdown.Value);
        WriteLabel();
        CounterLabel.Object.SetActive(true);
    }

    private void WriteLabel()
    {
        _shownSeconds = (int)MathF.Ceiling(_timeLeft);
        CounterLabel.Text = $"{_shownSeconds / 60:00}:{_shownSeconds % 60:00}";
    }
}
