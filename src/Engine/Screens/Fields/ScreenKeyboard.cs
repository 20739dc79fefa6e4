/*
 * Routes typed letters and keys to the focused field, which is kept in the run's state. Update
 * hands over the text before the key, so letters that arrive together with Enter are in the field
 * before it lets go. It checks last whether a press elsewhere takes the keyboard away.
 */
using Vantors.Engine.Input;

namespace Vantors.Engine.Screens.Fields;

/// <summary>Brings the keyboard to the one field that has it.</summary>
public static class ScreenKeyboard
{
    public static Field? Focused => Run.State<Holder>().Field;

    /// <summary>Gives the keyboard to a field, or to none.</summary>
    public static void Focus(Field? field)
    {
        var before = Focused;
        if (field == before)
            return;

        // Stored before either field is told, so the old one already reads IsFocused as false, and
        // a nested call for the same field returns at once.
        Run.State<Holder>().Field = field;
        field?.OnFocus(true);
        Tell(before, static field => field.OnFocus(false));
    }

    internal static void Update()
    {
        if (Controls.Typed.Length > 0)
            Tell(Focused, static field => field.OnText(Controls.Typed));

        if (Controls.Key == Key.Tab)
            MoveFocus(1);
        else if (Controls.Key is not null)
            Tell(Focused, static field => field.OnKey(Controls.Key!.Value));

        if (Controls.Pressed && Focused?.Owns(ScreenPointer.HitAt(Controls.Pointer)) == false)
            Focus(null);
    }

    internal static void MoveFocus(int step)
    {
        var fields = Canvas.Running.SelectMany(canvas => canvas.Object.GetAllInChildren<Field>())
            .Where(field => field is { IsRunning: true, Interactable: true }).ToList();
        if (fields.Count == 0)
            return;

        // Adding the count keeps the remainder from going negative: of three fields, -1 from the
        // first gives (0 - 1 + 3) % 3 = 2. With none focused, FindIndex gives -1, so Tab takes the
        // first.
        var next = fields[(fields.FindIndex(field => field.IsFocused) + step + fields.Count) % fields.Count];
        Focus(next);
        next.Object.GetInParents<ScrollArea>()?.ScrollTo(next.Object);
    }

    private static void Tell(Field? field, Action<Field> news)
    {
        try
        {
            if (field is not null)
                news(field);
        }
        catch (Exception exception)
        {
            field!.Report("A listener", exception);
        }
    }

    private sealed class Holder
    {
        public Field? Field { get; set; }
    }
}
