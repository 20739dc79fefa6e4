using Vantors.Content.Worlds;
using Vantors.Engine.Drawing;
using static Vantors.Content.Buildings.BuildingPaints;

namespace Vantors.Content.Buildings.Town.Districts;

/// <summary>The fair's great rides, which stand up to a giant and keep turning as it goes by.</summary>
internal static class Rides
{
    private const float WheelRadius = 6.5f;
    private const int Gondolas = 10;
    private const float WheelSpeed = 12;
    private const int TrackPieces = 60;

    private static readonly Vector3 Hub = Vector3.Up * (WheelRadius + 2.2f);

    private static readonly Mesh Wheel = Mesh.Build(kit =>
    {
        using var upright = kit.At(pitch: 90);
        kit.Drum(Vector3.Down * 1.3f, 0.9f, 2.6f, Paint.Gloss(Gold));
        foreach (var side in MeshKit.Sides)
        {
            using var rim = kit.At(Vector3.Up * side * 0.9f);
            kit.Torus(default, WheelRadius, 0.2f, Pink, 20, 4);
            kit.Torus(default, WheelRadius * 0.55f, 0.13f, Cyan, 20, 4);
            kit.Around(Gondolas, _ =>
            {
                kit.Bar(default, Vector3.Forward * WheelRadius, 0.16f, White);
                kit.Ball(Vector3.Forward * WheelRadius, 0.65f, Paint.Glow(Lamplight), 5);
            });
        }
    });

    private static readonly Mesh Gondola = Mesh.Build(kit =>
    {
        kit.Drum(Vector3.Down * 1.9f, 0.6f, 0.8f, White, 8, 0.85f);
        kit.Slab(Vector3.Down * 1.2f, new(0.12f, 1, 0.12f), Steel);
        kit.Drum(Vector3.Down * 0.5f, 0.9f, 0.5f, White, 8, 0.05f);
    });

    private static readonly Mesh Swings = Mesh.Build(kit =>
    {
        kit.StripedCone(Vector3.Up * 7, 2.8f, 1.6f, Violet);
        kit.Around(8, i =>
        {
            kit.Bar(new(0, 6.7f, 2.4f), new(0, 4, 4.2f), 0.07f, White);
            using var seat = kit.At(new(0, 3.6f, 4.4f), pitch: -32);
            kit.Block(default, new(0.9f, 0.6f, 0.8f), Paint.Gloss(Assorted(i)), 0.15f);
        });
    });

    private static readonly Mesh CoasterCar = Mesh.Build(kit =>
    {
        kit.Block(Vector3.Up * 0.2f, new(1.2f, 0.75f, 1.6f), Paint.Gloss(White), 0.22f);
        kit.Slab(new(0, 0.9f, -0.45f), new(0.95f, 0.4f, 0.25f), Navy);
    });

    public static Piece[] Pieces { get; } =
    [
        new("GreatWheel", WheelStand, Solid.Soft(9, 1, 4)) { Extras = TurnWheel },
        new("SwingRide", SwingMast, Solid.Soft(3, 1, 3))
        {
            Extras = Procession.OfOne(Swings, seconds => Procession.Pose(default, seconds * 70)),
        },
        new("RollerCoaster", Coaster)
        {
            Extras = root => root.Add(new Procession { Mesh = CoasterCar, Count = 5, IsTinted = true, PoseAt = CarPose }),
        },
        new("FunHouse", FunHouse, Solid.Hard(Vector3.Back * 2.5f, new(10, 5, 5))),
    ];

    private static void WheelStand(MeshKit kit)
    {
        kit.Block(default, new(10, 0.3f, 4.6f), Violet, 0.1f);
        kit.Around(2, _ => kit.Mirrored(() => kit.Beam(new(4, 0, 1.9f), Hub + Vector3.Forward * 1.3f, 0.5f, Blue, 0.08f)));
    }

    private static void TurnWheel(SceneObject root)
    {
        root.Add(new Procession { Mesh = Wheel, Count = 1, PoseAt = (_, seconds) => Procession.Pose(Hub, roll: seconds * WheelSpeed) });
        root.Add(new Procession
        {
            Mesh = Gondola,
            Count = Gondolas,
            IsTinted = true,
            PoseAt = (i, seconds) =>
                Procession.Pose(Hub + Quaternion.Euler(0, 0, seconds * WheelSpeed + i * 360f / Gondolas) * Vector3.Up * WheelRadius),
        });
    }

    private static void SwingMast(MeshKit kit)
    {
        kit.Drum(default, 2.6f, 0.4f, Blue, 14);
        kit.Gores(Vector3.Up * 0.4f, Orange, 8, new(1.2f, 0), new(0.6f, 2), new(0.6f, 6.4f));
        kit.Ball(Vector3.Up * 8.8f, 0.7f, Paint.Gloss(Gold), 6);
    }

    private static Vector3 TrackAt(float degrees) =>
        new(Mathx.Sin(degrees) * 14, 5.4f + Mathx.Sin(degrees * 3) * 2.4f - Mathx.Cos(degrees) * 1.6f, Mathx.Cos(degrees) * 4);

    private static Matrix4x4 CarPose(int car, float seconds)
    {
        var degrees = seconds * 42 - car * 8;
        var place = TrackAt(degrees);
        return Matrix4x4.CreateFromQuaternion(Quaternion.Look(TrackAt(degrees + 2) - place)) with { Translation = place };
    }

    private static void Coaster(MeshKit kit)
    {
        Vector3[] track = [.. Enumerable.Range(0, TrackPieces + 1).Select(i => TrackAt(i * 360f / TrackPieces))];
        kit.Pipe(track, 0.38f, Paint.Gloss(Gold), 5);
        for (var i = 0; i < TrackPieces; i += 2)
        {
            kit.Bar(track[i].Flat, track[i], 0.26f, White);
            kit.Bar(track[i].Flat, track[i + 2] + Vector3.Down * 0.5f, 0.14f, Trim);
        }
    }

    /// <summary>Its front is a clown's face, and the way in is its mouth.</summary>
    private static void FunHouse(MeshKit kit)
    {
        kit.Block(Vector3.Back * 2.5f, new(10, 5, 5), Paint.Stripes(Cyan), 0.12f);
        kit.Mirrored(() =>
        {
            kit.Gores(new(4.4f, 0, -0.6f), Violet, 8, new(1, 0), new(1, 6));
            kit.StripedCone(new(4.4f, 6.2f, -0.6f), 1.3f, 1.8f, Gold);
            kit.Ball(new(2.7f, 5.4f, -0.3f), 2.4f, Orange, 8);
            kit.Disc(new(1.1f, 5.2f, 0.2f), 0.65f, 0.1f, Blue);
            kit.Disc(new(1.1f, 5.1f, 0.3f), 0.32f, 0.06f, Ink);
        });
        kit.Disc(new(0, 3.9f, -0.5f), 3, 0.7f, Cream, 18);
        kit.Ball(new(0, 4.1f, 0.4f), 1.2f, Paint.Gloss(Pink), 8);
        kit.StripedCone(new(0, 6.9f, -0.4f), 1.3f, 2.2f, Blue);
        kit.Prism([new(-2, 3.2f), new(-1.3f, 0), new(1.3f, 0), new(2, 3.2f), new(0, 2.8f)], 0.6f, Navy, 0);
    }
}
