using Vantors.Engine.Screens;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Wardrobe;

/// <summary>Which wardrobe a page belongs to.</summary>
public enum PageType
{
    Weapons = 0,
    Characters = 1,
    Helicopter = 2,
}

/// <summary>The scrolling grid of a wardrobe, with the cells that are on it.</summary>
public sealed class CustomizationPage : Behaviour
{
    public const int Columns = 3;

    /// <summary>Canvas units from one cell's middle to the next.</summary>
    public const float Pitch = 205;

    /// <summary>The room above the first row and below the last, together.</summary>
    private const float Margins = 30;

    private readonly List<CustomizeGridElement> _gridElements = [];

    public required ScrollArea Grid { get; init; }
    public required PageType PageType { get; init; }

    public IReadOnlyList<CustomizeGridElement> GridElements => _gridElements;

    public void AddToGrid(CustomizeGridElement cell)
    {
        cell.Object.SetParent(Grid.Content.Object, keepWorldPose: false);
        _gridElements.Add(cell);
    }

    public void Clear()
    {
        // A destroyed cell lasts to the end of the frame, but must give up its place now.
        _gridElements.ForEach(cell => cell.Object.SetActive(false));
        Grid.Content.Object.RemoveChildren();
        _gridElements.Clear();
    }

    /// <summary>Scrolls no further than it takes to show the row of what is equipped.</summary>
    public void ScrollToSelected()
    {
        var row = Math.Max(0, _gridElements.FindIndex(cell => cell.State == CustomizeGridElementState.Selected)) / Columns;
        Grid.Arrange();
        Grid.Offset = (row + 1) * Pitch + Margins - Grid.Size.Y;
    }
}
