using Vantors.Content.Worlds.Backdrops;
using Vantors.Content.Worlds.Events.Ways;
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;
using static Vantors.Content.MeshShapes;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Worlds.Events;

/// <summary>A jungle of ferns and bones under smoking volcanoes, where long-necked herds graze and pterosaurs wheel.</summary>
internal static class DinoRealm
{
    private const int Basalt = 0x6C5488;
    private const int Volcanoes = 6;
    private const int PuffsEach = 7;
    private const float CraterHeight = 105;

    private static readonly Mesh Smoke = Shadowless(kit => kit.Ball(default, 1, Paint.Cloud(0xC8A8C0), 8));

    private static readonly Mesh Pterosaur = Shadowless(kit =>
    {
        kit.Ball(default, new Vector3(1, 1, 3), White, 6);
        kit.Rod(new(0, 0.4f, 1), new(0, 0.1f, 4), 0.45f, Gold, 4, 0.05f);
        kit.Mirrored(() =>
        {
            using (kit.At(roll: 22))
            using (kit.At(pitch: 90))
                kit.Prism([new(0, -1.2f), new(2.4f, -0.4f), new(6, -1.2f), new(2.8f, 1.4f), new(0, 0.8f)], 0.3f, White, 0);
        });
    });

    public static Realm Realm { get; } = new(
        Ground: 0x78C040,
        Sea: 0x20B8A0,
        Growth: [Trees.Palm, Fern(0x28A858), Fern(0x98D838), Trees.Palm, Fern(0x18987C), Nest()],
        Landmarks: [Longneck(0x58A8E8), Ribs(), Plateback(), Longneck(0xB888E8)],
        DinoWay.Way,
        Sights);

    private static Vector3 Crater(int index) => Polar(20 + index * 360 / Volcanoes, 310 + index % 2 * 70, CraterHeight);

    private static void Sights(Landscape land)
    {
        land.Mountains(13, 680, 130, 0xB070A0, 0xE8A0A0);
        land.Clouds(8);
        land.With(root => root.Add(new Flurry { Colors = [Color.Hex(0xFFC040)], Size = 0.045f, Sinking = -0.4f }));
        for (var i = 0; i < Volcanoes; i++)
            land.Put(Crater(i) with { Y = -2 }, Volcano, i * 50);
        land.Moving(Smoke, Volcanoes * PuffsEach, (i, seconds) =>
        {
            var age = (seconds * 0.05f + (float)(i / Volcanoes) / PuffsEach) % 1;
            var drift = new Vector3(age * age * 50 + Scatter.Wobble(i) * 8, age * 95, 0);
            return Matrix4x4.CreateScale(Mathx.Sin(MathF.Sqrt(age) * 180) * 44) * Procession.Pose(Crater(i % Volcanoes) + drift);
        });
        land.Moving(Pterosaur, 12, isTinted: true, route: (i, seconds) =>
            Matrix4x4.CreateScale(1, MathF.Sin(seconds * 3 + i) * 0.6f + 0.9f, 1)
            * Procession.Circling(Vector3.Up * (22 + i % 4 * 6), 80 + i % 3 * 16, i * 30 + seconds * 4));
    }

    private static void Volcano(MeshKit kit)
    {
        Vector2[] slope = [new(125, 0), new(70, 38), new(38, 76), new(22, CraterHeight)];
        kit.Lathe(Basalt, 12, slope);
        kit.Drum(Vector3.Up * (CraterHeight - 8), 27, 10, Paint.Glow(0xFF7018), 12, 22);
        kit.Around(6, i => kit.Pipe(
            [.. slope.Skip(i % 3).Select(point => new Vector3(Scatter.Wobble(i + (int)point.Y) * 6, point.Y, point.X))], 4.5f,
                Paint.Glow(0xFF8820), 4));
    }

    private static Mesh Fern(Paint green) => Shadowless(kit => kit.Around(7, i =>
    {
        using (kit.At(pitch: 25 + i % 2 * 24))
            kit.Ball(Vector3.Up * 2.2f, new Vector3(1.3f, 4.6f, 0.25f), green.Lighter(i % 3 * 0.1f), 5);
    }));

    private static Mesh Nest() => Shadowless(kit =>
    {
        kit.Torus(Vector3.Up * 0.3f, 1.4f, 0.5f, 0xC08C58, 8, 4);
        kit.Around(3, i => kit.Ball(new(0, 1, 0.6f), new Vector3(1.1f, 1.7f, 1.1f), i == 0 ? Cyan : Cream, 6));
    });

    private static Mesh Longneck(Paint hide) => Shadowless(kit =>
    {
        kit.Ball(Vector3.Up * 3.8f, new Vector3(3.6f, 3.6f, 6.4f), hide, 8);
        kit.Legs(default, new(2, 3.2f, 3.2f), 1.1f, hide.Darker(0.15f));
        kit.Capsule(new(0, 4.2f, 2), new(0, 7, 3.8f), 1.1f, hide, 6, 0.7f);
        kit.Capsule(new(0, 7, 3.8f), new(0, 11, 4.2f), 0.7f, hide, 6, 0.55f);
        kit.Ball(new(0, 11.3f, 4.8f), new Vector3(1.4f, 1.3f, 2.4f), hide, 6);
        kit.Rod(new(0, 4, -2.2f), new(0, 2.4f, -8), 1.2f, hide, 6, 0.1f);
        kit.Row(2, 1.2f, _ => kit.Ball(new(0, 11.6f, 4.9f), 0.36f, Ink, 4));
    });

    private static Mesh Plateback() => Shadowless(kit =>
    {
        kit.Ball(Vector3.Up * 3, new Vector3(7, 3.8f, 3.2f), Gold, 8);
        kit.Legs(default, new(3.4f, 2.4f, 1.8f), 1, Orange);
        kit.Capsule(new(2.6f, 2.6f, 0), new(5, 1.8f, 0), 1, Gold, 6, 0.7f);
        kit.Rod(new(-2.6f, 3, 0), new(-7, 3.4f, 0), 1.2f, Gold, 6, 0.1f);
        kit.Row(5, 1.5f, i => kit.Ball(Vector3.Up * (5.5f - (i - 2) * (i - 2) * 0.3f), new Vector3(1.5f, 2.6f, 0.3f), Violet, 4));
    });

    private static Mesh Ribs() => Shadowless(kit =>
    {
        kit.Row(5, 1.7f, i =>
        {
            var size = 1 - Math.Abs(i - 2) * 0.13f;
            kit.Pipe([.. Enumerable.Range(0, 7).Select(k => new Vector3(0, Mathx.Sin(k * 30) * 6, Mathx.Cos(k * 30) * 3) * size)], 0.36f,
                Cream, 4);
        });
        kit.Pipe([new(-7, 0, 0), new(-3.4f, 4.5f, 0), new(0, 6, 0), new(3.4f, 4.5f, 0), new(5.5f, 2, 0)], 0.5f, Cream, 4);
        kit.Ball(new(6.6f, 1.3f, 0), new Vector3(4, 2.6f, 2.4f), Cream, 6, 0.7f);
        kit.Ball(new(6.2f, 1.8f, 0), new Vector3(0.9f, 0.9f, 2.5f), Basalt, 5);
    });
}
