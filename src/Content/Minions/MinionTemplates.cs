using Vantors.Content.Characters.Templates;
using Vantors.Content.Props;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Modes.Boss.Minions;
using Vantors.Game.Modes.Boss.Minions.Drone;
using Vantors.Game.Modes.Boss.Minions.Frog;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Content.Minions;

/// <summary>Drones and frogs, and the spawners by which chunks place them, under "Minions/".</summary>
internal static class MinionTemplates
{
    private static readonly Range<float> Cooldown = new(1.1f, 1.5f);

    /// <summary>Over real seconds, from the moment at which a minion is about to strike.</summary>
    private static readonly AnimationCurve LastChance = AnimationCurve.Smooth((0, 1), (0.15f, 0.35f), (0.9f, 0.4f), (1.3f, 1));

    private static readonly Template Container =
        new("DroneContainer", root => root.Add(new DroneContainer { AttackCooldownRange = Cooldown }));

    private static readonly Template HookContainer =
        new("MinionContainer", root => root.Add(new MinionContainer { AttackCooldownRange = Cooldown }));

    private static string Mode => Data.LevelState.Mode == GameMode.Cover ? "Cover" : "Boss";

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Minions/BossDrone", root => AddLastChance(BuildDrone<MinionDroneBoss>(root).Object));
        catalog.AddTemplate("Minions/CoverDrone", root => AddLastChance(BuildDrone<MinionDroneCover>(root).Object));
        catalog.AddTemplate("Minions/HookDrone", root => root.Add(new MinionSlowmo
        {
            Marks = BuildDrone<MinionDrone>(root).Marks,
            ActivationRadius = 9,
        }));
        catalog.AddTemplate("Minions/BossFrog", root => BuildFrog<MinionFrogBoss>(root, size: 1.4f));
        catalog.AddTemplate("Minions/CoverFrog", root => BuildFrog<MinionFrogCover>(root, size: 1));
        catalog.AddTemplate("Minions/Drones", root => AddDroneSpawner(root, $"Minions/{Mode}Drone", Container));
        catalog.AddTemplate("Minions/HookDrones", root => AddDroneSpawner(root, "Minions/HookDrone", HookContainer));
        catalog.AddTemplate("Minions/Frog", AddFrogSpawner);
    }

    private static void AddDroneSpawner(SceneObject root, string drone, Template container)
    {
        DroneLook.AddTo(AddUnderstudy(root));
        root.Add(new MinionDroneSpawner
        {
            MinionTemplate = Asset.Require<Template>(drone),
            MinionContainerTemplate = container,
            SpawnDelay = new(0.25f, 0.45f),
        });
    }

    private static void AddFrogSpawner(SceneObject root)
    {
        FrogLook.AddTo(AddUnderstudy(root));
        root.Add(new MinionFrogSpawner { MinionTemplate = Asset.Require<Template>($"Minions/{Mode}Frog") });
    }

    /// <summary>Holds a look that never shows, so that its moves and meshes are made with the level and not at the first spawn.</summary>
    private static SceneObject AddUnderstudy(SceneObject spawner) => spawner.AddChild("Understudy").Hidden();

    private static T BuildDrone<T>(SceneObject root) where T : HoveringDrone, new()
    {
        root.Reacting(Layers.Debris).Add(new SphereCollider { Radius = 0.95f, IsTrigger = true });
        root.AddFrozenBody(20);
        var drone = root.Add(new T
        {
            Animator = DroneLook.AddTo(root),
            Marks = AddMarks(root, height: 1.5f),
            DestroyEffect = PoolItemType.DestroyDroneBody,
            BloodEffect = PoolItemType.BloodMinionDrone,
            IdleSpeedRange = new(2.6f, 3.2f),
            FlyInSpeedRange = new(8, 10),
            AttackDelay = new(0.7f, 1.1f),
            RotationValue = 0.75f,
            RotationSmoothFactor = 7,
        });
        root.Add(new Menace(drone, Vector3.Up * 0.1f, radius: 1.25f, isMinion: true));
        return drone;
    }

    private static void BuildFrog<T>(SceneObject root, float size) where T : MinionFrogBase, new()
    {
        root.LocalScale = new Vector3(size);
        var middle = Vector3.Up * FrogLook.Middle;
        var ghost = root.AddChild("Absorption", middle).OnLayer(Layers.Hard);
        var shield = ghost.Add(new SphereCollider { Radius = 0.7f, IsTrigger = true });
        var frog = root.Reacting(Layers.Debris).Add(new T
        {
            Collider = root.Add(new SphereCollider { Center = middle, Radius = 1.05f, IsTrigger = true }),
            Rigidbody = root.AddFrozenBody(60),
            Animator = FrogLook.AddTo(root),
            Marks = AddMarks(root, height: 2.5f),
            Absorption = ghost.Add(new MinionAbsorption { AbsorbCollider = shield, AbsorbDuration = 0.12f }),
            DestroyEffect = PoolItemType.DestroyFrogBody,
            BloodEffect = PoolItemType.BloodMinionFrog,
            RotationDuration = 0.3f,
            AttackDelay = FrogLook.CrouchSeconds,
        });
        root.Add(new Menace(frog, middle, radius: 1.5f * size, isMinion: true));
        AddLastChance(root);
        Swell.GrowIn(root);
    }

    private static Marks AddMarks(SceneObject root, float height) =>
        root.Add(new Marks { ExclamationMarkTemplate = Asset.Require<Template>(CharacterSigns.MarkKey), ExclamationPosY = height });

    private static void AddLastChance(SceneObject root) =>
        root.Add(new BossMinionSlowmo { ActivationRadius = 7, TimescaleCurve = LastChance });
}
