using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Effects;
using Vantors.Game;
using Vantors.Game.LiveEvents.Energy;
using Vantors.Game.Ui.Currencies;
using static Vantors.Content.Effects.EffectLayers;

namespace Vantors.Content.Props;

/// <summary>The pick-up of the live events: a spinning green ball with bolts of lightning and golden caps.</summary>
internal static class EnergySpheres
{
    private const int Emerald = 0x10B048;
    private const int Lime = 0x7CF03C;
    private const int Spark = 0xF6FF7A;
    private const int Brass = 0xFFC531;

    /// <summary>The ball looks, and is hit, a little larger than it bounces.</summary>
    private const float Radius = EnergySphere.Radius + 0.09f;

    private static readonly Vector2[] Bolt =
        [new(0.16f, 0.38f), new(-0.25f, -0.06f), new(-0.03f, -0.06f), new(-0.16f, -0.38f), new(0.25f, 0.09f), new(0.03f, 0.09f)];

    private static readonly Mesh Shell = MeshShapes.Shadowless(kit =>
    {
        kit.Ball(default, 2 * Radius, Paint.Gloss(Emerald), sides: 16);
        kit.Around(3, _ =>
        {
            using (kit.At(new(0, 0, Radius - 0.07f)))
                kit.Prism(Bolt, 0.2f, Paint.Glow(Spark));
        });
    });

    private static readonly Mesh CrackedShell = MeshShapes.Shadowless(kit =>
    {
        kit.Ball(default, 1.6f * Radius, Paint.Glow(Spark), sides: 12);
        kit.Around(8, shard =>
        {
            using (kit.At(pitch: shard % 2 == 0 ? 30 : -30))
                kit.Ball(new(0, 0, Radius), new(0.46f, 0.52f, 0.14f), Paint.Gloss(Emerald), sides: 5);
        });
    });

    private static readonly Mesh Caps = MeshShapes.Shadowless(kit =>
    {
        foreach (var end in MeshKit.Sides)
        {
            kit.Ball(Vector3.Up * (Radius * end), new(0.44f, 0.16f, 0.44f), Paint.Gloss(Brass));
            kit.Ball(Vector3.Up * ((Radius + 0.1f) * end), 0.16f, Paint.Glow(Lime));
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
        var core = root.AddChild("Core").AddMesh(Caps, Material.Figure).Object;
        core.Add(new Animator { Controller = Spin });
        core.Add(new ParticleSystem(
            Glow(Lime, 1.2f, 0.6f, 0.35f).Attached() with { Pull = 0, Burst = 0, Rate = 4, Duration = float.PositiveInfinity },
            Twinkles(5, 0.14f, 0.9f, Spark, 0xFFFFFF).Lasting(float.PositiveInfinity)));
        var burst = new ParticleSystem(Flash(Spark, 0.9f, 0.12f), Ring(Lime, 1.5f, 0.35f), Sparks(14, 0.06f, 7, 0.4f, Spark, Lime))
        {
            PlayOnEnable = false,
        };
        return root.Add(new EnergySphere
        {
            Speed = (0.6f, 1.1f),
            MaxHealth = health,
            SphereObject = core.AddChild("Shell").AddMesh(Shell, Material.Figure).Object,
            SpherePieces = core.AddChild("Cracked").AddMesh(CrackedShell, Material.Figure).Object.Hidden(),
            Details = core,
            SphereParticles = root.Add(burst),
            CollectTemplate = Reward,
        });
    }
}
