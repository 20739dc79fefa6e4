/*
 * Builds the moving characters of a chase: the hostage who runs with two shields, the chasers of
 * several sizes, and the spawn point for explosive ones. Each chaser is put together by shared
 * helpers that add the enemy, its navigation agent and its obstacle, and a controller then
 * receives them all. Sizes come from a small record, so that reach, mark height and right of way
 * stay matched. The visible skins are not made here.
 */
using Vantors.Content.Characters.Behaviours;
using Vantors.Content.Effects;
using Vantors.Content.Props;
using Vantors.Content.Weapons;
using Vantors.Engine.Collision;
using Vantors.Engine.Navigation;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Config;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Modes.Cover.Shield;
using Vantors.Game.Modes.Cover.Spawning;

namespace Vantors.Content.Characters.Templates;

/// <summary>The hostages and chasers of a chase. Their speeds come from the chunk, and their skins are chosen when they start.</summary>
internal static class RunnerTemplates
{
    /// <summary>
    /// Shared by the registration and the spawn point, so that the two cannot drift apart.
    /// </summary>
    private const string ExplosiveKey = "Runners/ArmoredExplosive";

    /// <summary>
    /// One record sets several sizes at once. For this one the mark stands at 2.3, the health bar
    /// at 1.9, and the obstacle is given a width of 0.21.
    /// </summary>
    private static readonly Build Slim = new(Radius: 0.42f, MarkHeight: 2.3f, Priority: 50);
    private static readonly Build Broad = new(Radius: 0.5f, MarkHeight: 2.9f, Priority: 40);
    private static readonly Build Huge = new(Radius: 0.55f, MarkHeight: 3.5f, Priority: 30);
    /// <summary>
    /// For the small chasers: the mark at 1.5 puts the health bar at 1.1.
    /// </summary>
    private static readonly Build Low = new(Radius: 0.4f, MarkHeight: 1.5f, Priority: 60);

    /// <summary>A beat in which to see what happened: down at once, and back to full speed within a second.</summary>
    private static readonly AnimationCurve Gasp = AnimationCurve.Smooth((0, 1), (0.08f, 0.3f), (0.55f, 0.35f), (1, 1));

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Runners/RunningHostage", BuildHostage);
        catalog.AddTemplate("Runners/Enemy", root => BuildChaser(root, HealthType.Simple, EnemyRunnerType.Default, Slim));
        catalog.AddTemplate("Runners/Strong", root => BuildChaser(root, HealthType.CoverModeStrong, EnemyRunnerType.Strong, Broad));
        catalog.AddTemplate("Runners/Simple", BuildSimple);
        catalog.AddTemplate("Runners/Armored", BuildArmored);
        catalog.AddTemplate(ExplosiveKey, BuildArmoredExplosive);
        // The explosive template is looked up when a spawn point is built, so the order of these
        // registrations does not matter.
        catalog.AddTemplate("Runners/ArmoredSpawnPoint", root =>
            root.Add(new SpawnerArmored { EnemyExplosiveTemplate = Asset.Require<Template>(ExplosiveKey) }));
    }

    private static void BuildHostage(SceneObject root)
    {
        root.Layer = Layers.Hostage;
        root.Tag = Tags.RunningAgent;

        // This is what the route's volumes feel. It lies inside the skin, which takes the shots.
        root.Add(new CapsuleCollider { Center = Vector3.Up * 0.75f, Radius = 0.2f, Height = 1.3f, IsTrigger = true });
        // Added before the hostage, which the next initializer creates.
        root.Add<HostageHealthTypeCover>();
        // The parts named in the initializer are added to the root first, in the order written,
        // and the controller last. When it is added, its hostage, body and agent are already
        // there.
        var runner = root.Add(new AgentRunnerController
        {
            Hostage = root.Add<Hostage>(),
            Rigidbody = root.Add(new RigidBody { IsKinematic = true }),
            NavMeshAgent = root.Add(new NavAgent
            {
                Radius = 0.35f,
                Acceleration = 16,
                AngularSpeed = 420,
                StoppingDistance = 0.6f,
                AutoBraking = false,

                // Neither it nor its chasers may step aside, or it would never be caught.
                AvoidanceQuality = AvoidanceQuality.None,
                AvoidancePriority = 99,
            }),
        });
        // Takes the finished runner, so it must come after it.
        root.Add(new AgentAnimationsController { Agent = runner, HelpBalloon = CharacterSigns.AddHelpBalloonBeside(root) });
        root.Add(new Halo(runner.Hostage, Color.Hex(0x2FF07A), radius: 0.85f));
        AddShields(root);
    }

    /// <summary>
    /// The two shields sit on separate children, each with its own recharge and stun settings. They
    /// share the length of their wave and the curve that slows time.
    /// </summary>
    private static void AddShields(SceneObject hostage)
    {
        // This shield stuns over the wider radius, 4.5 against 2.5 for the bulletproof one.
        hostage.AddChild("Shield").Add(new CoverModeShieldActivaor
        {
            LifeTime = ShieldEffects.Wave,
            ShieldSpeed = 15,
            ShieldImpulse = 400,
            ActivationRadius = 0.8f,
            RechargeInterval = 0.35f,
            StunRadius = 4.5f,
            StunInterval = 2,
            StunSpeed = 0.3f,
            TimescaleCurve = Gasp,
        });

        // Kept in a variable because a trigger may be added to the same child below. The child is
        // on the shield layer, so that trigger is too.
        var bulletproof = hostage.AddChild("Bulletproof shield").OnLayer(Layers.Shield).Add(new CoverModeShieldBulletproofActivaor
        {
            LifeTime = ShieldEffects.Wave,
            ShieldSpeed = 8,
            RechargeInterval = ShieldBubble.DecorSeconds,
            StunRadius = 2.5f,
            StunSpeed = 0.3f,
            TimescaleCurve = Gasp,
            SlowTimeRadius = 5,
            RicochetRadius = 1.3f,
            RicochetBulletVelocitySlowdown = 0.4f,
        });

        // A bullet that is going to pass through the hostage is no reason to hold one's breath.
        if (!RemoteConfigWrapper.ImmortalHostage)
            bulletproof.Object.Add(new CapsuleCollider { Center = Vector3.Up * 0.9f, Radius = 0.35f, Height = 1.8f, IsTrigger = true });
    }

    /// <summary>
    /// Serves the chasers that differ only in health, type and size. The enemy is added first,
    /// which also sets the root's layer, then agent, obstacle and body, and the controller last.
    /// </summary>
    private static void BuildChaser(SceneObject root, HealthType family, EnemyRunnerType type, Build build) =>
        root.Add(new EnemyRunnerController
        {
            EnemyRunnerType = type,
            Enemy = AddEnemy(root, new CoverEnemy { HealthType = family }, build),
            NavMeshAgent = AddAgent(root, build),
            NavMeshObstacle = AddObstacle(root, build),
            Rigidbody = root.Add(new RigidBody { IsKinematic = true }),
        });

    /// <summary>
    /// Uses the same helpers with another enemy class and another controller, and so cannot go
    /// through the common chaser builder.
    /// </summary>
    private static void BuildSimple(SceneObject root) => root.Add(new EnemySimpleRunnerController
    {
        EnemyRunnerType = EnemyRunnerType.Other,
        Enemy = AddEnemy(root, new SimpleEnemy { HealthType = HealthType.CoverModeCockroach }, Low),
        NavMeshAgent = AddAgent(root, Low),
        NavMeshObstacle = AddObstacle(root, Low),
        Rigidbody = root.Add(new RigidBody { IsKinematic = true }),
    });

    /// <summary>
    /// The body child is made while the enemy is being constructed, and so exists before any
    /// component of the runner is added to the root.
    /// </summary>
    private static void BuildArmored(SceneObject root) =>
        AddArmoredRunner(root, new CoverEnemy { HealthType = HealthType.CoverModeArmored, SkinContainerParent = AddSnappingBody(root) });

    private static void BuildArmoredExplosive(SceneObject root)
    {
        // The bomb is a child one unit above the feet. It is made first because the enemy's
        // initializer needs it.
        var bomb = root.AddChild("Bomb", Vector3.Up).Add(ExplosiveProps.Great.ToExplosive());
        AddArmoredRunner(root, new CoverEnemyExplosive
        {
            HealthType = HealthType.CoverModeArmoredExplosive,
            SkinContainerParent = AddSnappingBody(root),
            Explosive = bomb,
        });
    }

    /// <summary>
    /// Both armored kinds end here; they differ only in the enemy that is passed in. It must not be
    /// on the root yet, because the helper adds it.
    /// </summary>
    private static void AddArmoredRunner(SceneObject root, CoverEnemy enemy) => root.Add(new EnemyArmoredRunnerController
    {
        EnemyRunnerType = EnemyRunnerType.Armored,
        Enemy = AddEnemy(root, enemy, Huge),
        NavMeshAgent = AddAgent(root, Huge),
        NavMeshObstacle = AddObstacle(root, Huge),
        Rigidbody = root.Add(new RigidBody { IsKinematic = true }),
        KillDistance = 1.1f,
        SlowdownSpeeds = new(1.5f, 2.5f),
        SlowdownTimes = new(1.2f, 0.6f),
    });

    /// <summary>
    /// Returns the child object and not the component, since the enemy takes it as the parent of
    /// its skin container. The only snap point is the child's own origin.
    /// </summary>
    private static SceneObject AddSnappingBody(SceneObject root) =>
        root.AddChild("Body").Add(new RunnerSnapToFloor { Smoothing = 6, SnapPoints = [Vector3.Zero] }).Object;

    /// <summary>
    /// Generic, so that each controller gets back the exact enemy type that it was given.
    /// </summary>
    private static T AddEnemy<T>(SceneObject root, T enemy, Build build) where T : Killable
    {
        root.Layer = Layers.Enemy;
        // Set before the enemy is added to the root. The bar always hangs 0.4 below the mark: for
        // the huge size, 3.1 under 3.5.
        enemy.HealthBarHeight = build.MarkHeight - 0.4f;
        root.Add(enemy);
        root.Add(new EnemyMarks
        {
            ExclamationMarkTemplate = Asset.Require<Template>(CharacterSigns.MarkKey),
            ExclamationPosY = build.MarkHeight,
        });
        root.Add(new ContactShadow(enemy));
        root.Add(new Entrance(enemy));
        root.Add(new BlastFlight(enemy));
        return enemy;
    }

    /// <summary>
    /// Radius and priority follow the chaser's size; the other settings are the same for all of
    /// them.
    /// </summary>
    private static NavAgent AddAgent(SceneObject root, Build build) => root.Add(new NavAgent
    {
        Radius = build.Radius,
        Acceleration = 14,
        AngularSpeed = 400,
        StoppingDistance = 0.25f,
        AvoidanceQuality = AvoidanceQuality.Medium,
        AvoidancePriority = build.Priority,
    });

    /// <summary>
    /// Starts disabled, while the agent is left at its default state. The box is given half the
    /// agent's radius as its width and depth: for a radius of 0.5, that is 0.25.
    /// </summary>
    private static NavObstacle AddObstacle(SceneObject root, Build build) =>
        root.Add(new NavObstacle { Enabled = false, Center = Vector3.Up, Size = new(build.Radius / 2, 2, build.Radius / 2) });

    /// <summary>How much room a chaser takes, and who gives way: the higher number to the lower.</summary>
    private sealed record Build(float Radius, float MarkHeight, int Priority);
}
