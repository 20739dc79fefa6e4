/*
 * Holds the colours and the bush and tree meshes that one time of year gives the farmland. Summer,
 * Autumn and Winter are computed properties, so each read builds a new Season with new arrays.
 * Read one once and keep it: two reads of Summer compare unequal, because record equality compares
 * arrays by reference.
 */
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>What the time of year makes of the <see cref="Farmland"/>.</summary>
/// <param name="Litter">What lies about the yards: flowers, leaves or clods.</param>
internal sealed record Season(int Grass, int Lane, int Pond, int Roof, int Hills, int FarHills, int[] Crops, int[] Litter)
{
    public static Season Summer => new(0x84CC58, 0xF0D8A0, 0x48C0F0, FarHouses.Terracotta, 0x70C458, 0x38A080,
        Crops: [0xFFD45C, 0xA8DC58, 0xB89CF0, 0x68BC50, 0xF0B860, 0xC8E468], Litter: [White, Gold, Pink])
    {
        Bush = Trees.Bush,
        Orchard = [Trees.Blossom, Trees.Green, Trees.Lime, Trees.Amber],
        Wood = [Trees.Green, Trees.Green, Trees.Lime, Trees.Amber, Trees.Fir, Trees.Poplar],
    };

    /// <summary>
    /// Shrub and Leafy build new meshes on each read here, while names such as Trees.Amber refer to
    /// shared ones.
    /// </summary>
    public static Season Autumn => new(0xB8C058, 0xE8C8A0, 0x58A8E0, 0x7870C0, 0xD0A850, 0x9878A8,
        Crops: [0xFFD060, 0xB88860, 0xF0B050, 0x98B050, 0xD89858, 0xE8D488], Litter: [Gold, Orange, Walnut])
    {
        Bush = Trees.Shrub(0xD89838),
        Orchard = [Trees.Amber, Trees.Leafy(0xF09040), Trees.Leafy(0xFFDC50), Trees.Leafy(0xB070B0)],
        Wood = [Trees.Amber, Trees.Amber, Trees.Leafy(0xF09040), Trees.Leafy(0xFFDC50), Trees.Fir, Trees.Leafy(0xB070B0)],
    };

    /// <summary>
    /// Crops has four colours here against six in the other seasons, and Litter two against three,
    /// so index them by their length.
    /// </summary>
    public static Season Winter => new(0xECF4FF, 0xB8C8EC, 0x88D4F8, Trees.Snow, Trees.Snow, 0x98B0E8,
        Crops: [0xF4F9FF, 0xD8E4FA, 0xE4ECFF, 0xCCDCF8], Litter: [White, Silver])
    {
        Bush = Trees.Shrub(0xC8E4F0),
        Orchard = [Trees.SnowyFir, Trees.Leafy(0xD8ECFF)],
        Wood = [Trees.SnowyFir, Trees.SnowyFir, Trees.SnowyFir, Trees.Leafy(0xD8ECFF)],
    };

    public required Mesh Bush { get; init; }

    /// <summary>The trees of the village itself.</summary>
    public required Mesh[] Orchard { get; init; }

    public required Mesh[] Wood { get; init; }
}
