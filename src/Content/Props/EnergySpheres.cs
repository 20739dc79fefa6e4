using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Engine.Drawing.Modelling;
using Vantors.Game;
using Vantors.Game.LiveEvents.Energy;
using Vantors.Game.Ui.Currencies;
using static Vantors.Content.Effects.EffectLayers;

namespace Vantors.Content.Props;

/// <summary>The pick-up of the live events: a bolt of lightning in a glass ball with two golden hoops.</summary>
internal static class EnergySpheres
{
    private const int Lime = 0x7CF03C;
    private const int Spark = 0xF6FF7A;
    private const int Brass = 0xFFC531;

    /// <summary>The ball looks, and is hit, a little larger than it bounces.</summary>
    private const float Radius = EnergySphere.Radius + 0.09f;

    private static readonly Mesh Shell = MeshShapes.Shadowless(kit => kit.Ball(default, 2 * Radius, Paint.Glass(Lime), sides: 16));

    private static readonly Mesh CrackedShell = MeshShapes.Shadowless(kit => kit.Around(6, shard =>
    {
        using (kit.At(pitch: shard % 2 == 0 ? 32 : -32))
            kit.Ball(new(0, 0, Radius), new(0.44f, 0.52f, 0.1f), Paint.Gloss(Lime), sides: 5);
    }));

    private static readonly Mesh Core = MeshShapes.Shadowless(kit =>
    {
        kit.Prism(
            [new(0.16f, 0.42f), new(-0.27f, -0.06f), new(-0.03f, -0.06f), new(-0.16f, -0.42f), new(0.27f, 0.1f), new(0.03f, 0.1f)],
            0.16f, Paint.Glow(Spark));
        foreach (var side in MeshKit.Sides)
        {
            using (kit.At(roll: 24 * side))
                kit.Torus(default, Radius + 0.03f, 0.035f, Paint.Gloss(Brass), sides: 20);
        }
    });

    private static readonly AnimatorController Spin =
        Motions.Looping("EnergySpin", Clip.Sampled(2, turn => new Pose().Rotation(Quaternion.Yaw(360 * turn))));

    private static readonly Template Reward = new("FlyingEnergy", root => root.Add(new FlyingEnergy
    {
        Flight = root.Add(new FlyingMoney { FlyParticleTemplate = Headers.FlyingIcon(Icons.Energy), TotalDuration = 1, SpawnRadius = 0 }),
    }));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate(EnergySphereGenerator.SphereKey, root => Build(root, health: 2));

        // Nobody sets this one drifting, and the one shot that the lesson asks for breaks it.
        catalog.AddTemplate("Tutorials/EnergySphereTutorial", root => Build(root, health: 1).Object.Add<EnergySphereTutorial>());
    }

    private static EnergySphere Build(SceneObject root, int health)
    {
        root.Reacting(Layers.HardCustomInteraction).Add(new SphereCollider { Radius = Radius });
        var core = root.AddChild("Core").AddMesh(Core, Material.Figure).Object;
        core.Add(new Animator { Controller = Spin });
        core.Add(new ParticleSystem(
            Glow(Lime, 1.1f, 0.6f, 0.35f).Attached() with { Burst = 0, Rate = 4, Duration = float.PositiveInfinity },
            Twinkles(5, 0.14f, 0.9f, Spark, 0xFFFFFF).Lasting(float.PositiveInfinity)));
        var burst = new ParticleSystem(Flash(Spark, 0.9f, 0.12f), Ring(Lime, 1.5f, 0.35f), Sparks(14, 0.06f, 7, 0.4f, Spark, Lime))
        {
            PlayOnEnable = false,
        };
        return root.Add(new EnergySphere
        {
            Speed = (0.6f, 1.1f),
            MaxHealth = health,
            SphereObject = root.AddLook("Shell", Shell),
            SpherePieces = root.AddLook("Cracked", CrackedShell).Hidden(),
            Details = core,
            SphereParticles = root.Add(burst),
            CollectTemplate = Reward,
        });
    }
}
