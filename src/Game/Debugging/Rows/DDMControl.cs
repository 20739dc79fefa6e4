/*
 * Turns a DebugOption into a row of a menu. Create picks the template by the option's type, fills
 * in the shared parts, and leaves the rest to the Bind of the concrete control. Controls report a
 * change through NoteChange, which reaches the menu only for options that need a reload.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Debugging.Menus;
using Vantors.Game.Debugging.Options;

namespace Vantors.Game.Debugging.Rows;

/// <summary>Shows one option of a debug menu, and passes on what the tester does with it.</summary>
public abstract class DDMControl : Behaviour
{
    private const float UnavailableAlpha = 0.7f;

    private BaseDebugMenu _menu = null!;

    public required Label Label { get; init; }

    public Tick? KeepToggle { get; init; }

    public DebugOption Option { get; private set; } = null!;

    public static DDMControl Create(DebugOption option, BaseDebugMenu menu, SceneObject parent)
    {
        var control = TemplateOf(option, DebugItemsConfig.Instance).Instantiate(parent).Require<DDMControl>();
        // Option, menu and label text must be set before Bind, which reads them in the derived
        // controls.
        control.Option = option;
        control._menu = menu;
        control.Object.Name = option.Label;
        control.Label.Text = option.Label;
        control.Bind();
        control.KeepToggle?.Object.SetActive(option.Keep is not null);
        // An option with a Keep needs a template that has a KeepToggle.
        if (option.Keep is { } keep)
            control.KeepToggle!.Bind(keep.IsOn, keep.Set);
        // Comes after Bind, which may itself set whether a button is interactable and would undo
        // the greying.
        if (!option.IsAvailable)
            control.GreyOut();
        return control;
    }

    protected abstract void Bind();

    protected void NoteChange()
    {
        if (Option.Reloads)
            _menu.SetRestart(true);
    }

    private static Template TemplateOf(DebugOption option, DebugItemsConfig templates) => option switch
    {
        Command => templates.ButtonTemplate,
        Switch => templates.CheckboxTemplate,
        Entry => templates.InputTemplate,
        Choice => templates.DropdownTemplate,
        _ => templates.LabelTemplate,
    };

    private void GreyOut()
    {
        Object.Add(new AlphaGroup { Alpha = UnavailableAlpha });
        Object.GetAllInChildren<Button>().ForEach(button => button.Interactable = false);
    }
}
