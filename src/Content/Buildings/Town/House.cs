using Vantors.Content.Buildings.Cottages;
using Vantors.Content.Buildings.Streets;
using Vantors.Content.Worlds.Events;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town;

/// <summary>A house of the town, with its front at z = 0 and its door in the middle. It is finished on all four sides.</summary>
/// <param name="Storeys">Above the ground floor.</param>
/// <param name="Roof">Built around the middle of the walls' top.</param>
internal sealed record House(string Name, Paint Wall, Paint Woodwork, int Storeys, Action<MeshKit, House> Roof)
{
    public const float Depth = 8;
    public const float GroundFloor = 3.4f;
    public const int WindowGlass = 0x4C90DC;

    private const float StoreyHeight = 2.7f;
    private const float Bay = 2.5f;

    /// <summary>Lets a house stand on a slope.</summary>
    private const float Footing = 3;

    public float Width { get; init; } = 8;

    /// <summary>The word over a shop; a dwelling has none.</summary>
    public string? Trade { get; init; }

    /// <summary>Stands on the shop's board.</summary>
    public Action<MeshKit>? Emblem { get; init; }

    /// <summary>Takes the place of the ground floor's door and windows.</summary>
    public Action<MeshKit, House>? Front { get; init; }

    public float Height => GroundFloor + Storeys * StoreyHeight;

    public Piece ToPiece() => new(Name, Build, Solid.Hard(Vector3.Back * Depth / 2, new(Width, Height, Depth)))
    {
        Extras = root => RealmDressing.House(root, Width),
    };

    public static void Window(MeshKit kit, Vector3 center, Paint? shutters = null)
    {
        using var wall = kit.At(center);
        kit.Upright(Vector3.Forward * 0.03f, 1.25f, 1.6f, White);
        kit.Row(2, 0.54f, _ => kit.Stack(2, 0.78f, i =>
            kit.Upright(new(0, -0.27f - i * 0.06f, 0.05f), 0.46f, 0.82f - i * 0.32f, Paint.Homely(WindowGlass).Lighter(i * 0.2f))));
        if (shutters is not { } paint)
            return;

        kit.Slab(new(0, -0.95f, 0.1f), new(1.5f, 0.16f, 0.3f), Stone);
        kit.Row(2, 1.66f, _ => kit.Upright(Vector3.Forward * 0.05f, 0.38f, 1.5f, paint));
    }

    public static void Door(MeshKit kit, Paint paint)
    {
        kit.Block(default, new(2.1f, 2.75f, 0.3f), Stone, 0.06f);
        kit.Row(2, 0.82f, _ =>
        {
            kit.Upright(new(0, 1.22f, 0.17f), 0.78f, 2.4f, paint);
            kit.Upright(new(0, 1.75f, 0.19f), 0.5f, 0.9f, Paint.Pane(WindowGlass).Lighter(0.3f));
            kit.Upright(new(0, 0.65f, 0.19f), 0.5f, 0.7f, paint.Darker(0.2f));
        });
    }

    private void Build(MeshKit kit)
    {
        using (kit.At(Vector3.Back * Depth / 2))
        {
            kit.Slab(default, new(Width - 0.04f, Height, Depth), Wall);
            using (kit.At(Vector3.Up * Height))
                Roof(kit, this);
            kit.CastsShadow = false;
            kit.Slab(Vector3.Down * Footing, new(Width, Footing + 0.55f, Depth + 0.14f), Paint.Bricks(Wall.Darker(0.3f)));
            kit.Slab(Vector3.Up * (GroundFloor - 0.1f), new(Width + 0.08f, 0.22f, Depth + 0.3f), Stone);
            kit.Legs(default, new(Width - 0.42f, Height + 0.01f, Depth - 0.22f), 0.4f, Stone);
            kit.Walls(Width, Depth, side => Windows(kit, side));
        }

        kit.CastsShadow = true;
        (Front ?? (Trade is null ? Dwelling : Shop))(kit, this);
        using (kit.At(new Vector3(0, 3.65f, 0.35f)))
            Emblem?.Invoke(kit);
    }

    private void Windows(MeshKit kit, int side)
    {
        var (isFront, bays) = (side == 0, (int)((side % 2 == 0 ? Width : Depth) / Bay));
        kit.Stack(Storeys + 1, StoreyHeight, storey => kit.Row(isFront ? bays : bays - 1, isFront ? Bay : Bay * 1.2f, bay =>
        {
            if (!isFront || storey > 0)
                Window(kit, Vector3.Up * (storey == 0 ? 1.9f : 2.15f), isFront ? Woodwork : (Paint?)null);
            if (isFront && storey == 1 && bay % 2 == 0)
                WindowBox(kit, new(0, 1.35f, 0.2f));
        }));
    }

    private static void WindowBox(MeshKit kit, Vector3 foot)
    {
        kit.Slab(foot, new(1.2f, 0.22f, 0.26f), Foliage, 1.1f);
        kit.Row(3, 0.38f, i => kit.Upright(foot + new Vector3(0, 0.2f, 0.17f), 0.22f, 0.2f, i == 1 ? Gold : Pink));
    }

    private static void Dwelling(MeshKit kit, House house)
    {
        Door(kit, house.Woodwork);
        using (kit.At(new Vector3(0, 2.75f, 0.3f)))
            kit.Prism([new(-1.4f, 0), new(1.4f, 0), new(0, 0.6f)], 0.8f, house.Woodwork, 0.05f);
        kit.Row(2, 2 * Bay, _ =>
        {
            Window(kit, Vector3.Up * 1.9f, house.Woodwork);
            WindowBox(kit, new(0, 1.1f, 0.2f));
        });
    }

    private static void Shop(MeshKit kit, House house)
    {
        var paint = house.Woodwork;
        kit.Block(new(0, 2.8f, 0.3f), new(7.2f, 0.85f, 0.7f), paint, 0.08f);
        kit.Letter(house.Trade!, new(0, 3.23f, 0.67f), 0.62f, White);
        kit.Slab(default, new(7, 2.8f, 0.2f), paint.Darker(0.12f));
        Door(kit, paint);
        kit.Row(2, 4.6f, side =>
        {
            kit.Upright(new(0, 1.5f, 0.12f), 2.1f, 1.8f, Paint.Glow(0xD8B878));
            kit.Stack(2, 0.65f, shelf => Frontages.Goods(kit, house.Name.Length + side * 2 + shelf));
            using (kit.At(new(0, 2.8f, 0.4f), scale: 0.95f))
                Frontages.Awning(kit, 5, paint);
        });
    }
}
