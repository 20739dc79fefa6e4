using Vantors.Engine.Screens;

namespace Vantors.Game.Ui.Elements;

/// <summary>Makes the button on its object an on/off switch.</summary>
public sealed class SwitchButton : Behaviour
{
    private const string OnText = "on";
    private const string OffText = "off";

    private Button _button = null!;

    public event Action<bool>? StateChanged;

    public required SceneObject OnState { get; init; }

    public required SceneObject OffState { get; init; }

    public required Label OnTextField { get; init; }

    public required Label OffTextField { get; init; }

    public bool IsOn { get; private set; }

    public void SetState(bool on)
    {
        IsOn = on;
        OnState.SetActive(on);
        OffState.SetActive(!on);
        StateChanged?.Invoke(on);
    }

    public void ToggleState() => SetState(!IsOn);

    protected override void OnCreate()
    {
        _button = Object.Require<Button>();
        OnTextField.Text = OnText;
        OffTextField.Text = OffText;
    }

    protected override void OnEnable() => _button.Clicked += ToggleState;

    protected override void OnDisable() => _button.RemoveAllClickListeners();
}
