using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Currencies;

/// <summary>A currency header: its number swells and counts to each new balance. It shows nothing until <see cref="Init"/>.</summary>
public abstract class ConsumeHeader_Base : Behaviour
{
    private const float AddTime = 1.2f;
    private const float LabelScaleTime = 0.15f;
    private const float LabelScaleValue = 1.2f;

    private Tween? _countAnimation;
    private Vector3 _initialScale = Vector3.One;
    private int? _shown;

    public required Label ValueText { get; init; }

    /// <summary>Where flying icons should land.</summary>
    public required SceneObject Icon { get; init; }

    protected abstract int Amount { get; }

    /// <summary>Shows the balance and follows it from now on.</summary>
    public void Init()
    {
        Write(Amount);
        Deinit();
        Follow();
    }

    public abstract void Deinit();

    /// <summary>
    /// Counts from what is shown, which is not always the balance less the change: a player can spend coins that are still on their way.
    /// </summary>
    public void UpdateValue(int currAmount, int delta)
    {
        _countAnimation?.Complete();
        if (delta > 0)
            PlayAudio();

        ScaleLabel(LabelScaleValue);
        _countAnimation = Tween.Value(_shown ?? currAmount, currAmount, AddTime, value => Write((int)MathF.Ceiling(value)))
            .SetClock(Clock.Unscaled)
            .BindTo(this)
            .OnComplete(() =>
            {
                Write(currAmount);
                ScaleLabel(1);
            });
    }

    protected abstract void Follow();

    protected virtual void PlayAudio() { }

    protected override void OnCreate() => _initialScale = ValueText.Object.LocalScale;

    private void ScaleLabel(float factor) =>
        Tween.Scale(ValueText.Object, _initialScale * factor, LabelScaleTime).SetClock(Clock.Unscaled);

    private void Write(int amount)
    {
        if (amount == _shown)
            return;

        _shown = amount;
        ValueText.Text = amount > 0 ? amount.ToMoneyString() : "0";
    }
}
