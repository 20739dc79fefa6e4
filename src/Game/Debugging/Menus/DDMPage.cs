/*
 * Makes a control for each option and lays the controls out in centred columns, in the order of
 * the options. Create fills the page and arranges it once; after that OnUpdate arranges it again
 * only when the scroll area's size has changed.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Debugging.Options;
using Vantors.Game.Debugging.Rows;

namespace Vantors.Game.Debugging.Menus;

/// <summary>A scrolling sheet of controls, which run down as many columns as the window has room for.</summary>
public sealed class DDMPage : Behaviour
{
    private const float Gap = 14;
    private const float ColumnGap = 40;

    private readonly List<Widget> _controls = [];
    private Vector2 _arrangedFor;

    public required ScrollArea Scroll { get; init; }

    public static DDMPage Create(string title, IEnumerable<DebugOption> options, BaseDebugMenu menu)
    {
        var page = DebugItemsConfig.Instance.PageTemplate.Instantiate(menu.PagesParent).Require<DDMPage>();
        page.Object.Name = title;
        foreach (var option in options)
            page._controls.Add(DDMControl.Create(option, menu, page.Scroll.Content.Object).Object.Require<Widget>());
        page.Arrange();
        return page;
    }

    protected override void OnUpdate()
    {
        if (Scroll.Size != _arrangedFor)
            Arrange();
    }

    private void Arrange()
    {
        _arrangedFor = Scroll.Size;
        // The first control's width sets the pitch of the whole page, so a page needs at least one
        // option. The added gap makes up for the last column having none after it: width 1000 with
        // controls of 300 gives 1040 / 340, so 3 columns.
        var pitch = _controls[0].Size.X + ColumnGap;
        var columns = SplitInto(Math.Max(1, (int)((Scroll.Size.X + ColumnGap) / pitch)));
        foreach (var (index, column) in columns.Index())
        {
            var depth = Gap;
            foreach (var control in column)
            {
                // Centres the columns on x = 0: three at a pitch of 340 stand at -340, 0 and 340.
                control.Place(Placement.Top(control.Size.X, control.Size.Y, depth, x: (index - (columns.Count - 1) / 2f) * pitch));
                depth += control.Size.Y + Gap;
            }
        }

        Scroll.Content.Place(Placement.TopStrip(columns.Max(HeightOf)));
    }

    private static float HeightOf(List<Widget> column) => Gap + column.Sum(control => control.Size.Y + Gap);

    /// <summary>Columns of about equal height, and no more of them than it takes to show all without scrolling.</summary>
    private List<List<Widget>> SplitInto(int mostColumns)
    {
        var total = HeightOf(_controls);
        // A total of 1500 in a window 600 high asks for 3 columns; if only 2 fit, each gets a
        // share of 750.
        var share = total / Math.Min(mostColumns, MathF.Ceiling(total / Scroll.Size.Y));
        var depth = 0f;
        return [.. _controls.GroupBy(ColumnOf).Select(column => column.ToList())];

        int ColumnOf(Widget control)
        {
            depth += control.Size.Y + Gap;
            // The middle of a control decides its column. The depth runs on between calls, so this
            // must be asked once per control, from the top down.
            return (int)((depth - control.Size.Y / 2) / share);
        }
    }
}
