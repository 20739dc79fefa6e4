/*
 * Prepares the wreck that replaces a falling helicopter, and the timer that calls for the
 * exchange. An animator with a single state raises an event after the given seconds;
 * CoverHelicopterCrash is handed the event's handler, the helicopter, the hidden wreck and its
 * pieces. Until then the pieces wait as frozen bodies beside an explosive on a layer of its own.
 * The meshes are static, so crashes share them.
 */
using Vantors.Content.Props;
using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.ChunkElements.Bodies;
using Vantors.Game.Modes.Cover.Endings;
using Vantors.Game.Presentation.Relays;

namespace Vantors.Content.Helicopters;

/// <summary>The pieces into which a helicopter bursts. They take the colours of whichever skin the player flies.</summary>
internal static class HelicopterWreck
{
    /// <summary>It hurts nobody: the level is lost already, and the hostage is left standing in the picture.</summary>
    private static readonly ExplosiveProps.Blast Blast = ExplosiveProps.Great with { Radius = 5, Force = 9000, Damage = 0 };

    private static readonly Mesh Cabin = Mesh.Build(Airframe.TornCabin);
    private static readonly Mesh Tail = Mesh.Build(Airframe.TornTail);
    private static readonly Mesh Skid = Mesh.Build(Airframe.Skid);
    private static readonly Mesh Panel = Mesh.Build(kit => kit.Box(Vector3.Zero, new(0.1f, 0.7f, 0.9f), Livery.Body, taper: 0.6f));

    /// <summary>
    /// The blades are snapped at different lengths, yet each starts 0.05 from the axis: blade 0 is
    /// 1.1 long and ends at 1.15, blade 2 is 2.1 long and ends at 2.15. Both rotors use this mesh,
    /// the small one at a scale of 0.35.
    /// </summary>
    private static readonly Mesh Blades = Mesh.Build(kit =>
    {
        kit.Ball(Vector3.Zero, new(0.46f, 0.24f, 0.46f), Livery.Trim);
        kit.Around(4, blade => kit.Box(new(0, 0, 0.6f + blade * 0.25f), new(0.26f, 0.05f, 1.1f + blade * 0.5f), Airframe.Steel, bevel: 0));
    });

    /// <summary>Makes an object that goes with a falling helicopter take its place after some seconds.</summary>
    public static void AddTo(SceneObject crash, SceneObject helicopter, float seconds)
    {
        var controller = new AnimatorController("Crash");
        // The clip outlasts the event by a second, so that the event falls well inside it: for 2
        // seconds the clip holds for 3. The handler's method is found by its name.
        controller.Base.State("Fall", new Clip(new Pose()).Hold(seconds + 1))
            .Event(seconds, nameof(AnimationEventHandler.OnAnimationEvent));
        crash.Add(new Animator { Controller = controller });

        var wreck = crash.AddChild("Wreck").Hidden();
        crash.Add(new CoverHelicopterCrash
        {
            Helicopter = helicopter,
            HelicopterDestroyed = wreck,
            EventHandler = crash.Add<AnimationEventHandler>(),
            PhysicsExplosive = wreck.AddChild("Blast", new(0, 0, -1)).OnLayer(Layers.Explosive).Add(Blast.ToExplosive()),
            Cabin = AddPiece(wreck, Cabin, Vector3.Zero, 60),
            Tail = AddPiece(wreck, Tail, Vector3.Zero, 30),
            VintBig = AddPiece(wreck, Blades, new(0, 2.6f, -0.1f), 15),
            VintSmall = AddPiece(wreck, Blades, new(0.6f, 2.6f, -4.4f), 15, scale: 0.35f),
            DestroyedParts =
            [
                AddPiece(wreck, Skid, new(0.2f, 0, 0), 20),
                AddPiece(wreck, Panel, new(1.3f, 1, -1.2f), 15),
                AddPiece(wreck, Panel, new(-1.3f, 1.2f, -0.4f), 15),
            ],
        });
    }

    private static MeshRenderer AddPiece(SceneObject wreck, Mesh mesh, Vector3 place, float mass, float scale = 1)
    {
        var piece = wreck.AddChild("Piece", place).Reacting();
        piece.LocalScale = new Vector3(scale);
        // The box covers 80% of the mesh's bounds, in the mesh's own units, since the piece's
        // scale applies to it as well. A panel 0.9 deep gets a box of 0.72.
        piece.Add(new BoxCollider { Center = mesh.Bounds.Center, Size = mesh.Bounds.Size * 0.8f });
        piece.Add(new RigidbodyExplosionActivated { Rigidbody = piece.AddFrozenBody(mass) });
        return piece.AddMesh(mesh);
    }
}
