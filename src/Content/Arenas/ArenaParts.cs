using Vantors.Content.Props;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game;
using Vantors.Game.ChunkElements.Plowing;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Modes.Boss.Tutorials;
using Vantors.Game.Presentation;

namespace Vantors.Content.Arenas;

/// <summary>What makes a boss level work, under "Boss/": what the giant does, what carries it, and the lessons.</summary>
internal static class ArenaParts
{
    /// <summary>
    /// The seconds from the mark of a throw until its debris leaves the hand. Later, a beginner may have shot it unasked.
    /// </summary>
    private const float DebrisLessonDelay = 2.7f;

    /// <summary>The degrees that the camera goes on round a giant between the mark of a throw and the pick.</summary>
    private const float ThrowLead = 12;

    private const float WalkingSpeed = 2;

    private static readonly (string Name, Func<Behaviour> Make)[] Unseen =
    [
        ("Abilities", () => new BossAbilityController()),
        ("Idle", () => new BossAbility_Idle { IdleType = BossAbilityIdleType.Idle, Duration = 4 }),
        ("IdleShort", () => new BossAbility_Idle { IdleType = BossAbilityIdleType.IdleShort, Duration = 2 }),
        ("IdleLook", () => new BossAbility_Idle { IdleType = BossAbilityIdleType.IdleLook, Duration = 3 }),
        ("Bellow", () => new BossAbility_Roar()),
        ("Rotate", () => new BossAbility_Rotate()),
        ("AimRight", () => new BossAbility_Rotate { RotationOffset = -ThrowLead }),
        ("AimLeft", () => new BossAbility_Rotate { RotationOffset = ThrowLead }),
        ("LookForward", () => new BossAbility_LookForward { Duration = 2 }),
        ("ResetRotation", () => new BossAbility_ResetLocalRotation { Duration = 1.5f }),
        ("Accelerate", () => new BossAbility_Accelerate { SpeedMultyplier = 2 }),
        ("GiantPath", () => new SmoothPath()),
        ("Glimpse", () => new BossModeVisibilityController()),
        ("HeadLesson", () => new BossModeTutorial { Type = TutorialType.BossModeKillEnemy }),
        ("BlastLesson", () => new BossModeTutorial { Type = TutorialType.BossModeExplosion }),
        ("DebrisLesson", () => new BossModeDelayTutorial { Type = TutorialType.BossModeDebris, Delay = DebrisLessonDelay }),
    ];

    public static void Register(AssetCatalog catalog)
    {
        foreach (var (name, make) in Unseen)
            catalog.AddTemplate("Boss/" + name, root => root.Add(make()));
        catalog.AddTemplate("Boss/SteadyCart", root => root.Add(new BossPath { Cart = AddCart(root), AverageSpeed = WalkingSpeed }));
        catalog.AddTemplate("Boss/TimedCart", root => root.Add(new BossPathCurved { Cart = AddCart(root), AverageSpeed = WalkingSpeed }));
        catalog.AddTemplate("Boss/HostageRoof", HostageRoof.Build);
        catalog.AddTemplate("Boss/CrashTower", CrashTower.Build);
        Crumbling.Register(catalog);
    }

    /// <summary>The cart carries the box with which its giant flattens what is in the way.</summary>
    private static PathCart AddCart(SceneObject root)
    {
        var plow = root.AddChild("Plow", Vector3.Forward * 0.5f).OnLayer(Layers.IgnoreRaycast);
        plow.AddBox(new(7, 6, 5), isTrigger: true).TriggerMask = LayerMaskCustom.Hard;
        plow.Add<PlowCollider>();
        return root.Add<PathCart>();
    }
}
