using Vantors.Content.Worlds.Backdrops;
using Vantors.Content.Worlds.Events.Ways;
using Vantors.Engine.Drawing;
using static Vantors.Content.Worlds.Landscape;

namespace Vantors.Content.Worlds.Events;

/// <summary>The land of one live event. From the same things it lays out a clearing for a tower, and a bay for a chase.</summary>
/// <param name="Growth">What stands everywhere, about five high.</param>
/// <param name="Landmarks">What stands here and there, about ten high.</param>
/// <param name="Sights">Adds the horizon, and whatever moves.</param>
internal sealed record Realm(Paint Ground, Paint Sea, Mesh[] Growth, Mesh[] Landmarks, RealmWay Way, Action<Landscape> Sights)
{
    private const float ClearingRadius = 20;
    private const float SeaLevel = -2;
    private const float Shore = 48;
    private const float HalfBay = 150;

    public Landscape Clearing()
    {
        var land = new Landscape(seed: 41);
        land.Floor(Vector3.Zero, 160, 160);
        land.Stage(kit => Footings.Mound(kit, Ground, Sea, Growth), Footings.MoundSolids);
        land.Stage(Rings);
        land.Band(_ => ClearingRadius, Moat(44), -0.2f, Ground);
        land.Band(Moat(44), Moat(45), -0.2f, Sea.Lighter(0.6f));
        land.Band(Moat(45), Moat(54), -0.2f, Sea);
        land.Band(Moat(54), _ => Horizon.Edge, -0.2f, Ground.Darker(0.06f));
        for (var i = 0; i < 30; i++)
            land.Plant(Polar(i * 12, land.Between(32, 38), -0.2f), land.AnyOf(Growth), 0.7f, 1.25f);
        for (var i = 0; i < 110; i++)
            land.Plant(Polar(i * GoldenAngle, 62 + i * 0.8f, -0.2f), land.AnyOf(Growth), 1.5f, 2.4f + i * 0.015f);
        for (var i = 0; i < 18; i++)
            land.Plant(Polar(i * 20, 70 + i % 3 * 24, -0.2f), Landmarks[i % Landmarks.Length], 1.5f, 2 + i % 3 * 0.5f);
        land.Hills(16, 210, 34, Ground.Darker(0.12f));
        Sights(land);
        return land;

        static Func<float, float> Moat(float radius) => bearing => radius + 3.5f * Mathx.Sin(bearing * 5);
    }

    /// <summary>Leaves the route the same water as the town's bay does.</summary>
    public Landscape Bay()
    {
        var land = new Landscape(seed: 42);
        land.Stage(kit => kit.Patch(Vector3.Up * SeaLevel, Horizon.Edge * 2, Horizon.Edge * 2, Sea));
        land.Floor(Vector3.Up * (SeaLevel - 3), HalfBay * 4, HalfBay * 2);
        Bank(land, new(0, 0, Shore), 0, HalfBay * 2 + 100);
        foreach (var side in MeshKit.Sides)
            Bank(land, new(side * HalfBay, 0, 8), side * 90, 110);
        for (var i = -5; i <= 5; i++)
        {
            var islet = new Vector3(i * 34, SeaLevel, -165 - Math.Abs(i) % 2 * 30);
            land.Hill(islet, 24, 4, Ground);
            land.Plant(islet + Vector3.Up * 2, land.AnyOf(Landmarks), 1.8f, 2.8f);
        }

        Sights(land);
        return land;
    }

    private void Rings(MeshKit kit)
    {
        kit.CastsShadow = false;
        for (var ring = 0; ring < 5; ring++)
            kit.Lathe(Ground.Lighter(ring % 2 == 0 ? 0.2f : 0.45f), 36, new(ring * 4.1f + 4.1f, 0.02f), new(ring * 4.1f, 0.02f));
        kit.Around(28, i => kit.Ball(Vector3.Forward * ClearingRadius, new Vector3(2, 1.3f, 1.6f), i % 2 == 0 ? Sea : 0xFFF4E0, 6));
    }

    private void Bank(Landscape land, Vector3 foot, float yaw, float length)
    {
        Vector3 Along(float x, float y, float z) => foot + Quaternion.Yaw(yaw) * new Vector3(x, y, z);
        land.Put(Along(0, -4, 60), kit => kit.Slab(default, new(length, 3.9f, 120), Ground), yaw);
        for (var x = -length / 2; x < length / 2; x += 26)
        {
            land.Plant(Along(x, 0, land.Between(18, 34)), land.AnyOf(Landmarks), 1.5f, 2.5f);
            land.Hill(Along(x, 0, land.Between(80, 100)), 40, land.Between(12, 28), Ground.Darker(land.Between(0.05f, 0.2f)));
            for (var i = 0; i < 4; i++)
                land.Plant(Along(x + i * 6.5f, 0, 4 + i * 11 * land.Between(0.3f, 1)), land.AnyOf(Growth), 1.6f, 2.4f + i * 0.5f);
        }
    }
}
