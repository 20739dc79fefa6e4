using Vantors.Content.Props.SetPieces;
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Modes.DestroyBoss.Giant;

namespace Vantors.Content.Props.Ruins;

/// <summary>
/// Puts together a trap for the giant, which runs through its origin toward +x. It stands on the +z side. Its bullseye shows only for
/// the two seconds in which a shot will make it hit.
/// </summary>
internal sealed class GiantTrap
{
    // The traps of a place fell the giant together, with a little help of any gun: where there are fewer, each hurts more.
    public const int StreetDamage = 80;
    public const int FairDamage = 120;
    public const int SpaceportDamage = 55;

    /// <summary>The height of the giant's belly, which leads wherever it goes.</summary>
    private const float Belly = 3;

    private static readonly AnimationCurve Gasp = AnimationCurve.Smooth((0, 1), (0.35f, 0.9f), (0.6f, 0.4f), (1.2f, 0.45f), (1.6f, 1));

    private readonly DestroyBossDamager _damager;
    private readonly DetectSphere _approach;
    private SceneObject _giant;

    /// <param name="target">Where the bullseye shows.</param>
    /// <param name="leeway">The metres by which it shows sooner and longer, for a trap that aims or reaches far.</param>
    /// <param name="lag">The metres by which it shows and disappears sooner, for a trap that topples.</param>
    public GiantTrap(SceneObject root, string name, Vector3 target, int damage, float leeway = 0, float lag = 0)
    {
        _damager = root.Add(new DestroyBossDamager { Damage = damage, TrapName = name });
        var fuse = root.AddChild("Fuse", target).OnLayer(Layers.Explosive);
        fuse.Add(new SphereCollider { Radius = 1.7f });
        fuse.Add<ObjectDisabler>();
        var sign = fuse.AddChild("Sign", Vector3.Zero, new(-10, 120, 0));
        sign.LocalScale = new Vector3(1.35f);
        sign.AddLook("Bullseye", SetPiece.Bullseye).Add<Throbbing>();

        // A rocket sets off only what its blast reaches, and a blast reaches only what has a body.
        fuse.AddFrozenBody(1);
        var charge = fuse.Add((ExplosiveProps.Small with { Chains = false }).ToExplosive());
        charge.CoverModeTimescaleCurve = Gasp;
        root.Add(new ExplosionListener { Explosive = charge }).Explode += () => Shot?.Invoke();

        var arming = root.Add(new SceneObjectGroup { ToEnable = [fuse], ToDisable = [fuse] });
        _approach = root.AddFeeler(new(-4 - leeway - lag, Belly, 0), 1.2f, arming.Enable);
        _giant = root;
        _approach.Triggered += (body, _, _) => _giant = body.Object.GetInParents<DestroyBossEnemy>()!.Object;
        root.AddFeeler(new(6 + leeway - lag, Belly, 0), 1.2f, arming.Disable);
    }

    public event Action? Shot;

    /// <summary>Where the giant's chest will be in a moment, once it has come near.</summary>
    public Vector3 Mark => _giant.Position + Vector3.Up * (Belly + 1.3f) + _giant.Forward * 2.2f;

    /// <summary>Has a part follow the giant from its approach until the shot.</summary>
    public void AddAim(SceneObject part, bool isLevel)
    {
        var aiming = part.Add(new Aiming { Trap = this, IsLevel = isLevel, Enabled = false });
        _approach.Triggered += (_, _, _) => aiming.Enabled = true;
        Shot += () => aiming.Enabled = false;
    }

    /// <summary>Adds a sphere that hurts the giant once.</summary>
    /// <returns>What makes it live.</returns>
    public Action AddBlow(SceneObject part, Vector3 place, float radius, Action hit)
    {
        var sphere = part.AddFeeler(place, radius, hit);
        sphere.Enabled = false;
        sphere.Triggered += _damager.SetDamage;
        return () => sphere.Enabled = true;
    }

    /// <summary>Has the shot turn a part about its origin.</summary>
    public Mover AddSwing(SceneObject part, Vector3 toAngles, float seconds, AnimationCurve curve)
    {
        var goal = part.Parent!.AddChild("Goal", part.LocalPosition, toAngles);
        var (mover, start) = part.AddMove(goal, seconds, curve);
        Shot += start;
        return mover;
    }
}
