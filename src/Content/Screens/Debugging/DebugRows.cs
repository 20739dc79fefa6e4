/*
 * Builds the rows and the tab that fill the debug menus. A public method takes a bare root, gives
 * it a place, adds widgets through the private helpers, and finishes with the component that
 * receives those widgets and runs the row. The root has to be placed before a tick goes in,
 * because the tick's box is sized from the height of the area it gets. Rows with a field stack a
 * title line on an input line; the others are a single line.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Fields;
using Vantors.Game.Debugging.Rows;

namespace Vantors.Content.Screens.Debugging;

/// <summary>The controls of the debug menus. All are as wide as a tall window allows.</summary>
internal static class DebugRows
{
    private const float Width = 640;
    private const float Height = 72;
    private const float TitleHeight = 52;
    private const float LetterSize = 36;
    private const float Radius = 16;
    private const float Indent = 14;
    /// <summary>
    /// Field titles stop where this strip begins: 640 - 150 - 14 leaves 476 from an indent of 14,
    /// so they end at 490 and the strip runs from there to 640.
    /// </summary>
    private const float KeepWidth = 150;

    public static void BuildLabel(SceneObject root)
    {
        root.Place(Placement.Top(Width, Height));
        root.Add(new DDMLabel { Label = AddTitle(root, Placement.Inset(Indent, 0, 0, 0)) });
    }

    public static void BuildButton(SceneObject root)
    {
        var (button, label) = AddKeyButton(root.Place(Placement.Top(Width, Height)), "Button", Placement.Fill);
        root.Add(new DDMButton { Button = button, Label = label });
    }

    public static void BuildCheckbox(SceneObject root)
    {
        root.Place(Placement.Top(Width, Height));
        var toggle = AddTick(root, "Toggle", Placement.Fill, Palette.Reward);
        // The tick's box ends at 12 + 50.4 = 62.4, so a title that starts at 76 clears it. On the
        // right the title may run 8 into the keep strip, whose own box starts 12 in.
        var label = AddTitle(toggle.Object, Placement.Inset(Height + 4, 0, KeepWidth - 8, 0));
        root.Add(new DDMCheckbox { Toggle = toggle, Label = label, KeepToggle = AddKeep(root, Placement.Right(KeepWidth, TitleHeight)) });
    }

    public static void BuildInput(SceneObject root)
    {
        var label = AddFieldTitle(root);
        var input = root.AddInputField("Input", Placement.BottomStrip(Height));
        var (button, caption) = AddKeyButton(root, "Button", Placement.BottomRight(180, Height));
        var keep = AddKeep(root, Placement.TopRight(KeepWidth, TitleHeight));
        root.Add(new DDMInput { Label = label, Input = input, Button = button, ButtonLabel = caption, KeepToggle = keep });
    }

    public static void BuildDropdown(SceneObject root)
    {
        var label = AddFieldTitle(root);
        var filter = root.AddInputField("Filter", Placement.TopRight(180, TitleHeight - 6, KeepWidth));
        // Hangs outside the filter's left edge: 80 wide at -84 leaves a gap of 4 before the field.
        filter.Object.AddText("Hint", "find", Lettering.Flat(32, Palette.Slate), Placement.Left(80, TitleHeight, -84));
        var dropdown = root.AddDropdown("Dropdown", Placement.BottomStrip(Height));
        // Refresh and the keep tick take the same corner, so showing both at once lays one over
        // the other.
        var (refresh, caption) = AddKeyButton(root, "Refresh", Placement.TopRight(KeepWidth, TitleHeight - 6));
        caption.Text = "Refresh";
        var keep = AddKeep(root, Placement.TopRight(KeepWidth, TitleHeight));
        root.Add(new DDMDropdown { Label = label, Dropdown = dropdown, Filter = filter, RefreshButton = refresh, KeepToggle = keep });
    }

    public static void BuildTab(SceneObject root)
    {
        // Sized for the pitch of the tabs' grid: 210 within at most 222 in a wide window, 206 by
        // 62 within 217 by 72 in a tall one.
        root.Add(new Image { Artwork = Panels.Box(Palette.Slate, Radius, outline: 3) })
            .Place(Placement.Center(210, 76), Placement.Center(206, 62));
        // Covers the whole face when the tab is chosen, so the text has to be added after it to
        // stay readable.
        var mark = root.AddImage("Chosen", Panels.Box(Palette.Best, Radius, outline: 3), Placement.Fill).Object;
        root.AddText("Text", "", Lettering.White(LetterSize + 2), Placement.Inset(8, 0, 8, 0));
        root.Add(new Tick { Mark = mark, FocusMark = root.AddFocusRing(), Reacts = true });
    }

    private static Label AddTitle(SceneObject parent, Placement place) =>
        parent.AddWidget("Label", new Label { Style = Lettering.Dark(LetterSize), Align = TextAlign.Left }, place);

    /// <summary>
    /// Also places the root, at 52 + 72 = 124 high, so a row with a field must call this before it
    /// adds anything else.
    /// </summary>
    private static Label AddFieldTitle(SceneObject root) => AddTitle(
        root.Place(Placement.Top(Width, TitleHeight + Height)), Placement.TopLeft(Width - KeepWidth - Indent, TitleHeight, Indent));

    private static (Button Button, Label Caption) AddKeyButton(SceneObject parent, string name, Placement place)
    {
        var face = parent.AddImage(name, Panels.Box(Palette.Plain, Radius, outline: 3), place).Object;
        var caption = face.AddText("Text", "", Lettering.On(Palette.Plain, LetterSize + 2), Placement.Inset(Indent, 0, Indent, 0));
        return (face.Add(new KeyButton { FocusMark = face.AddFocusRing(), Reacts = true }), caption);
    }

    private static Tick AddKeep(SceneObject parent, Placement place)
    {
        var keep = AddTick(parent, "Keep", place, Palette.Best);
        keep.Object.AddText("Text", "keep", Lettering.Flat(32, Palette.Slate), Placement.Inset(TitleHeight, 0, 8, 0));
        return keep;
    }

    private static Tick AddTick(SceneObject parent, string name, Placement place, Color color)
    {
        var area = parent.AddArea(name, place);
        // Read from the laid-out area: a row of 72 gives a box of 50.4, a keep strip of 52 one of
        // 36.4.
        var side = area.Require<Widget>().Size.Y * 0.7f;
        var box = area.AddImage("Box", Panels.Box(Color.White, side / 4, outline: 3), Placement.Left(side, side, Indent - 2)).Object;
        // The check is a child of the mark, so switching the mark switches both, while the white
        // box stays as the empty state.
        var mark = box.AddImage("Mark", Panels.Box(color, side / 4, outline: 3), Placement.Fill).Object;
        mark.AddImage("Check", Icons.Check, Placement.Inset(side * 0.12f));
        return area.Add(new Tick { Mark = mark, FocusMark = area.AddFocusRing() });
    }
}
