using Vantors.Content.Buildings.Town;
using Vantors.Engine.Drawing;
using Vantors.Game.Modes.Boss.Cameras;
using Vantors.Game.Modes.Boss.Helicopter;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Arenas;

/// <summary>The tall house into which a helicopter crashes. Its front is at z = 0, and a searchlight on it follows the flight.</summary>
internal static class CrashTower
{
    private const float CrashHeight = 11;

    private static readonly House Hotel = new("CrashTower", Paint.Bricks(0xFFC8A0), Navy, 5, HouseRoofs.Terrace)
    {
        Width = 12,
        Trade = "HOTEL",
    };

    private static readonly Mesh Searchlight = Mesh.Build(kit =>
    {
        kit.Rod(Vector3.Back * 0.6f, Vector3.Forward * 0.6f, 0.7f, Silver, sides: 12);
        kit.Rod(Vector3.Forward * 0.5f, Vector3.Forward * 0.66f, 0.58f, Paint.Glow(0xFFF4C0), sides: 12);
    });

    public static void Build(SceneObject root)
    {
        Hotel.ToPiece().BuildOn(root);
        root.AddChild("Searchlight", new(4.4f, Hotel.Height + 1.3f, -1.2f)).AddMesh(Searchlight).Object.Add<PointOnCamera>();
        root.Add(new BossHelicopterCrashBuilding { HelicopterCrashPoint = root.AddChild("CrashPoint", Vector3.Up * CrashHeight) });
    }
}
