/*
 * Holds the concrete rows, one for each kind of option. Each Bind casts Option to the type for
 * which DDMControl chose the template, shows the current value, and then subscribes to input, so
 * that filling in the row does not count as a change by the tester.
 */
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Fields;
using Vantors.Game.Debugging.Options;

namespace Vantors.Game.Debugging.Rows;

/// <summary>Grows with the lines of its text.</summary>
public sealed class DDMLabel : DDMControl
{
    private const float LineSpacing = 1.25f;

    protected override void Bind()
    {
        var widget = Object.Require<Widget>();
        // Counts only the breaks, so a single line adds nothing; two lines at text size 20 add 25
        // to the height.
        var furtherLines = Label.Text.Count(letter => letter == '\n');
        widget.Place(widget.Placement with { Size = widget.Size + Vector2.UnitY * furtherLines * Label.Style.Size * LineSpacing });
    }
}

public sealed class DDMButton : DDMControl
{
    public required Button Button { get; init; }

    /// <summary>
    /// The command runs first, and the change is noted only if it returns without an exception.
    /// </summary>
    protected override void Bind() => Button.Clicked += ((Command)Option).Run + NoteChange;
}

public sealed class DDMCheckbox : DDMControl
{
    public required Tick Toggle { get; init; }

    protected override void Bind() => Toggle.Bind(((Switch)Option).IsOn, ((Switch)Option).Set + (_ => NoteChange()));
}

public sealed class DDMInput : DDMControl
{
    public required InputField Input { get; init; }
    public required Button Button { get; init; }
    public required Label ButtonLabel { get; init; }

    private Entry Entry => (Entry)Option;

    protected override void Bind()
    {
        Input.Text = Entry.Text;
        Input.ContentType = Entry.ContentType;
        Button.Object.SetActive(Entry.Button is not null);
        // A caption means that text is applied on a click; otherwise it is applied when editing
        // ends or on each change.
        if (Entry.Button is { } caption)
            BindButton(caption);
        else if (Entry.WaitsForEnd)
            Input.EditEnded += Apply;
        else
            Input.Changed += Apply;
    }

    private void BindButton(string caption)
    {
        ButtonLabel.Text = caption;
        Button.Clicked += () => Apply(Input.Text);
        // Runs after Apply, so the button is judged by the text as Apply left it.
        Button.Clicked += Arm;
        Input.Changed += _ => Arm();
        Arm();
    }

    /// <summary>
    /// Without an Arms check the button can always be clicked.
    /// </summary>
    private void Arm() => Button.Interactable = Entry.Arms?.Invoke(Input.Text) ?? true;

    private void Apply(string text)
    {
        if (Entry.Apply(text))
            NoteChange();
        // Writes back only a differing text, such as "7" for "007", which leaves the field alone
        // once it has its final form.
        if (Entry.Rewrite?.Invoke(text) is { } shown && shown != text)
            Input.Text = shown;
    }
}

public sealed class DDMDropdown : DDMControl
{
    public required Dropdown Dropdown { get; init; }
    public required InputField Filter { get; init; }
    public required Button RefreshButton { get; init; }

    private Choice Choice => (Choice)Option;

    protected override void Bind()
    {
        Dropdown.Options = Choice.Items;
        Dropdown.Value = Choice.Selected;
        Dropdown.Changed += OnChosen;
        Filter.Object.SetActive(Choice.Filter is not null);
        // The handler is attached even without a Filter, and relies on the field then being
        // hidden.
        Filter.Changed += text => Dropdown.Options = Choice.Filter!(text);
        RefreshButton.Object.SetActive(Choice.Refresh is not null);
        RefreshButton.Clicked += () => Dropdown.Options = Choice.Refresh!();
    }

    private void OnChosen(int index)
    {
        // The item goes along with the index, because in a filtered list index 0 need not be the
        // first of Choice.Items.
        Choice.Choose(index, Dropdown.Options[index]);
        NoteChange();
    }
}
