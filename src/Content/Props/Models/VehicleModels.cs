/*
 * Builds the meshes of a car, a truck and a bus, with their loose windows and bonnet, from boxes,
 * beams and rods. The vehicles and the bonnet depend on a paint, so their key for Mesh.Shared
 * holds it; the windows have one fixed look and are plain fields. Each body is drawn first, then
 * Ends adds bumpers and lamps and Wheels the axles, both from measures that must agree with that
 * body. The ground is at y 0. Box is placed by its middle, Block by its foot.
 */
using Vantors.Engine.Drawing;
using static Vantors.Content.Props.Models.Details;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.Models;

/// <summary>Cars, the truck and the bus, nose along +z. Painted with soot, each is its own wreck.</summary>
internal static class VehicleModels
{
    public static Mesh Car(Paint paint) => Mesh.Shared(("car", paint), kit =>
    {
        kit.Box(new(0, 0.62f, 0), new(1.8f, 0.66f, 3.9f), paint, 0.2f);
        kit.Box(new(0, 1.5f, -0.25f), new(1.4f, 0.11f, 1.86f), paint, 0.05f);
        kit.Box(new(0, 1.02f, -0.55f), new(1.3f, 0.5f, 0.25f), paint == Soot ? Ink : DarkWood, 0.08f);
        // The roof's middle lies at z -0.25, so the origin moves there and the four posts can use
        // symmetric offsets. They lean in from 0.8 to 0.63, which ends them under the roof's half
        // width of 0.7.
        using (kit.At(new Vector3(0, 0, -0.25f)))
            Corners(1, 1, at => kit.Beam(new(at.X * 0.8f, 0.9f, at.Z * 1.12f), new(at.X * 0.63f, 1.5f, at.Z * 0.87f), 0.1f, paint));
        kit.Mirrored(() => kit.Beam(new(0.82f, 0.9f, -0.3f), new(0.65f, 1.5f, -0.3f), 0.09f, paint));
        kit.Mirrored(() => kit.Box(new(0.95f, 1.02f, 0.72f), new(0.18f, 0.13f, 0.08f), paint, 0.03f));
        Ends(kit, 1.8f, 1.93f, paint);
        Wheels(kit, 0.95f, 0.38f, paint, 1.2f, -1.2f);
    });

    /// <summary>
    /// Modelled round its own origin, from y -0.09 to 0.49, so its user has to lift it into the
    /// cabin.
    /// </summary>
    public static readonly Mesh CarWindows = Mesh.Build(kit => kit.Box(new(0, 0.2f, 0), new(1.64f, 0.58f, 2.28f), Window, 0.08f, 0.78f));

    /// <summary>Hinged at its origin.</summary>
    public static Mesh Bonnet(Paint paint) =>
        Mesh.Shared(("bonnet", paint), kit => kit.Box(new(0, 0, 0.42f), new(1.36f, 0.07f, 0.84f), paint.Lighter(0.15f), 0.03f));

    public static Mesh Truck(Paint paint) => Mesh.Shared(("truck", paint), kit =>
    {
        kit.Box(new(0, 0.62f, 0), new(1.7f, 0.3f, 5.2f), paint == Soot ? Ink : Steel);
        kit.Block(new(0, 0.5f, 1.6f), new(2.1f, 0.85f, 2.1f), paint, 0.18f);
        kit.Box(new(0, 2.08f, 1.15f), new(1.9f, 0.14f, 1.2f), paint, 0.06f);
        kit.Block(new(0, 1.2f, 0.62f), new(1.94f, 0.9f, 0.16f), paint, 0.06f);
        kit.Mirrored(() => kit.Beam(new(0.96f, 1.3f, 1.82f), new(0.86f, 2.06f, 1.68f), 0.11f, paint));
        kit.Block(new(0, 0.78f, -1.08f), new(2.1f, 0.17f, 3.1f), paint == Soot ? Rust : Paint.Planks(Wood));
        kit.Mirrored(() => kit.Block(new(1.02f, 0.9f, -1.08f), new(0.09f, 0.28f, 3.1f), paint));
        kit.Rod(new(0.85f, 0.9f, 0.42f), new(0.85f, 2.4f, 0.42f), 0.07f, paint == Soot ? Rust : Chrome);
        // The cab ends at z 2.65 and the bed at -2.63, so 2.64 suits both ends.
        Ends(kit, 2.1f, 2.64f, paint);
        Wheels(kit, 1.12f, 0.46f, paint, 1.7f, -0.8f, -1.8f);
    });

    public static readonly Mesh TruckWindows = Mesh.Build(kit => kit.Box(new(0, 0.3f, 0), new(1.96f, 0.74f, 1.2f), Window, 0.08f, 0.88f));

    public static Mesh Bus(Paint paint) => Mesh.Shared(("bus", paint), kit =>
    {
        var isWreck = paint == Soot;
        kit.Block(new(0, 0.35f, 0), new(2.4f, 1.2f, 7), paint, 0.2f);
        kit.Block(new(0, 1.15f, 0), new(2.44f, 0.16f, 7.04f), isWreck ? Rust : Teal, 0.06f);
        // In a wreck the glass gives way to a low bed of ash whose top, at 1.61, carries the
        // embers below.
        kit.Block(new(0, 1.45f, 0), isWreck ? new(1.9f, 0.16f, 6.4f) : new(2.28f, 1, 6.88f), isWreck ? Ink : Window, 0.07f);
        kit.Block(new(0, 2.35f, 0), new(2.4f, 0.4f, 7), isWreck ? paint : White, 0.17f);
        kit.Block(new(0, 2.7f, -0.8f), new(1.3f, 0.22f, 2), isWreck ? Rust : Chrome, 0.08f);
        for (var post = -3; post <= 3; post++)
        {
            foreach (var side in MeshKit.Sides)
                kit.Block(new(side * 1.11f, 1.45f, post * 1.12f), new(0.14f, 1, 0.18f), paint);
            if (isWreck)
                kit.Ball(new(Scatter.Wobble(post) * 0.5f, 1.62f, post * 0.9f), new Vector3(0.7f, 0.24f, 0.5f), Ember, 6);
        }

        kit.Plate(new(0, 2.54f, 3.495f), 1.2f, 0.16f, isWreck ? Ink : Ember);
        Ends(kit, 2.4f, 3.5f, paint);
        Wheels(kit, 1.26f, 0.5f, paint, 2.2f, -2.2f);
    });

    private static void Ends(MeshKit kit, float width, float z, Paint paint)
    {
        var isWreck = paint == Soot;
        kit.Around(2, _ => kit.Box(new(0, 0.42f, z), new(width - 0.05f, 0.18f, 0.18f), isWreck ? Rust : Chrome, 0.06f));
        kit.Grille(new(0, 0.72f, z + 0.015f), width * 0.36f, 0.24f, 3, Ink);
        // The lamps are set at z and -z by hand instead of being turned with the bumper, as front
        // and rear differ in paint and height.
        kit.Mirrored(() =>
        {
            kit.Box(new(width * 0.32f, 0.72f, z), new(0.34f, 0.19f, 0.08f), isWreck ? Ink : Lit);
            kit.Box(new(width * 0.32f, 0.72f, -z), new(0.34f, 0.15f, 0.08f), isWreck ? Ink : Ember);
        });
    }

    /// <summary>
    /// The radius is also the height of the axle, which keeps each wheel standing on y 0.
    /// </summary>
    private static void Wheels(MeshKit kit, float outside, float radius, Paint paint, params float[] axles) => kit.Mirrored(() =>
    {
        foreach (var z in axles)
        {
            kit.Rod(new(outside - 0.3f, radius, z), new(outside, radius, z), radius, Ink, 12);
            // The hub reaches 0.02 beyond the tyre, or the tyre would hide it.
            kit.Rod(new(outside - 0.05f, radius, z), new(outside + 0.02f, radius, z), radius * 0.55f, paint == Soot ? Rust : Chrome);
        }
    });
}
