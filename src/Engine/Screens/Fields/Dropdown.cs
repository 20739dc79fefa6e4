using Vantors.Engine.Input;

namespace Vantors.Engine.Screens.Fields;

/// <summary>Shows one of several options, and all of them in a list when it is clicked, or on Enter, an arrow or a letter.</summary>
public sealed class Dropdown : Field, IBackKeyListener
{
    private DropdownList? _list;
    private string? _chosen;

    /// <summary>The player has chosen another option.</summary>
    public event Action<int>? Changed;

    public required Label Caption { get; init; }

    public required DropdownLook Look { get; init; }

    /// <summary>Replacing them keeps <see cref="Value"/>.</summary>
    public IReadOnlyList<string> Options
    {
        get;
        set
        {
            field = [.. value];
            Close();
            ShowCaption();
        }
    } = [];

    /// <summary>The index of the chosen option; outside the options, the nearest is shown. Setting it tells nobody.</summary>
    public int Value
    {
        get;
        set
        {
            field = value;
            _chosen = Options.ElementAtOrDefault(value);
            ShowCaption();
        }
    }

    public bool IsOpen => _list is { Exists: true };

    BackKeyRank? IBackKeyListener.BackRank => IsOpen ? BackKeyRank.Widget : null;

    internal int Shown => Math.Clamp(Value, 0, Math.Max(0, Options.Count - 1));

    void IBackKeyListener.OnBackKey() => Close();

    public override void Click()
    {
        Open();
        base.Click();
    }

    /// <summary>Does what a click on an option does.</summary>
    public void Choose(int index)
    {
        Close();
        if (index == Value && Options[index] == _chosen)
            return;

        Value = index;
        Changed?.Invoke(index);
    }

    internal void Close()
    {
        _list?.Object.Destroy();
        _list = null;
    }

    internal override bool Owns(SceneObject? pressed) =>
        base.Owns(pressed) || (_list is not null && pressed?.IsAtOrBelow(_list.Object) == true);

    internal override void OnFocus(bool isFocused)
    {
        base.OnFocus(isFocused);
        Close();
    }

    internal override void OnText(string text)
    {
        Open();
        _list?.Seek(text);
    }

    internal override void OnKey(Key key)
    {
        if (IsOpen)
            _list!.OnKey(key);
        else if (key is Key.Enter or Key.Up or Key.Down)
            Open();
    }

    private void Open()
    {
        if (IsOpen || !Interactable || Options.Count == 0)
            return;

        ScreenKeyboard.Focus(this);
        _list = new SceneObject("Dropdown list").Add(new DropdownList(this));
    }

    private void ShowCaption() => Caption?.Text = Options.ElementAtOrDefault(Shown) ?? "";
}
