using Vantors.Content.Buildings.Streets;
using Vantors.Content.Worlds;
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town.Districts;

/// <summary>Rides, booths and the beach beside them.</summary>
internal static class Funfair
{
    private static readonly Mesh Roundabout = Mesh.Build(kit =>
    {
        kit.Drum(Vector3.Up * 0.3f, 3.3f, 0.15f, Paint.Planks(Wood), 16);
        kit.StripedCone(Vector3.Up * 3.5f, 3.7f, 1.7f, Pink);
        kit.Around(6, i =>
        {
            using var place = kit.At(Vector3.Forward * 2.5f);
            kit.Slab(Vector3.Up * 0.4f, new(0.08f, 3, 0.08f), Gold);
            using (kit.At(Vector3.Up * (1.3f + i % 2 * 0.4f)))
                Horse(kit, Assorted(i));
        });
    });

    public static Piece[] Pieces { get; } =
    [
        new("Carousel", Carousel, [.. Solid.Soft(6.6f, 0.5f, 2.8f).Around(4, 180)])
        {
            Extras = Procession.OfOne(Roundabout, seconds => Procession.Pose(default, seconds * 35)),
        },
        new("BigTop", BigTop, Solid.Hard(default, new(10, 4, 10))),
        new("HelterSkelter", HelterSkelter, Solid.Hard(default, new(4, 8, 4))),
        Booth("PrizeBooth", "PRIZES", Violet, Emblems.Teddy),
        Booth("CandyBooth", "CANDY", 0xF070A8, Emblems.Cornet),
        Booth("DuckBooth", "DUCKS", Blue, Emblems.Fish),
        new("BalloonCart", BalloonCart, Solid.Soft(1.2f, 0.9f, 0.8f)),
        new("BeachHuts", BeachHuts, Solid.Hard(default, new(8, 2.4f, 2.2f))),
        new("Sunbathing", Sunbathing),
        new("Sandcastle", Sandcastle),
    ];

    private static Piece Booth(string name, string word, Paint paint, Action<MeshKit> emblem) =>
        new(name, kit => Booth(kit, word, paint, emblem), Solid.Hard(Vector3.Back * 1.5f, new(5, 3, 3)));

    private static void Booth(MeshKit kit, string word, Paint paint, Action<MeshKit> emblem)
    {
        kit.Block(Vector3.Back * 1.6f, new(4.7f, 3, 2.8f), Paint.Stripes(paint.Lighter(0.55f)), 0.08f);
        kit.Block(Vector3.Back * 0.1f, new(4.8f, 0.9f, 0.7f), Paint.Stripes(paint), 0.06f);
        kit.Upright(new(0, 1.75f, -0.18f), 4.2f, 1.6f, Navy);
        using (kit.At(new Vector3(0, 0.2f, -0.25f)))
            kit.Row(2, 2.1f, side => kit.Stack(2, 0.6f, shelf => Frontages.Goods(kit, word.Length + side + shelf * 2)));
        using (kit.At(new Vector3(0, 2.9f, -0.3f)))
            Frontages.Awning(kit, 10, paint);
        kit.Block(new(0, 2.9f, -1.5f), new(5, 0.85f, 2.9f), paint, 0.12f);
        kit.Letter(word, new(0, 3.34f, -0.03f), 0.66f, Paint.Glow(Lamplight));
        using (kit.At(new Vector3(0, 3.75f, -1)))
            emblem(kit);
    }

    private static void Horse(MeshKit kit, Paint saddle)
    {
        kit.Ball(default, new Vector3(1.25f, 0.6f, 0.5f), White, 6);
        kit.Slab(default, new(0.4f, 0.33f, 0.54f), saddle);
        kit.Bar(new(0.4f, 0.05f, 0), new(0.62f, 0.6f, 0), 0.26f, White);
        kit.Bar(new(0.5f, 0.66f, 0), new(0.95f, 0.48f, 0), 0.25f, White);
        kit.Mirrored(() => kit.Bar(new(0.35f, -0.1f, 0), new(0.7f, -0.6f, 0), 0.15f, White));
    }

    private static void Carousel(MeshKit kit)
    {
        kit.Drum(default, 3.6f, 0.3f, Violet, 16);
        kit.Gores(Vector3.Up * 0.3f, Gold, 8, new(0.9f, 0), new(0.9f, 3.2f));
        kit.Ball(Vector3.Up * 5.35f, 0.5f, Paint.Gloss(Gold), 6);
    }

    private static void BigTop(MeshKit kit)
    {
        kit.Gores(default, Blue, 20, new(6, 0), new(5.7f, 3.3f));
        kit.Gores(Vector3.Up * 3.3f, Blue, 20, new(6.3f, -0.5f), new(6.3f, 0), new(3, 1.6f), new(1, 3.4f), new(0, 5));
        kit.Prism([new(0, 8.2f), new(1.6f, 8.7f), new(0, 9.2f)], 0.08f, Gold, 0);
        using var porch = kit.At(Vector3.Forward * 5.7f);
        kit.Prism([new(-2, 0), new(2, 0), new(1.8f, 2.7f), new(0, 3.8f), new(-1.8f, 2.7f)], 1.8f, Paint.Stripes(Gold), 0.06f);
        kit.Prism([new(-1.3f, 0), new(1.3f, 0), new(0, 3)], 1.86f, Navy, 0);
    }

    private static void HelterSkelter(MeshKit kit)
    {
        kit.Gores(default, Trim, 12, new(2, 0), new(1.2f, 7.5f));
        kit.StripedCone(Vector3.Up * 7.8f, 1.9f, 1.8f, Orange);
        kit.Pipe([.. Enumerable.Range(0, 31).Select(i => Landscape.Polar(i * 30, 2.6f - i * 0.035f, 0.3f + i * 0.22f))], 0.42f, Gold, 5);
    }

    private static void BalloonCart(MeshKit kit)
    {
        kit.Block(Vector3.Up * 0.3f, new(1.2f, 0.65f, 0.8f), Paint.Stripes(Cyan), 0.08f);
        kit.Axles(0.95f, 0.3f, White, -0.3f, 0.3f);
        kit.Around(6, i =>
        {
            Vector3 knot = new(0, 2.1f + i % 3 * 0.4f, 0.55f - i % 3 * 0.1f);
            kit.Bar(Vector3.Up * 0.9f, knot, 0.02f, White);
            kit.Ball(knot + Vector3.Up * 0.3f, new Vector3(0.58f, 0.7f, 0.58f), Paint.Gloss(Assorted(i)), 6);
        });
    }

    private static void BeachHuts(MeshKit kit) => kit.Row(3, 2.65f, i =>
    {
        var paint = Assorted(i * 2 % 5 + i / 2 * 2);
        kit.Prism([new(-1, 0), new(1, 0), new(1, 2), new(0, 2.7f), new(-1, 2)], 2, Paint.Stripes(paint.Lighter(0.35f)), 0);
        kit.Prism([new(-1.25f, 1.85f), new(0, 2.7f), new(1.25f, 1.85f), new(1.25f, 2.05f), new(0, 2.95f), new(-1.25f, 2.05f)], 2.4f, White);
        kit.Upright(new(0, 0.95f, 1.02f), 0.9f, 1.8f, paint.Darker(0.15f));
    });

    private static void Sunbathing(MeshKit kit)
    {
        kit.Row(2, 1.3f, i => kit.Patch(new(0, 0.04f, 0.8f), 0.95f, 1.9f, Paint.Stripes(i == 0 ? Cyan : Pink)));
        kit.Gores(new(1.6f, 0, 0), Blue, 6, new(0, 0), new(0.28f, 0.12f), new(0.28f, 0.42f), new(0, 0.55f));
        using var leaning = kit.At(Vector3.Back * 0.4f, pitch: 10);
        kit.Slab(default, new(0.06f, 2, 0.06f), White);
        kit.StripedCone(Vector3.Up * 1.8f, 1.3f, 0.45f, Orange);
    }

    private static void Sandcastle(MeshKit kit)
    {
        const int WetSand = 0xF0C478;
        kit.Slab(default, new(1.2f, 0.4f, 1.2f), WetSand);
        kit.Around(4, _ => kit.Drum(new(0.6f, 0, 0.6f), 0.3f, 0.65f, WetSand, 6, 0.22f));
        kit.Drum(default, 0.42f, 1, WetSand, 6, 0.28f);
        kit.Prism([new(0, 1), new(0.4f, 1.25f), new(0, 1.45f)], 0.03f, Blue, 0);
    }
}
