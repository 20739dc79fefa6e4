using Vantors.Content.Buildings.Cottages;
using Vantors.Engine.Drawing;
using Vantors.Game.Config.Tuning;
using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>
/// A village whose cottages stand in a ring around a green, among fields, woods and hills. The helicopter sweeps the whole ring, so
/// all that is tall stands on the green or outside.
/// </summary>
internal static class Farmland
{
    private const float GreenRadius = 13;
    private const float VillageRadius = 58;
    private const float YardRadius = 10;

    /// <summary>From a cottage to the trees around it: the menu's camera circles inside, and no crown reaches it.</summary>
    private const float ClearRadius = 30;

    /// <summary>
    /// What the flight from yard to yard looks down on, from the village's middle outward. It stays low, and clear of the circles that
    /// the helicopter flies.
    /// </summary>
    private static readonly (Vector3 Place, float Scale, Action<MeshKit> Model)[] Meadow =
    [
        (new(-2.6f, 0, 32), 1.5f, Yards.FlowerBed),
        (new(2.6f, 0, 32), 1.5f, Yards.FlowerBed),
        (new(0.75f, 0.3f, 42), 1.2f, Yards.Scarecrow),
        (new(-4.4f, 0, 50.5f), 1.6f, Yards.Pumpkins),
        (new(0.6f, 0, 50.5f), 1.3f, Yards.Tractor),
        (new(4.6f, 0, 50.5f), 1.6f, Yards.Pumpkins),
        (new(-5, 0, 54), 1.5f, Yards.HayBale),
        (new(-1.7f, 0, 54.6f), 1.5f, Yards.HayBale),
        (new(1.7f, 0, 54.6f), 1.5f, Yards.HayBale),
        (new(5, 0, 54), 1.5f, Yards.HayBale),
    ];

    private static readonly Vector3[] Mills = [Polar(20, 84), Polar(150, 96), Polar(262, 80)];

    private static readonly Mesh Sails = Mesh.Build(kit =>
    {
        using var upright = kit.At(pitch: 90);
        kit.Around(4, _ =>
        {
            kit.Bar(default, new(0, 0, 7.5f), 0.25f, Walnut);
            kit.Slab(new(0.85f, 0, 4.6f), new(1.6f, 0.08f, 5.6f), White);
        });
    });

    private static readonly Mesh Sheep = Mesh.Build(kit =>
    {
        kit.Ball(Vector3.Up * 0.65f, new(0.85f, 0.8f, 1.2f), White, 7);
        kit.Slab(new(0, 0.55f, 0.65f), new(0.3f, 0.36f, 0.4f), Steel);
        kit.Legs(default, new(0.35f, 0.4f, 0.6f), 0.11f, Steel);
    });

    private static IReadOnlyList<CottagesConfig.CottagePoint> Cottages => Asset.Require<CottagesConfig>(CottagesConfig.Key).Points;

    public static Landscape Plan(Season season)
    {
        var land = new Landscape(seed: 3);
        land.Floor(Vector3.Zero, 200, 200);
        var farmhouse = Farmhouse(season);
        foreach (var point in Cottages)
            Yard(land, season, point.Position, farmhouse);
        land.Stage(kit => kit.Lathe(season.Grass, 36, new(VillageRadius + 1, -0.04f), new(0, -0.04f)));
        Green(land, season);
        Woods(land, season);
        Fields(land, season);
        land.Hills(14, 250, 36, season.Hills);
        land.Hills(13, 430, 85, season.FarHills);
        land.Clouds(20);
        land.Balloons(5);
        return land;
    }

    private static Mesh Farmhouse(Season season) => Mesh.Build(kit =>
    {
        FarHouses.Gabled(kit, new(7, 5.4f, 7), 0xFFE8B8, season.Roof, Blue);
        kit.Around(5, i =>
        {
            using (kit.At(new(0, 0, 7), scale: i % 2 == 0 ? 1.4f : 0.9f))
                kit.Add(i % 2 == 0 ? season.Bush : season.Orchard[0]);
        });
    });

    private static void Yard(Landscape land, Season season, Vector3 center, Mesh farmhouse)
    {
        var bearing = Mathx.Atan2(center.X, center.Z);
        land.With(root => root.AddChild("Yard", center, new(0, bearing, 0)).Add(new LotFiller { Mesh = farmhouse }));
        land.Stage(kit =>
        {
            using var facingOut = kit.At(center, bearing);
            kit.Lathe(season.Lane, 28, new(YardRadius + 1.8f, -0.02f), new(YardRadius, -0.02f));
            kit.Patch(new(0, -0.02f, -YardRadius - 8), 2.2f, 14, season.Lane);
        });

        var paddock = Polar(bearing + 30, center.Length() + 4);
        var crop = land.AnyOf(season.Crops);
        land.Put(paddock, yaw: bearing + 30, model: kit => kit.Row(6, 1.5f, _ =>
            kit.Slab(Vector3.Forward * 4, new(1.1f, 0.55f, 13), crop, taper: 0.8f)));
        foreach (var (place, scale, model) in Meadow)
            land.Put(Quaternion.Yaw(bearing + 30) * place, model, bearing + 30, scale);
        land.Put(Polar(bearing + 30, 26), MathF.Round(bearing / 60) % 2 == 0 ? Yards.DuckPond : Camp, bearing, scale: 2.6f);
        for (var i = 0; i < 4; i++)
            land.Plant(Polar(bearing + 30 + (i % 2 * 2 - 1) * land.Between(9, 12), land.Between(22, 33)), Sheep, 0.9f, 1.1f);
        for (var i = 0; i < 16; i++)
        {
            var (place, petals) = (center + Polar(i * 22.5f + 11, land.Between(12.8f, 15)), land.AnyOf(season.Litter));
            if (i % 2 == 0)
                land.Plant(place, season.Bush, 0.7f, 1);
            else
                land.Put(place, kit => Daisies(kit, petals));
        }
    }

    private static void Camp(MeshKit kit) => kit.Around(3, _ =>
    {
        using var pitch = kit.At(Vector3.Forward * 1.35f, scale: 0.5f);
        Yards.Tent(kit);
    });

    private static void Daisies(MeshKit kit, Paint petals) => kit.Around(5, i =>
    {
        using var flower = kit.At(new(0, 0.16f, 0.3f + i * 0.2f), pitch: 12);
        kit.Lathe(petals, 6, new(0.15f, 0.02f), new(0, 0));
        kit.Patch(Vector3.Up * 0.03f, 0.08f, 0.08f, petals.Darker(0.25f));
    });

    private static void Green(Landscape land, Season season)
    {
        land.Stage(kit =>
        {
            kit.Lathe(season.Lane, 24, new(GreenRadius + 2, -0.02f), new(GreenRadius, -0.02f));
            kit.Lathe(season.Pond, 16, new(5, 0), new(0, 0));
            kit.Lathe(season.Lane, 16, new(6, -0.04f), new(5.4f, 0.2f), new(4.9f, 0));
        });
        for (var i = 0; i < 9; i++)
            land.Plant(Polar(i * 40, land.Between(8, 11)), land.AnyOf(season.Orchard), 1.1f, 1.8f);
    }

    private static void Woods(Landscape land, Season season)
    {
        for (var i = 0; i < 170; i++)
        {
            var place = Polar(i * GoldenAngle, i < 90 ? land.Between(VillageRadius + 2, 72) : land.Between(100, 190));
            var tree = land.AnyOf(season.Wood);
            if (Mills.All(mill => mill.AngleTo(place) > 7) && Cottages.All(cottage => (cottage.Position - place).Length() > ClearRadius))
                land.Plant(place, tree, 1, 1.1f + place.Length() / 90);
        }

        foreach (var mill in Mills)
            land.Put(mill, Mill);
        land.Moving(Sails, Mills.Length, (i, seconds) =>
            Procession.Pose(
                Mills[i] - Mills[i].Normalized * 3.2f + Vector3.Up * 12, Mathx.Atan2(Mills[i].X, Mills[i].Z), seconds * 25 + i * 30));
        land.Put(Polar(85, 88), kit => FarHouses.Steeple(kit, Cream, 0x5878D0), yaw: 240);
        foreach (var bearing in (int[])[72, 98, 200, 212, 318, 330])
        {
            var wall = land.AnyOf(FarHouses.Pastels);
            land.Put(Polar(bearing, land.Between(78, 92)), kit =>
                FarHouses.Gabled(kit, new(7, 5.4f, 9), wall, season.Roof, Blue), bearing * 3);
        }
    }

    private static void Mill(MeshKit kit)
    {
        kit.Drum(default, 3.8f, 11, Cream, topRadius: 2.4f);
        kit.Drum(Vector3.Up * 3.6f, 4.4f, 0.4f, Walnut);
        kit.Lathe(0x5878D0, 10, new(2.9f, 11), new(2.4f, 13), new(0, 14.6f));
    }

    private static void Fields(Landscape land, Season season)
    {
        float[] rings = [VillageRadius, 76, 100, 135, 190];
        for (var i = 0; i < 24 * (rings.Length - 1); i++)
        {
            var (near, far, bearing) = (rings[i / 24], rings[i / 24 + 1], i % 24 * 15);
            var crop = i < 24 ? season.Grass : land.AnyOf(season.Crops);
            land.Field(-0.06f, crop, Polar(bearing, near), Polar(bearing + 15, near), Polar(bearing + 15, far), Polar(bearing, far));
        }

        land.Band(_ => 185, _ => Horizon.Edge, -0.3f, season.Grass);
    }
}
