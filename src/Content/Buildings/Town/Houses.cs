using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Content.Buildings.Town.HouseRoofs;

namespace Vantors.Content.Buildings.Town;

/// <summary>The dwellings, shops and public buildings of the town: 8 wide, the grand ones 16.</summary>
internal static class Houses
{
    private const int Peach = 0xFFC8A0;
    private const int Rose = 0xFFC4D8;
    private const int Grand = 16;

    private static readonly House[] All =
    [
        new("GableHouse", Paint.Bricks(WallA), Navy, 1, StepGable),
        new("BellHouse", WallD, Trim, 1, BellGable),
        new("RoseHouse", Rose, Violet, 1, Pitched),
        new("MansardHouse", Paint.Bricks(Plaster), Blue, 2, Mansard),
        new("TerraceHouse", WallB, Orange, 1, Terrace),
        new("TallHouse", Paint.Bricks(Peach), Trim, 2, BellGable),
        new("LowHouse", Paint.Bricks(WallC), Navy, 0, Pitched),
        new("DomeHouse", White, Blue, 1, Dome),
        new("Bakery", WallD, 0xF070A8, 1, StepGable) { Trade = "BAKERY", Emblem = Emblems.Doughnut },
        new("Cafe", Paint.Bricks(Peach), Trim, 1, Mansard) { Trade = "CAFE", Emblem = Emblems.Cup },
        new("IceParlour", WallC, Violet, 1, Terrace) { Trade = "GELATO", Emblem = Emblems.Cornet },
        new("Fishmonger", Paint.Planks(WallA), Blue, 1, Pitched) { Trade = "FISH", Emblem = Emblems.Fish },
        new("Pizzeria", Plaster, 0x30A878, 1, BellGable) { Trade = "PIZZA", Emblem = Emblems.Slice },
        new("ToyShop", Paint.Bricks(WallB), Orange, 2, StepGable) { Trade = "TOYS", Emblem = Emblems.Teddy },
        new("TownHall", Paint.Bricks(WallD), Trim, 1, Belfry) { Width = Grand, Front = Arcade },
        new("MarketHall", Paint.Bricks(Peach), Trim, 0, Pitched) { Width = Grand, Front = Arcade, Trade = "MARKET" },
        new("Station", Paint.Bricks(Masonry), Navy, 1, Belfry) { Width = Grand, Front = Arcade, Trade = "STATION" },
        new("SeaHotel", WallA, Navy, 2, Mansard) { Width = Grand, Front = Arcade, Trade = "HOTEL" },
        new("Warehouse", Paint.Bricks(Masonry), Trim, 1, Pitched) { Width = Grand, Front = Gates, Trade = "DOCKS" },
        new("EngineShed", Paint.Bricks(WallC), Navy, 0, Pitched) { Width = Grand, Front = Gates, Trade = "DEPOT" },
    ];

    public static Piece[] Pieces { get; } =
    [
        .. All.Select(house => house.ToPiece()),
        new("Archway", Archway, [.. MeshKit.Sides.Select(side => Solid.Hard(new(side * 3.1f, 0, -4), new(1.8f, 5, 8)))]),
    ];

    /// <summary>The outline of a round-headed opening, from its right foot over the top to its left.</summary>
    private static Vector2[] Arch(float radius, float spring) =>
    [
        new(radius, 0),
        .. Enumerable.Range(0, 7).Select(i => new Vector2(Mathx.Cos(i * 30) * radius, spring + Mathx.Sin(i * 30) * radius)),
        new(-radius, 0),
    ];

    private static void Arcade(MeshKit kit, House house)
    {
        kit.Row(5, 2.9f, i =>
        {
            kit.Prism(Arch(1.2f, 1.9f), 0.36f, Stone, 0);
            kit.Prism(Arch(0.95f, 1.9f), 0.42f, i == 2 ? house.Woodwork : Paint.Homely(House.WindowGlass), 0);
            kit.Upright(new(0, 1.9f, 0.23f), 1.9f, 0.1f, White);
            kit.Upright(new(0, 1.4f, 0.23f), 0.1f, 2.8f, White);
        });
        NameBoard(kit, house);
    }

    private static void Gates(MeshKit kit, House house)
    {
        kit.Row(3, 5, _ =>
        {
            kit.Block(default, new(3.8f, 3.1f, 0.3f), Stone, 0.06f);
            kit.Upright(new(0, 1.42f, 0.17f), 3.3f, 2.8f, Paint.Stripes(house.Woodwork));
            kit.Mirrored(() => kit.Bar(new(0.1f, 0.2f, 0.17f), new(1.5f, 2.6f, 0.17f), 0.14f, White));
        });
        NameBoard(kit, house);
    }

    private static void NameBoard(MeshKit kit, House house)
    {
        if (house.Trade is not { } word)
            return;

        kit.Block(new(0, 3.15f, 0.4f), new(word.Length * 0.62f + 0.9f, 1, 0.3f), house.Woodwork, 0.08f);
        kit.Letter(word, new(0, 3.65f, 0.57f), 0.78f, White);
    }

    /// <summary>Takes a house's place in a row, and lets a side street through.</summary>
    private static void Archway(MeshKit kit)
    {
        using var wall = kit.At(Vector3.Back * 0.6f);
        kit.Prism([new(-4, 0), new(-4, 5), new(4, 5), new(4, 0), .. Arch(2.3f, 2)], 1.1f, Paint.Bricks(Grounds.Sandstone), 0);
        kit.Prism([.. Enumerable.Reverse(Arch(2.7f, 2)), .. Arch(2.2f, 2)], 1.3f, Stone, 0);
        kit.Block(Vector3.Up * 5, new(8, 0.3f, 1.5f), Stone, 0.08f);
        kit.Row(5, 1.7f, _ => kit.Block(Vector3.Up * 5.3f, new(1, 0.6f, 1.1f), Paint.Bricks(Grounds.Sandstone), 0.06f));
        kit.Row(2, 6.3f, _ =>
        {
            kit.Slab(new(0, -3, -3.9f), new(1.6f, 7, 6.8f), Paint.Bricks(Grounds.Sandstone));
            kit.Block(new(0, 4, -3.9f), new(1.5f, 0.6f, 6.6f), Foliage, 0.25f);
        });
        kit.Row(2, 6.6f, i => kit.Upright(new(0, 3.3f, 0.58f), 0.8f, 2.2f, i == 0 ? Trim : Accent));
    }
}
