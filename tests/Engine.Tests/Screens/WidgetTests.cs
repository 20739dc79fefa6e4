/*
 * Checks how widgets are placed, laid out, clicked, scrolled and painted on a canvas. Tests of
 * input queue it in Controls.Queue, step a few frames and compare the clicks noted by AddButton's
 * handler. Tests of painting collect the screens into a PaintList and look at its patches, with
 * NoAtlas standing in for the glyph and shape atlas. Time.Scale stays 0, so none of this may
 * depend on game time.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Tests.Screens;

public sealed class WidgetTests : RunTest
{
    private static readonly Artwork Panel = new(new BoxLayer(Color.White, Color.White));

    private readonly SceneObject _canvas;

    public WidgetTests()
    {
        _canvas = new SceneObject("Canvas").Add<Canvas>().Object;
        Time.Scale = 0;
        Catalog.Add("Icons/0", () => new Artwork(new ShapeLayer(Shape.Disc(0, 0, 1), Color.White, Color.White)));
    }

    [Fact]
    public void A_widget_follows_the_window_and_keeps_what_moved_it()
    {
        var corner = _canvas.AddArea("Corner", Placement.TopRight(200, 100, 20, 40), tall: Placement.Bottom(400, 100).Scaled(0.5f));
        // The origin is the canvas centre, with 640 above it and 1280 * 16 / 18 = 1137.8 to its
        // right. Less the margins and half the size, that gives 1137.8 - 20 - 100 = 1017.8 and 640
        // - 40 - 50 = 550.
        Near.Equal(new Vector3(1280 * 16 / 18f - 120, 550, 0), corner.Position, 0.01f);

        corner.LocalPosition += new Vector3(5, 0, 0);
        // The window is now taller than wide, so the tall placement takes over.
        Display.Resize(360, 640);
        Step();

        // A unit is now half a pixel. The placement of 400 by 100, scaled by 0.5, covers 100 by 25
        // pixels, and the shift of 5 units moves its middle from 180 to 182.5.
        Assert.Equal(new Area(new Vector2(132.5f, 0), new Vector2(232.5f, 25)), corner.Require<Widget>().ScreenArea);
    }

    [Fact]
    public void An_animated_panel_with_a_group_fades_as_a_whole()
    {
        var panel = _canvas.AddWidget("Panel", new Image { Artwork = Panel }, Placement.Center(200, 100));
        var group = panel.Object.Add<AlphaGroup>();

        panel.Object.Add(new Animator { Controller = ScreenParts.Fade, Clock = Clock.Unscaled });

        // The fade starts at 0 as soon as the animator is added, without a step. It goes to the
        // group, which takes the children along, and leaves the panel's own alpha at 1.
        Assert.Equal((0, 1), (group.Alpha, panel.Alpha));
    }

    [Fact]
    public void A_row_closes_up_over_hidden_and_dying_children()
    {
        var row = _canvas.AddArea("Row", Placement.Center(1000, 100));
        row.Add(new RowLayout { Spacing = 20 });
        var items = Enumerable.Range(0, 4).Select(_ => row.AddArea("Item", Placement.Center(100, 100))).ToList();
        items[0].SetActive(false);
        items[2].Destroy();
        // Arranging by hand, before any step, means that the destroyed item has not yet been
        // cleared away and must be left out by the layout itself.
        row.Require<Widget>().Arrange();

        // Two items of 100 with a gap of 20 take 220, from -110 to 110, so their centres are at
        // -60 and 60.
        Assert.Equal((-60, 60), (items[1].Position.X, items[3].Position.X));
    }

    [Fact]
    public void Only_the_topmost_reachable_button_is_listed_and_clicked()
    {
        var clicks = new List<string>();
        var under = AddButton(_canvas, "Under", clicks);
        var overlay = new SceneObject("Overlay").Add(new Canvas { SortOrder = 5 }).Object;
        var over = AddButton(overlay, "Over", clicks);
        var fade = overlay.Add<AlphaGroup>();

        ClickTheOnlyButton();
        over.Interactable = false;
        // The disabled button still covers the one below, so neither can be pressed and the click
        // that follows hits nothing.
        Assert.Empty(ScreenPointer.PressableButtons());
        Controls.Queue.Click(Display.Size / 2);
        Step(2);
        // Once faded out completely, the overlay lets clicks through to the lower button.
        fade.Alpha = 0;
        ClickTheOnlyButton();

        Controls.Queue.Press(ScreenPointer.PointOn(under)!.Value);
        // A press let go away from its button is no click, so the list stays at two entries.
        Controls.Queue.Release(Vector2.Zero);
        Step(2);
        Assert.Equal(["Over", "Under"], clicks);
    }

    [Fact]
    public void A_scroll_area_clips_its_cells_and_a_drag_clicks_none()
    {
        var clicks = new List<string>();
        var scroll = _canvas.AddWidget("Scroll", new ScrollArea(), Placement.Center(300, 400));
        scroll.Content.Object.Add(new GridLayout { Pitch = new Vector2(200), Columns = 1 });
        var cells = Enumerable.Range(0, 6).Select(i => AddButton(scroll.Content.Object, $"{i}", clicks)).ToList();
        Step();
        // The view is 400 high and the cells lie 200 apart, so the first two of the six are in
        // sight.
        Assert.Equal(cells[..2], ScreenPointer.PressableButtons().Select(entry => entry.Button));

        var start = ScreenPointer.PointOn(cells[1])!.Value;
        Controls.Queue.Press(start);
        // The pointer moves in pixels and the offset counts in units, hence the factor.
        Controls.Queue.MovePointer(start + new Vector2(0, 100 * Canvas.PixelsPerUnit));
        Step(30);
        Controls.Queue.Release(Controls.Pointer);
        Step(30);
        // Still 100 long after the release, so the content neither coasts on nor springs back.
        Assert.Equal(100, scroll.Offset, 0.5f);
        Assert.Empty(clicks);

        // The turn is larger than the way left, so scrolling stops at the end, with the last two
        // cells in view.
        Controls.Queue.TurnWheel(-20);
        Step(60);
        Assert.Equal(cells[4..], ScreenPointer.PressableButtons().Select(entry => entry.Button));

        scroll.ScrollTo(cells[2].Object);
        // Cell 2 now stands in the middle of the view, which is also the middle of the canvas.
        Assert.Equal(0, cells[2].Object.Position.Y, 0.01f);
    }

    [Theory]
    [InlineData("Hello", false, 1, false)]
    [InlineData("<sprite index=0> <color=#FF0000>50</color>", false, 1, false)]
    [InlineData("Hello\nthere", false, 2, false)]
    [InlineData("Shoot all enemies", true, 2, false)]
    [InlineData("Shoot all enemies", false, 0.7f, false)]
    [InlineData("Shoot all enemies and bring the hostages home", false, 0.5f, true)]
    public void Text_wraps_then_shrinks_then_counts_as_cut_off(string text, bool wraps, float lines, bool isCutOff)
    {
        var label = _canvas.AddWidget("Text", new Label { Text = "Before\nit", Wraps = wraps }, Placement.Center(270, 100));
        // Measuring once before the change makes sure that a layout exists which the new text has
        // to replace.
        Assert.Equal(2, label.TextSize.Y / label.Style.Size, 0.1f);

        label.Text = text;

        Assert.Equal(lines, label.TextSize.Y / label.Style.Size, 0.1f);
        Assert.Equal(isCutOff, Label.FindCutOff().Contains(label));
    }

    [Fact]
    public void Stepping_and_painting_allocate_nothing()
    {
        var button = AddButton(_canvas, "Button", []).Object;
        button.Add<RowLayout>();
        button.AddWidget("Text", new Label { Text = "Go <sprite index=0>" }, Placement.Center(150, 60));
        var list = new PaintList(new NoAtlas());
        list.CollectScreens();
        // The pointer rests on the button, so the steps include finding what lies under it.
        Controls.Queue.MovePointer(Display.Size / 2);

        Assert.Equal(0, SteadyAllocation(() =>
        {
            Step(3);
            list.CollectScreens();
        }));
        // Shows that something was really painted, as an empty list would allocate nothing either.
        Assert.Equal(2 * 3 + 1, list.Patches.Length);
    }

    [Fact]
    public void A_widget_that_fails_to_paint_is_logged_once_and_the_others_are_painted()
    {
        var label = _canvas.AddWidget("Price", new Label { Text = "5 <sprite name=missing>" }, Placement.Center(300, 60));
        _canvas.AddWidget("Panel", new Image { Artwork = Panel }, Placement.Center(100, 100));

        // The label fails in both rounds, leaving the panel's patch alone each time, but the error
        // is logged once.
        Assert.All([Paint(), Paint()], patches => Assert.Single(patches));
        Assert.Contains("Canvas/Price", Assert.Single(TakeErrors()));
        label.Text = "5";
        // A failure does not shut the widget out for good: with a valid text it is painted again.
        Assert.True(Paint().Length > 1);
    }

    [Theory]
    [InlineData(FillDirection.Rightward, 0.25f, -150, 0, 100, 40, 1)]
    [InlineData(FillDirection.Rightward, 7, 0, 0, 400, 40, 1)]
    [InlineData(FillDirection.Upward, 0.5f, 0, -10, 400, 20, 1)]
    [InlineData(FillDirection.Clockwise, 0.25f, 0, 0, 400, 40, 0.25f)]
    public void A_bar_is_shortened_to_its_fill_and_a_dial_is_cut(
        FillDirection direction, float amount, float x, float y, float width, float height, float cut)
    {
        var image = new Image { Artwork = Panel, FillDirection = direction, FillAmount = amount };
        _canvas.AddWidget("Bar", image, Placement.Center(400, 40));

        var patch = Assert.Single(Paint());
        // Across.W and Up.W hold half the width and height, hence the doubling.
        Assert.Equal((x, y, width, height, cut), (patch.Center.X, patch.Center.Y, patch.Across.W * 2, patch.Up.W * 2, patch.Fill.Y));
        image.FillAmount = 0;
        // An empty bar gives no patch at all, not one of zero width.
        Assert.Empty(Paint());
    }

    [Theory]
    [InlineData(TouchPhase.Ended, "down, up, click")]
    [InlineData(TouchPhase.Canceled, "down, up")]
    public void A_tap_within_one_frame_clicks_unless_the_system_took_the_finger_away(TouchPhase end, string expected)
    {
        var heard = new List<string>();
        var button = AddButton(_canvas, "click", heard);
        button.Down += () => heard.Add("down");
        button.Up += () => heard.Add("up");

        // Both phases are queued before a step, so the finger is already gone when the button
        // first hears of it. The button must still report down and up, and a click only if the
        // touch ended normally.
        Controls.Queue.Finger(1, TouchPhase.Began, Display.Size / 2);
        Controls.Queue.Finger(1, end, Display.Size / 2);
        Step(3);

        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void A_press_that_is_broken_off_clicks_nothing_and_spoils_no_later_click()
    {
        var clicks = new List<string>();
        AddButton(_canvas, "Buy", clicks);

        Controls.Queue.Press(Display.Size / 2);
        Controls.Queue.CancelPress(Display.Size / 2);
        Step(2);
        Assert.Empty(clicks);

        // The cancelled press must leave nothing behind that could swallow or double this click.
        ClickTheOnlyButton();
        Assert.Single(clicks);
    }

    private static Patch[] Paint()
    {
        var list = new PaintList(new NoAtlas());
        list.CollectScreens();
        return list.Patches.ToArray();
    }

    private static Button AddButton(SceneObject parent, string name, List<string> clicks)
    {
        var button = parent.AddArea(name, Placement.Center(180, 180)).Add<Button>();
        button.Clicked += () => clicks.Add(name);
        return button;
    }

    private void ClickTheOnlyButton()
    {
        // Single fails when no button or more than one can be pressed, so the click cannot land on
        // an unexpected one.
        Controls.Queue.Click(Assert.Single(ScreenPointer.PressableButtons()).Point);
        Step(2);
    }

    private sealed class NoAtlas : IFieldAtlas
    {
        /// <summary>
        /// Gives the same place for any field, which will do as these tests count and measure
        /// patches without looking at their texture.
        /// </summary>
        public Vector4 Locate(DistanceField field) => default;
    }
}
