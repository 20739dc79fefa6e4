using Vantors.Content.Props;
using Vantors.Engine.Animation;
using Vantors.Game;
using Vantors.Game.Modes.Cover.Obstacles;

namespace Vantors.Content.Gadgets;

/// <summary>What makes a cover level's route work, under "Gadgets/". The road runs along +x through each one's origin.</summary>
internal static class GadgetTemplates
{
    /// <summary>Reaches across any road, and is thick enough for a slow frame.</summary>
    private static readonly Vector3 AcrossTheRoad = new(1, 4, 12);

    public static void Register(AssetCatalog catalog)
    {
        Bridges.Register(catalog);
        Lifts.Register(catalog);
        Waymarks.Register(catalog);
        Lessons.Register(catalog);
        Wreckers.Register(catalog);
        GiantChase.Register(catalog);
        catalog.AddGadget(nameof(RunnerDoor), RunnerDoor.Build);
        catalog.AddGadget(nameof(RunnerAirlock), RunnerAirlock.Build);
        catalog.AddGadget(nameof(RunnerHatch), RunnerHatch.Build);
    }

    public static void AddGadget(this AssetCatalog catalog, string name, Action<SceneObject> build) =>
        catalog.AddTemplate("Gadgets/" + name, build);

    /// <summary>Makes an object feel the hostages that run through it.</summary>
    public static SceneObject AsGate(this SceneObject target, Vector3? size = null)
    {
        target.OnLayer(Layers.IgnoreRaycast).AddBox(size ?? AcrossTheRoad, isTrigger: true).TriggerMask = LayerMaskCustom.Hostage;
        return target;
    }

    /// <summary>Where an obstacle stops the hostages. The test player feels for it on the default layer.</summary>
    public static ObstacleTrigger AsStopLine(this SceneObject target, Vector3? size = null) =>
        target.AsGate(size).OnLayer(Layers.Default).Add<ObstacleTrigger>();

    /// <summary>Rests in a pose until a trigger plays a clip, whose end it then keeps.</summary>
    public static AnimatorController OneMove(string name, Motion rest, string trigger, Clip move)
    {
        var controller = new AnimatorController(name);
        controller.Base.State("Rest", rest).To("Move").On(trigger);
        controller.Base.State("Move", move);
        return controller;
    }
}
