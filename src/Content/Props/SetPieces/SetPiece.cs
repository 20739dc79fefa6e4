using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.ChunkElements.Relays;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services.Pooling;
using static Vantors.Content.Props.Models.PropPaints;

namespace Vantors.Content.Props.SetPieces;

/// <summary>
/// Puts together a trap that clears the road behind the hostage, who runs through its origin toward +x. It stands on the +z side, and
/// can be shot only once the hostage is past, so that an early shot cannot crush the one it is meant to save.
/// </summary>
internal sealed class SetPiece
{
    private const int Damage = 60;
    private const float Impulse = 220;

    public static readonly Mesh Bullseye = Mesh.Build(kit =>
    {
        kit.CastsShadow = false;
        kit.Target(default, 0.85f, 0.1f, Paint.Glow(0xFFFFFF), Paint.Glow(0xD82020));
    });

    /// <param name="target">Where the bullseye shows.</param>
    /// <param name="foot">With <paramref name="size"/>, the box in which any shot counts, and which runners go round.</param>
    public SetPiece(SceneObject root, Vector3 target, Vector3 foot, Vector3 size)
    {
        Root = root;
        root.AddChild("Base", foot).OnLayer(Layers.Soft).AddBox(size with { Y = 0.6f });
        var latch = root.AddChild("Latch", target).Reacting().Hidden();
        latch.AddBox(size).Center += foot - target;
        var sign = latch.AddChild("Sign", Vector3.Zero, new(-25, 125, 0)).Reacting(Layers.HardCustomInteraction);
        sign.Add(new SphereCollider { Radius = 1 });
        sign.AddLook("Bullseye", Bullseye).Add<Throbbing>();
        var trigger = latch.Add(new HitHandler { UseOnce = true, OnHit = () => Shot?.Invoke() });
        sign.Add(new HitHandler { OnHit = () => trigger.Shoot(0, default, default) });
        Shot += () => latch.SetActive(false);

        var gate = root.AddChild("Gate", Vector3.Right).OnLayer(Layers.IgnoreRaycast);
        gate.AddBox(new Vector3(0.6f, 3, 12), isTrigger: true);
        gate.Add(new CharacterCollisionEvent { LayerMask = LayerMaskCustom.Hostage, OnCharacterCollision = () => latch.SetActive(true) });
    }

    public event Action? Shot;

    private SceneObject Root { get; }

    /// <summary>Adds a part that the shot sets moving, in the space of a mount, and that kills with the zones below it.</summary>
    public KillingRigidbodyAnimated AddMover(Vector3 mount, float yaw, float speed, float acceleration)
    {
        var part = Root.AddChild("Mount", mount, Vector3.Up * yaw).AddChild("Mover").OnLayer(Layers.IgnoreRaycast);
        var mover = part.Add(new KillingRigidbodyAnimated
        {
            Rigidbody = part.AddFrozenBody(500),
            Speed = speed,
            Acceleration = acceleration,
            ObjectType = KillingObjectType.Wreckage,
            Impulse = Impulse,
            Damage = Damage,
        });
        part.Add(new RigidbodyKillHandler { KillingRigidbody = mover }).OnKillImmediately =
            () => AudioManager.Play(Sounds.KillingPlatform);
        mover.Arrived += () => part.SetActive(false);
        Shot += mover.StartAnimation;
        return mover;
    }

    /// <summary>It opens with the shot, so that whoever stood in it all along still enters it.</summary>
    public void AddKillZone(SceneObject part, Vector3 size)
    {
        var zone = part.AddKillZone(size, Vector3.Up * size.Y / 2);
        Shot += () => zone.SetActive(true);
    }

    /// <summary>For a moment after a mover has come down, an area of the road is deadly.</summary>
    public void AddImpact(KillingRigidbodyAnimated mover, Vector3 foot, Vector3 size)
    {
        var shock = Root.AddChild("Impact", foot + Vector3.Down * size.Y).OnLayer(Layers.IgnoreRaycast).Hidden();
        shock.Add(new KillingKinematic
        {
            Collider = shock.AddBox(size with { Y = size.Y * 2 }, isTrigger: true),
            ObjectType = KillingObjectType.Wreckage,
            Impulse = Impulse,
            Damage = Damage,
        });
        var timer = Root.Add(new DelayHandler { OnDelay = () => shock.SetActive(false) });
        mover.Arrived += () =>
        {
            shock.SetActive(true);
            timer.Delay(0.35f);
        };
    }

    /// <summary>What is left of a mover flies apart at a place.</summary>
    public void AddWreckage(KillingRigidbodyAnimated mover, Vector3 place, PoolItemType effect, Paint paint, string sound = "")
    {
        var wreckage = Root.AddChild("Wreckage", place).Hidden();
        wreckage.AddBurst(Vector3.Up * 0.6f, effect, sound);
        wreckage.AddBurst(Vector3.Up * 0.3f, PoolItemType.DustLow);
        mover.Arrived += () => wreckage.SetActive(true);
        for (var i = 0; i < 4; i++)
        {
            var outward = Quaternion.Yaw(i * 90 + place.X * 31) * Vector3.Forward;
            var (size, coat) = (new Vector3(1.3f - i * 0.2f, 0.25f, 0.7f), i == 3 ? Cream : paint);
            var piece = wreckage.AddChild("Piece", outward + Vector3.Up * 0.9f, new(i * 25, i * 70, 20));
            piece.AddMesh(Mesh.Shared(("wreckage", size, coat), kit => kit.Box(default, size, coat, 0.08f)));
            var body = piece.AsFragment(size, mass: 20);
            mover.Arrived += () =>
            {
                body.Velocity = outward * 3 + Vector3.Up * 6;
                body.AngularVelocity = outward * 7;
            };
        }
    }
}
