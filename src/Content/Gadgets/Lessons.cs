using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Modes.Cover.Tutorials;
using Vantors.Game.Presentation;

namespace Vantors.Content.Gadgets;

/// <summary>The unseen gates at which a chase stops for a lesson.</summary>
internal static class Lessons
{
    private static readonly (string Name, TutorialType Type)[] Plain =
    [
        ("ChaserLesson", TutorialType.CoverModeKillEnemy),
        ("BarrelLesson", TutorialType.CoverModeExplosion),
        ("CrushingLesson", TutorialType.CoverModeCrushing),
        ("ButtonLesson", TutorialType.CoverModeObstacle),
        ("SwitchLesson", TutorialType.HitHandler),
    ];

    public static void Register(AssetCatalog catalog)
    {
        foreach (var (name, type) in Plain)
            catalog.AddGadget(name, root => root.AsGate().Add(new CoverModeTutorial { Type = type }));
        catalog.AddGadget("GlassLesson", BuildGlassLesson);
    }

    private static void BuildGlassLesson(SceneObject root)
    {
        var standIn = root.AddChild("StandIn").OnLayer(Layers.Explosive).Hidden().Add(new BoxCollider { IsTrigger = true });
        root.AsGate().Add(new CoverModeSoftTutorial { HitCollider = standIn });
    }
}
