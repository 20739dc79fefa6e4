/*
 * Registers props that wait beside the road and, once shot, swing onto it and run toward -x,
 * against the hostage's +x. Every build goes through Park, which makes the SetPiece with its
 * bullseye and shot box, and AddRunaway, which hangs a body under a mover. Two motions lie one
 * inside the other: the mover goes straight along its lane, while Veering gives the body its
 * sideways offset and heading. Rolling props carry their mesh on a further child that Veering
 * spins, driving ones on the body itself. On arrival SetPiece hides the mover and shows the
 * wreckage.
 */
using Vantors.Content.Buildings.Town;
using Vantors.Content.Buildings.Town.Districts;
using Vantors.Content.Props.Models;
using Vantors.Engine.Drawing;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.SetPieces;

/// <summary>Things that break loose and go down the road against the crowd. What rolls is modelled around its axle, x.</summary>
internal static class Runaways
{
    /// <summary>
    /// Measured along the mount's +z, so the first runaway goes from x = -3 to x = -27. It must
    /// stay above Veering.Bend, 8, or the run would end before the body is on its lane.
    /// </summary>
    private const float Way = 24;
    private const float Start = -3;
    private const float Verge = 6;
    private const int Rind = 0x38A848;

    private static readonly Model Melon = new(2, 2, 2, kit =>
    {
        using var lying = kit.At(yaw: 90);
        // The radius follows the sine, 0 at both tips and 1 in the middle, which closes the ends.
        // The number of sides must be even for the two colours to alternate all the way round.
        kit.Hull([.. Enumerable.Sequence(0, 180, 30).Select(a => new HullSection(-Mathx.Cos(a) * 1.15f, 0, Mathx.Sin(a), Mathx.Sin(a)))],
            14, 1, (_, side) => Paint.Gloss(side % 2 == 0 ? Rind : 0xA0E060));
    });

    private static readonly Model Cask = new(2.1f, 2, 2, kit =>
    {
        using (kit.At(Vector3.Right * 1.05f, roll: 90, scale: 2.1f))
            Market.Cask(kit);
    });

    private static readonly Model Log = new(6, 1.3f, 1.3f, kit =>
    {
        kit.Rod(Vector3.Left * 3, Vector3.Right * 3, 0.65f, DarkWood, 9);
        // The light core is 0.03 longer at both ends, so that the cut wood shows and does not
        // share a plane with the bark.
        kit.Rod(Vector3.Left * 3.03f, Vector3.Right * 3.03f, 0.5f, LightWood, 9);
        kit.Row(3, 1.8f, i => kit.Rod(default, Quaternion.Euler(i * 130, 0, 0) * Vector3.Up * 0.9f, 0.17f, Wood, 5));
    });

    private static readonly Model Pipe = new(6, 1.7f, 1.7f, kit =>
    {
        kit.Rod(Vector3.Left * 3, Vector3.Right * 3, 0.85f, Orange, 12);
        kit.Rod(Vector3.Left * 3.02f, Vector3.Right * 3.02f, 0.65f, Soot, 12);
        // Half its height is 0.87 against the pipe's radius of 0.85, so it shows as a thin stripe
        // on two opposite sides and makes the rolling visible.
        kit.Box(default, new(4.4f, 1.74f, 0.3f), Cream, 0);
    });

    private static readonly Model Doughnut = new(2, 4.8f, 4.8f, kit => kit.Mirrored(() =>
    {
        using (kit.At(new(0, -2.375f, 0), yaw: 90, scale: 2.5f))
            Emblems.Doughnut(kit);
    }));

    private static readonly Model BigWheel = new(3, 7, 7, kit =>
    {
        // Inside this roll, y is the axle: the hub spans 1.4 to either side and the rims sit at
        // 1.1. Their 3.35 plus the tube's 0.16 gives the radius of about 3.5 that the size of 7
        // states.
        using var upright = kit.At(roll: 90);
        kit.Drum(Vector3.Down * 1.4f, 0.6f, 2.8f, Gold);
        foreach (var side in MeshKit.Sides)
        {
            kit.Torus(Vector3.Up * side * 1.1f, 3.35f, 0.16f, Red, 20, 4);
            kit.Around(8, _ => kit.Bar(Vector3.Up * side * 1.1f, new(0, side * 1.1f, 3.3f), 0.14f, White));
        }

        kit.Around(8, i => kit.Ball(Vector3.Forward * 2.85f, new Vector3(1.2f, 2, 1.2f), Assorted(i), 8, 0.6f));
    });

    private static readonly Model Wagon = Vehicle(3, 3.2f, 7.6f, kit => Railway.Carriage(kit, Gold));

    private static readonly Model Plane = Vehicle(8.4f, 2.4f, 6, kit => Airfield.Plane(kit, Red));

    private static readonly Model Bulldozer = Vehicle(5, 2.8f, 5, kit =>
    {
        Works.Crawler(kit);
        kit.Prism([new(1.8f, 0.1f), new(2.8f, 0.1f), new(2.3f, 0.8f), new(2.5f, 1.7f), new(2, 1.7f)], 5, Red, 0.08f);
    });

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddProp("RollingMelons", root => BuildRolling(root, Melon, PoolItemType.ParticleLeaf, Pink, 0, -2.2f, 2.2f));
        catalog.AddProp("RollingCasks", root => BuildRolling(root, Cask, PoolItemType.WatterTowerExplosionEffect, Wood, 0, -2.2f, 2.2f));
        catalog.AddProp("RollingLogs", root => BuildRolling(root, Log, PoolItemType.PalletFx, DarkWood, -0.6f, 0.6f));
        catalog.AddProp("RollingPipes", root => BuildRolling(root, Pipe, PoolItemType.CementDestroyFx, Orange, -0.6f, 0.6f));
        catalog.AddProp("RollingDoughnut", root => BuildRolling(root, Doughnut, PoolItemType.GarbageBag, Pink, 0));
        catalog.AddProp("RollingWheel", root => BuildRolling(root, BigWheel, PoolItemType.GarbageBag, Violet, 0));
        // The siding goes on the root, which BuildDriving returns, so it stays in place when the
        // wagon leaves.
        catalog.AddProp("RunawayWagon", root => BuildDriving(root, Wagon).AddMesh(Mesh.Shared("siding", Siding)));
        catalog.AddProp("RunawayPlane", root => BuildDriving(root, Plane));
        catalog.AddProp("RunawayBulldozer", root => BuildDriving(root, Bulldozer));
    }

    /// <summary>Turns one of the town's vehicles to head along +z.</summary>
    private static Model Vehicle(float width, float height, float length, Action<MeshKit> build) => new(width, height, length, kit =>
    {
        using (kit.At(yaw: -90))
            build(kit);
    });

    private static SetPiece Park(SceneObject root, Model model)
    {
        var piece = new SetPiece(root, new(Start + 2.2f, 1.3f, Verge - 2), new(Start, 0, Verge + 0.5f), new(5, model.Size.Y, 4));
        // Hooked up here, once for the whole piece, so that three melons do not play it three
        // times.
        piece.Shot += () => AudioManager.Play(Sounds.DestructBuildingPiece);
        return piece;
    }

    /// <param name="lanes">For each of them, how far from the middle of the road it ends up.</param>
    private static void BuildRolling(SceneObject root, Model model, PoolItemType effect, Paint rubble, params float[] lanes)
    {
        var piece = Park(root, model);
        for (var i = 0; i < lanes.Length; i++)
        {
            // Wide ones wait behind each other, and narrow ones side by side.
            var shift = model.Size.X > 4 ? new Vector3(1.1f, 0, 1.6f) * i : new Vector3(-1, 0, 0.3f) * lanes[i];
            var place = new Vector3(Start, 0, Verge) + shift;
            // Later ones are slower, 0.3, 0.24 and 0.18 for three lanes. A sixth lane would be
            // left with no speed.
            var body = AddRunaway(piece, model, place, lanes[i], speed: 0.3f - i * 0.06f, effect, rubble);
            // The mesh turns on its own child, so the kill zone on the body stays level. Veering
            // divides by this child's height to get the spin, so it must not be zero.
            var wheel = body.AddChild("Wheel", model.Center).AddMesh(model.Mesh).Object;
            // The mount already stands on the lane, so only the rest is veered away. Lane -2.2
            // waits at z = 6 - 0.66 = 5.34 and gets an Aside of 7.54.
            body.Add(new Veering { Aside = place.Z - lanes[i], Wheel = wheel });
        }
    }

    private static SceneObject BuildDriving(SceneObject root, Model model)
    {
        var body = AddRunaway(Park(root, model), model, new(Start, 0, Verge + 1), lane: 0, speed: 0.22f, PoolItemType.C4Explosion, Soot);
        body.AddMesh(model.Mesh);
        body.Add(new Veering { Aside = Verge + 1 });
        return root;
    }

    private static SceneObject AddRunaway(
        SetPiece piece, Model model, Vector3 place, float lane, float speed, PoolItemType effect, Paint rubble)
    {
        // Only the x of the place is kept, since Veering supplies the way in from the side. The
        // yaw of -90 turns the mount's +z to the road's -x, and its +x to the road's +z.
        var mover = piece.AddMover(place with { Z = lane }, yaw: -90, speed, acceleration: 0.16f);
        mover.TargetPosition = Vector3.Forward * Way;
        var body = mover.Object.AddChild("Body");
        // A runaway in the middle lane is deadly over a width of at least 5, even a doughnut 2
        // wide; elsewhere the zone is 0.6 wider than the model.
        piece.AddKillZone(body, new(MathF.Max(model.Size.X + 0.6f, lane == 0 ? 5 : 0), 2.4f, MathF.Min(model.Size.Z, 4)));
        // Given in the root's space, so it repeats the end of the run and must change together
        // with TargetPosition.
        piece.AddWreckage(mover, new(place.X - Way, 0, lane), effect, rubble, Sounds.DestructBuildingShort);
        return body;
    }

    /// <summary>The track on which the wagon comes in.</summary>
    private static void Siding(MeshKit kit)
    {
        foreach (var distance in (float[])[-1.2f, 0.6f, 2.7f, 5.2f])
        {
            var (z, yaw) = Veering.At(Verge + 1, MathF.Max(distance, 0));
            // Before the bend the track goes on straight at the slope it starts with, 2 * 7 / 8 =
            // 1.75, so the piece at -1.2 lies at z = 7 + 2.1. That factor depends on Verge and
            // Veering.Bend. Each piece lies slightly lower than the one before, which keeps
            // overlapping ones out of one plane.
            using (kit.At(new(Start - distance, 0.012f - distance * 0.002f, z - MathF.Min(distance, 0) * 1.75f), yaw))
                Railway.Track(kit);
        }
    }
}
