using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Modes.DestroyBoss.Floors;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Services.Pooling;

namespace Vantors.Content.Props.Ruins;

/// <summary>The steps of which the things in a giant's way are made.</summary>
internal static class RuinParts
{
    private const float PieceMass = 60;

    /// <summary>Adds a sphere that tells once of the giant's touch.</summary>
    public static DetectSphere AddFeeler(this SceneObject parent, Vector3 place, float radius, Action touched)
    {
        var sphere = parent.AddChild("Feeler", place).Add(new DetectSphere { Radius = radius, LayerMask = LayerMaskCustom.DestroyBoss });
        var spent = sphere.Object.Add(new ComponentGroup { ToDisable = [sphere] });
        sphere.Triggered += (_, _, _) =>
        {
            spent.Disable();
            touched();
        };
        return sphere;
    }

    /// <summary>Adds a body that lets shots pass. Once it is thrown and has come to rest on firm ground, it costs nothing more.</summary>
    public static RigidBody AddPiece(this SceneObject parent, Model model, Vector3 place, float yaw = 0)
    {
        var piece = parent.AddChild("Piece", place + model.Center, Vector3.Up * yaw).OnLayer(Layers.Soft);
        piece.AddLook("Look", model.Mesh).LocalPosition = -model.Center;
        var (box, body) = (piece.Add(new BoxCollider { Size = model.Size, Enabled = false }), piece.AddFrozenBody(PieceMass));
        var rest = piece.Add(new RigidbodySleep { Target = body, Enabled = false });
        var frozen = piece.Add(new RigidbodyGroup { ToDisable = [body] });
        var flight = piece.Add(new ComponentGroup { ToEnable = [box, rest], ToDisable = [box, rest] });
        rest.Sleep += () =>
        {
            if (!body.IsSleeping || !IsOnFirmGround(piece, model))
                return;

            frozen.Disable();
            flight.Disable();
        };
        return body;
    }

    /// <returns>What throws the pieces, at a speed in metres a second and with a spin.</returns>
    public static Action AddLauncher(this SceneObject parent, Vector3 direction, float speed, float bias, params RigidBody[] pieces)
    {
        var launcher = parent.Add(new RigidbodyLauncher { Rigidbodies = pieces, Direction = direction, Bias = bias });
        launcher.Impulse = speed * PieceMass;
        return () =>
        {
            Array.ForEach(pieces, piece => piece.Object.Require<ComponentGroup>().Enable());
            launcher.Launch();
            Array.ForEach(pieces, piece => piece.AngularVelocity = Rand.OnUnitSphere * 4);
        };
    }

    /// <returns>What plays the sound, and shows the effect at each of the places.</returns>
    public static Action AddCrash(this SceneObject parent, PoolItemType effect, string sound, params Vector3[] places)
    {
        var spawners = places.Select(place => parent.AddChild("Effect", place).Add(new EffectSpawner { EffectType = effect }));
        Action show = parent.Add(new EffectSpawnerGroup { Spawners = [.. spawners] }).Spawn;
        return show + parent.Add(new SoundSpawner { SoundEffect = sound }).Spawn;
    }

    /// <returns>The mover that takes a part to the pose of a goal and then rests, and what starts it.</returns>
    public static (Mover Mover, Action Start) AddMove(this SceneObject part, SceneObject goal, float seconds, AnimationCurve curve)
    {
        var mover = part.Add(new Mover { Target = goal, Time = seconds, Curve = curve, Enabled = false });
        var motor = part.Add(new ComponentGroup { ToEnable = [mover], ToDisable = [mover] });
        mover.Finished += motor.Disable;
        return (mover, motor.Enable);
    }

    /// <returns>What shows the pieces and throws them up and away from the hostage.</returns>
    public static Action AddRubble(this SceneObject root, Vector3 middle, Paint paint, int count)
    {
        var heap = root.AddChild("Rubble", middle).Hidden();
        var pieces = Enumerable.Range(0, count).Select(i => heap.AddPiece(
            Wreckables.Shard(new(1.5f - i * 0.1f, 0.5f, 0.9f), i % 3 == 2 ? PropPaints.Cream : paint),
            Quaternion.Yaw(i * 137) * new Vector3(1, i * 0.3f, 1)));
        return (() => heap.SetActive(true)) + heap.AddLauncher(new(-0.3f, 1, 0), speed: 7, bias: 0.8f, [.. pieces]);
    }

    /// <summary>Neither on the road that the giant treads in, which will fall, nor at the top of its flight.</summary>
    private static bool IsOnFirmGround(SceneObject piece, Model model)
    {
        var down = new Ray(piece.Position, Vector3.Down);
        return Physics.Raycast(down, out var ground, model.Size.Length() / 2, LayerMaskCustom.CoverModeFloor)
            && ground.Object?.GetInParents<FloorDestroy>() is null;
    }
}
