using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;

namespace Vantors.Game.Ui.Elements;

/// <summary>Tells single, double and triple clicks on its widget apart.</summary>
public sealed class ClickController : Behaviour
{
    private int _clickCount;
    private Tween? _delayedClick;

    public event Action? onAtLeastOneClick;

    public event Action? onSingleClick;

    public event Action? onDoubleClick;

    public event Action? onTripleClick;

    /// <summary>How long to wait for a further click, in seconds of real time.</summary>
    public float TimeLimit { get; init; } = 0.25f;

    protected override void OnStart() => Object.GetOrAdd<PointerTrigger>().Clicked += OnClick;

    private void OnClick()
    {
        _delayedClick?.Kill();
        if (++_clickCount == 3)
        {
            Report();
            return;
        }

        if (_clickCount == 1)
            onAtLeastOneClick?.Invoke();
        _delayedClick = this.After(TimeLimit, Report);
    }

    private void Report()
    {
        var listeners = _clickCount switch
        {
            1 => onSingleClick,
            2 => onDoubleClick,
            _ => onTripleClick,
        };
        _clickCount = 0;
        _delayedClick = null;
        listeners?.Invoke();
    }
}
