namespace Vantors.Game.Ui.Map;

/// <summary>The root of a map's template.</summary>
public sealed class MapContainer : Behaviour
{
    /// <summary>In the order of their stages.</summary>
    public required IReadOnlyList<MapDistrict> Districts { get; init; }
}
