using Vantors.Engine.Animation;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Tweens;
using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>
/// A thrown cat. It clings to the first character that it meets, or drops where it meets scenery, and stays there. Where many cling to
/// one place, the first to come lets go for each new one.
/// </summary>
public sealed class BulletControllerCat : BulletController
{
    public const string FlyTrigger = "fly";
    public const string HitEnemyTrigger = "hit_enemy";

    /// <summary>More would hide a giant's face.</summary>
    private const int MostAtOnePlace = 12;

    private const float LeapSpeed = 4;
    private const float LeapSeconds = 1;
    private const float FallBack = 0.25f;
    private const float BlastSpeed = 10;

    public required RigidBody Rigidbody { get; init; }

    public required Animator Animator { get; init; }

    /// <summary>Only a cat that has met nothing, and is long out of sight, ever goes back to the pool.</summary>
    protected override float DefaultLifeTime => 10;

    /// <summary>What ends its flight, apart from scenery.</summary>
    private static int Catching => LayerMaskCustom.Explosive
        | (RemoteConfigWrapper.ImmortalHostage ? LayerMaskCustom.Character & ~LayerMaskCustom.Hostage : LayerMaskCustom.Character);

    public override void Init(Vector3 velocity, WeaponStats weapon, bool secondary, float trailTimeMultiplier = 1)
    {
        base.Init(velocity, weapon, secondary, trailTimeMultiplier);
        Animator.SetTrigger(FlyTrigger);
    }

    protected override void OnUpdate()
    {
        if (Dead || !LiveOn())
            return;

        var sweep = Sweep.OfShot(Object.Position, Fly());
        if (sweep.HitsScenery(out var wall))
            sweep = sweep.UpTo(wall);

        if (sweep.Hits(Catching, out var target))
        {
            Meet(target, sweep.Direction);
            return;
        }

        HitAll(sweep.HitsAll(LayerMaskCustom.SoftCustomInteraction | LayerMaskCustom.Debris, TempHits), sweep.Direction);
        if (wall.IsEmpty)
            return;

        // Without this, its owner could never open a bridge or start a lift.
        ShootProp(wall, sweep.Direction);
        if (!Dead)
            Fall(wall.Point, sweep.Direction);
    }

    protected override void OnBulletHitCharacter(Hit hit, Vector3 direction)
    {
        base.OnBulletHitCharacter(hit, direction);
        if (hit.Object!.GetInParents<KillableRagdoll>() is not { } victim)
            return;

        var place = victim.GetBaseTransform(hit.Collider!);
        Object.SetParent(place, keepWorldPose: true);
        Object.SetPose(hit.Point, Quaternion.Look(-hit.Normal));
        Animator.SetTrigger(HitEnemyTrigger);
        Land();
        AudioManager.Play(Sounds.HitCat);
        MakeRoomAt(place);
    }

    private static void MakeRoomAt(SceneObject place)
    {
        var clinging = place.Children.Select(child => child.Get<BulletControllerCat>()).OfType<BulletControllerCat>().ToList();
        foreach (var first in clinging.SkipLast(MostAtOnePlace))
            first.LetGo();
    }

    private void Meet(Hit hit, Vector3 direction)
    {
        if (hit.Object!.Layer != Layers.Explosive)
        {
            OnBulletHitCharacter(hit, direction);
            return;
        }

        Fall(hit.Point, direction);
        Rigidbody.Velocity = (Object.Position - hit.Object.Position).Normalized * BlastSpeed;
        ReportCollision(hit.Object);
    }

    private void Fall(Vector3 position, Vector3 direction)
    {
        Object.Position = position - direction * FallBack;
        Rigidbody.Object.Layer = Layers.Hard;
        Rigidbody.Release();
        Land();
    }

    /// <summary>Leaps off, in nobody's way, and is gone before it could reach the ground.</summary>
    private void LetGo()
    {
        Object.SetParent(null, keepWorldPose: true);
        Animator.SetTrigger(FlyTrigger);
        Rigidbody.Release();
        Rigidbody.Velocity = (Vector3.Up - Object.Forward) * LeapSpeed;
        Tween.DelayedCall(LeapSeconds, () => Swell.ShrinkAway(Object, Object.Position)).BindTo(this);
    }

    private void Land()
    {
        Dead = true;
        Trail?.Emitting = false;
    }
}
