using Vantors.Content.Props.Models;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.ChunkElements.Bodies;
using Vantors.Game.ChunkElements.Dressing;
using Vantors.Game.Services.Pooling;

namespace Vantors.Content.Props;

/// <summary>The steps of which the props' templates are made.</summary>
internal static class PropParts
{
    public static void AddProp(this AssetCatalog catalog, string name, Action<SceneObject> build) =>
        catalog.AddTemplate("Props/" + name, build);

    /// <summary>Puts an object on a layer, where blasts reach its behaviours too.</summary>
    public static SceneObject Reacting(this SceneObject target, int layer = Layers.SoftCustomInteraction)
    {
        target.Layer = layer;
        target.Tag = Tags.TargetExplosion;
        return target;
    }

    /// <summary>Adds a child that only shows a mesh.</summary>
    public static SceneObject AddLook(this SceneObject parent, string name, Mesh mesh) => parent.AddChild(name).AddMesh(mesh).Object;

    /// <summary>Adds a box that stands on the object's origin.</summary>
    public static BoxCollider AddBox(this SceneObject target, Vector3 size, bool isTrigger = false) =>
        target.Add(new BoxCollider { Size = size, Center = Vector3.Up * size.Y / 2, IsTrigger = isTrigger });

    /// <summary>Adds the box, still switched off, in which a killing prop feels characters.</summary>
    public static SceneObject AddKillZone(this SceneObject killer, Vector3 size, Vector3 center)
    {
        var zone = killer.AddChild("Zone").OnLayer(Layers.IgnoreRaycast).Hidden();
        zone.Add(new BoxCollider { Size = size, Center = center, IsTrigger = true, TriggerMask = LayerMaskCustom.SmallCharacter });
        return zone;
    }

    public static RigidBody AddFrozenBody(this SceneObject target, float mass) =>
        target.Add(new RigidBody { Mass = mass, IsKinematic = true, Bounciness = 0.2f });

    /// <summary>Adds a model with its box and a frozen body.</summary>
    public static RigidBody AddSolid(this SceneObject target, Model model, float mass)
    {
        target.AddMesh(model.Mesh);
        target.AddBox(model.Size);
        return target.AddFrozenBody(mass);
    }

    /// <summary>Makes an object a loose fragment that is frozen or cleared away soon after it appears.</summary>
    public static RigidBody AsFragment(this SceneObject target, Vector3 size, float mass)
    {
        target.OnLayer(Layers.Soft).Add(new BoxCollider { Size = size });
        return target.Add(new DestroyedPiece { PieceRigidbody = target.Add(new RigidBody { Mass = mass }) }).PieceRigidbody;
    }

    /// <summary>Adds a child that shows a pooled effect and plays a sound when its parent first shows.</summary>
    public static void AddBurst(this SceneObject parent, Vector3 position, PoolItemType effect, string sound = "")
    {
        var burst = parent.AddChild("Burst", position);
        burst.Add(new StartParticleEffect { Effect = effect });
        burst.Add(new StartSoundEffect { SoundEffect = sound });
    }
}
