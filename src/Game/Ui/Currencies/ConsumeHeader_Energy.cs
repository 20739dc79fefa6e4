using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Currencies;

/// <summary>The header of the event energy. During a fight it comes in only to take what was won, and leaves again.</summary>
public sealed class ConsumeHeader_Energy : Behaviour
{
    public const string In = nameof(In);
    public const string Changed = nameof(Changed);
    public const string Out = nameof(Out);
    public const float OutSeconds = 0.25f;

    private const float LingerSeconds = 1.3f;

    private int? _lastEnergyCount;
    private bool _energyGoOutAfterChanged;
    private Tween? _leaving;

    public event Action? OutAnimationFinished;

    public required Animator EnergyAnimator { get; init; }
    public required Label EnergyCounter { get; init; }
    public required SceneObject Icon { get; init; }

    /// <summary>Says that no more spheres will come.</summary>
    public required SceneObject MaxEnergyTextObject { get; init; }

    public void EnergyGoIn()
    {
        _leaving?.Kill();
        Object.SetActive(true);
        EnergyAnimator.SetTrigger(In);
    }

    public void EnergyGoOutAfterChanged() => _energyGoOutAfterChanged = true;

    protected override void OnEnable()
    {
        Refresh();
        EventBus.AddListener<ShouldUpdateEnergyLabelEvent>(_ => Refresh(), WhileActive);
    }

    private void Refresh()
    {
        var count = EnergyAgent.VisualEnergyCount;
        if (count == _lastEnergyCount)
            return;

        if (_lastEnergyCount is not null)
            EnergyAnimator.SetTrigger(Changed);
        _lastEnergyCount = count;
        EnergyCounter.Text = $"{count}";
        MaxEnergyTextObject.SetActive(count >= RemoteConfigWrapper.EnergyLimit);
        if (_energyGoOutAfterChanged)
        {
            _energyGoOutAfterChanged = false;
            _leaving = this.After(LingerSeconds, GoOut);
        }
    }

    private void GoOut()
    {
        EnergyAnimator.SetTrigger(Out);
        _leaving = this.After(OutSeconds, () => OutAnimationFinished?.Invoke());
    }
}
