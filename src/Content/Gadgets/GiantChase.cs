using Vantors.Engine.Cameras.Rails;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Modes.Cover.Hostages;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Content.Gadgets;

/// <summary>The giant of a destroy-boss level, its rail, and the unseen marks that tell it what to do on the way.</summary>
internal static class GiantChase
{
    public const string Giant = "ChasingGiant";
    public const string Rail = "ChasingGiantRail";

    /// <summary>It wades so deep through the street that it has trodden in.</summary>
    private const float Wading = 0.5f;

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddGadget(Giant, BuildGiant);
        catalog.AddGadget(Rail, root => root.Add<SmoothPath>());
        catalog.AddGadget("RagePoint", root => root.Add<RagePoint>());
        catalog.AddGadget("Pace", root => root.OnRail().Add<DestroyBossSpeedModifier>());
        catalog.AddGadget("CatchUp", BuildCatchUp);
        catalog.AddGadget("Roar", root => root.OnRail().Add(new DestroyBossRoarPathAbility { AbilityDuration = 1.9f }));
        catalog.AddGadget("Sweep", root => AddSweep(root, isLeft: false));
        catalog.AddGadget("SweepLeft", root => AddSweep(root, isLeft: true));
    }

    private static SceneObject OnRail(this SceneObject mark) => mark.Add<DestroyBossPathPoint>().Object;

    private static void BuildGiant(SceneObject root)
    {
        var body = root.AddChild("Body", Vector3.Down * Wading).OnLayer(Layers.DestroyBoss);
        body.AddChild(AgentAnimationsController.LoseCameraPoint, Vector3.Up * 5.4f);
        body.Add(new HitTally { Scale = 1.5f });
        var cart = root.Add(new PathCart { Enabled = false });
        root.Add(new DestroyBossEnemy
        {
            Enemy = body.Add(new DestroyBossEnemyOverride { HealthType = HealthType.DestroyBoss }),
            PathController = root.Add(new EnemyPathController { Cart = cart, DestroyBossBody = body }),
        });
    }

    /// <summary>Time slows as the hand goes through the crowd.</summary>
    private static void AddSweep(SceneObject root, bool isLeft) => root.OnRail().Add(new DestroyBossHitAbility
    {
        IsLeft = isLeft,
        AbilityDuration = 1.5f,
        TimescaleCurve = AnimationCurve.EaseInOut((0.45f, 1), (0.7f, 0.4f), (1.5f, 0.4f), (1.9f, 1)),
    });

    private static void BuildCatchUp(SceneObject root)
    {
        var gate = root.OnRail().AsGate().Add(new TriggerActivator { Tag = Tags.RunningAgent, LayerMask = LayerMaskCustom.Hostage });
        gate.Triggered += root.Add<DestroyBossAccelerator>().OnTrigger;
    }
}
