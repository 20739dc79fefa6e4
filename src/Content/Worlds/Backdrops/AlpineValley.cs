using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Content.Worlds.Backdrops.Trees;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Worlds.Backdrops;

/// <summary>A ski resort in falling snow: chalets around a frozen lake, fir woods, a cable car and two ranges of peaks.</summary>
internal static class AlpineValley
{
    private const float LakeRadius = 21;
    private const int Track = 0xC8D4F0;

    private static readonly Vector3 Lake = Polar(40, 52);
    private static readonly Vector3 ValleyStation = Polar(170, 48, 9);
    private static readonly Vector3 TopStation = Polar(245, 200, 52);
    private static readonly int[] Walls = [0x38A8C8, 0xF0B848, 0x9A8CE8, 0xB87848, 0x48B898, 0xD89060];

    public static Landscape Plan()
    {
        var land = new Landscape(seed: 8);
        land.Stage(Footings.Crag, Footings.CragSolids);
        land.Stage(Square);
        land.Floor(Vector3.Zero, 160, 160);
        land.Put(Lake, FrozenLake);
        Village(land);
        CableCar(land);
        for (var i = 0; i < 330; i++)
        {
            var place = Polar(i * GoldenAngle, i < 40 ? land.Between(28, 60) : land.Between(72, 165));
            var isWood = i < 40 || Mathx.Sin(i * GoldenAngle * 5) > -0.45f;
            if (isWood && Vector3.Distance(place, Lake) > LakeRadius + 3)
                land.Plant(place, SnowyFir, 1, 1.2f + place.Length() / 90);
        }

        land.Band(_ => 26, _ => Horizon.Edge, -0.1f, Snow);
        land.Hills(16, 215, 24, Snow);
        land.Mountains(15, 340, 95, 0x5C74C4, Snow);
        land.Mountains(13, 600, 200, 0x6C8CD8, Snow);
        land.Clouds(10);
        land.With(Weather.Snow);
        return land;
    }

    private static void Square(MeshKit kit)
    {
        kit.CastsShadow = false;
        kit.Lathe(Paint.Tiles(Track), 32, new(12.5f, 0.02f), new(0, 0.02f));
        kit.Lathe(Snow, 32, new(20, 0), new(15, 0.1f), new(13.4f, 0.5f), new(12.3f, 0));
        kit.Lathe(Track, 32, new(23, 0), new(20, 0));
        kit.Lathe(Snow, 32, new(26.5f, -0.1f), new(24, 0.4f), new(23, 0));
        kit.Around(12, i =>
        {
            using var spot = kit.At(new(0, 0.05f, 17), yaw: 180, scale: 0.32f);
            if (i % 3 == 0)
                Snowman(kit);
            else
                kit.Add(SnowyFir);
        });
    }

    private static void Snowman(MeshKit kit)
    {
        kit.Ball(Vector3.Up * 1.3f, 3.2f, Snow, 8);
        kit.Ball(Vector3.Up * 3.5f, 2.2f, Snow, 8);
        kit.Drum(Vector3.Up * 2.5f, 1.05f, 0.4f, Blue, 8);
        kit.Drum(Vector3.Up * 4.3f, 0.75f, 1.1f, Steel, 8);
        kit.Rod(new(0, 3.6f, 1), new(0, 3.5f, 2), 0.22f, Orange, 4, 0.01f);
    }

    private static void FrozenLake(MeshKit kit)
    {
        kit.Lathe(0x70CCF5, 24, new(LakeRadius - 5, 0.05f), new(0, 0.05f));
        kit.Lathe(0xA8E4FC, 24, new(LakeRadius - 1, 0.05f), new(LakeRadius - 5, 0.05f));
        kit.Lathe(Snow, 24, new(LakeRadius + 2, -0.1f), new(LakeRadius, 0.6f), new(LakeRadius - 1, 0));
        kit.Around(5, i =>
        {
            using (kit.At(new Vector3(4 + i, 0.12f, 3)))
                kit.Lathe(0xD8F4FF, 16, new(3.2f + i % 2 * 2, 0), new(3 + i % 2 * 2, 0));
        });
    }

    private static void Village(Landscape land)
    {
        land.Put(Polar(300, 66), kit => FarHouses.Steeple(kit, Cream, 0x38A898), yaw: 120);
        for (var i = 0; i < 30; i++)
        {
            var bearing = i * 24 + land.Between(-4, 4);
            var place = Polar(bearing + i / 15 * 12, (i < 15 ? 39 : 60) + land.Between(-3, 5), -0.1f);
            var (size, wall) = (new Vector3(land.Between(6, 8), land.AnyOf(3.2f, 5.8f), 7), land.AnyOf(Walls));
            if (Vector3.Distance(place, Lake) > LakeRadius + 6 && Vector3.Distance(place, Polar(300, 70)) > 13)
                land.Put(place, kit => FarHouses.Gabled(kit, size, wall, Snow, 0xF8D080), bearing + land.Between(-30, 30));
        }
    }

    private static void CableCar(Landscape land)
    {
        const int Cabins = 9;
        land.Hill(TopStation.Flat, 70, TopStation.Y - 6, Snow);
        land.Put(ValleyStation, kit => kit.Bar(default, TopStation - ValleyStation, 0.16f, Steel));
        foreach (var share in (float[])[0, 0.3f, 0.62f, 1])
        {
            var top = Vector3.Lerp(ValleyStation, TopStation, share);
            land.Put(top.Flat, kit =>
            {
                kit.Slab(Vector3.Forward * 2, new(1.3f, top.Y + 0.6f, 1.3f), Blue, taper: 0.4f);
                kit.Slab(Vector3.Up * top.Y, new(0.6f, 0.6f, 5.5f), Gold);
            });
        }

        land.Moving(Craft.Gondola, Cabins, isTinted: true, route: (i, seconds) =>
            Procession.Pose(Vector3.Lerp(ValleyStation, TopStation, Mathx.Repeat((float)i / Cabins + seconds / 70, 1))));
    }
}
