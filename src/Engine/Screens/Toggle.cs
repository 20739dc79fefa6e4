namespace Vantors.Engine.Screens;

/// <summary>A button that flips between on and off.</summary>
public sealed class Toggle : Button
{
    public event Action<bool>? Changed;

    /// <summary>Shown exactly while the toggle is on.</summary>
    public SceneObject? Mark { get; init; }

    public bool IsOn { get; private set; }

    public void Set(bool on)
    {
        if (on == IsOn)
            return;

        SetWithoutNotify(on);
        Changed?.Invoke(on);
    }

    public void SetWithoutNotify(bool on)
    {
        IsOn = on;
        Mark?.SetActive(on);
    }

    public override void Click()
    {
        if (Interactable)
            Set(!IsOn);
        base.Click();
    }

    protected override void OnCreate() => Mark?.SetActive(IsOn);
}
