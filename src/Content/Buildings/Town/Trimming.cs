using Vantors.Content.Buildings.Streets;
using Vantors.Engine.Drawing;
using Vantors.Game.State;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town;

/// <summary>What a piece of a route wears in one world only: lights at night, and snow in winter.</summary>
internal sealed class Trimming(string[] worlds, Action<SceneObject> trim) : Behaviour
{
    private const int Snow = 0xF4F8FF;

    private static readonly string[] Night = ["cover_mode_night"];
    private static readonly string[] Winter = ["cover_mode_winter"];

    /// <summary>All worlds with snow, also those whose ground is white without a blanket.</summary>
    private static readonly string[] Snowbound = [.. Winter, "boss_mode_winter"];

    private static readonly Mesh Bulbs = MeshShapes.Shadowless(kit => kit.Row(4, 1, i =>
        kit.Ball(Vector3.Up * 0.1f, 0.26f, Paint.Glow(InTurn(i, Lamplight, Pink, Lamplight, Cyan)), 4)));

    private static readonly Mesh Drift = MeshShapes.Shadowless(kit => kit.Row(2, 2, i =>
        kit.Ball(Vector3.Forward * (i * 0.3f - 0.15f), new Vector3(2.9f, 0.5f + i * 0.2f, 1.7f - i * 0.3f), Snow, 6)));

    private static readonly Mesh Dusting = MeshShapes.Shadowless(kit => kit.Around(5, i =>
        kit.Spot(new(0, 0.09f, 0.5f + i % 3 * 0.6f), 0.8f - i % 3 * 0.25f, Snow, 9)));

    private static readonly Mesh Blanket = MeshShapes.Shadowless(kit => kit.Patch(Vector3.Up * 0.008f, Grounds.Size, Grounds.Size, Snow));

    public static void Edging(SceneObject piece, float height)
    {
        piece.Add(new Trimming(Winter, edging => edging.AddChild("Drift").AddMesh(Drift)));
        piece.Add(new Trimming(Night, edging =>
        {
            edging.AddChild("Bulbs", Vector3.Up * height).AddMesh(Bulbs);
            Neon.AddPool(edging, Vector3.Up * 0.1f, new(5.5f, 4), 0xC08040);
        }));
    }

    public static void Mark(SceneObject piece) => piece.Add(new Trimming(Winter, mark => mark.AddChild("Dusting").AddMesh(Dusting)));

    /// <summary>For the ground beside the road, where a hostage in white does not run.</summary>
    public static void Verge(SceneObject piece) => piece.Add(new Trimming(Winter, tile => tile.AddChild("Blanket").AddMesh(Blanket)));

    /// <summary>For what would stand in leaf or in bloom.</summary>
    public static void Frost(SceneObject piece, string name, Action<MeshKit> build) => piece.Add(new Trimming(Snowbound, growth =>
    {
        var look = growth.Require<MeshRenderer>();
        look.Enabled = false;
        growth.AddChild("Frosted").AddMesh(Mesh.Shared(("frosted", name), build), look.Material);
    }));

    public static void Lamp(SceneObject piece) => piece.Add(new Trimming(Night, StreetFurniture.AddLamplight));

    public static void Beacon(SceneObject piece) => piece.Add(new Trimming(Night, beacon =>
        Neon.AddPool(beacon, Vector3.Up * 0.1f, new(4.5f), 0x70C0FF)));

    protected override void OnStart()
    {
        if (worlds.Contains(Data.LevelState.World?.Id))
            trim(Object);
    }
}
