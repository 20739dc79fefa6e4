using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.State;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>A shot that turns whoever it kills into a sheep, except a giant, whose fall is worth seeing.</summary>
public sealed class BulletControllerSheep : BulletController
{
    private static readonly Vector3 Hop = new(0, 5, 0);

    /// <summary>Has a <see cref="RigidBody"/> on its root.</summary>
    public required Template SheepPrefab { get; init; }

    protected override void OnBulletHitCharacter(Hit hit, Vector3 direction)
    {
        var victim = hit.Object!.GetInParents<KillableRagdoll>();
        var wasAlive = victim is { IsAlive: true };
        base.OnBulletHitCharacter(hit, direction);
        if (wasAlive && victim is { IsAlive: false, HealthType.IsGiant: false })
            TurnIntoSheep(victim.Object);
    }

    private void TurnIntoSheep(SceneObject victim)
    {
        var toCamera = (Data.SceneLinks.MainCameraTransform.Position - victim.Position).Flat;
        var sheep = SheepPrefab.Instantiate(victim.Position, Quaternion.Look(toCamera), victim.Parent);
        sheep.Require<RigidBody>().AddForce(Hop, ForceMode.Impulse);

        victim.GetAllInChildren<Renderer>().ForEach(renderer => renderer.Enabled = false);
        victim.GetAllInChildren<Collider>().ForEach(collider => collider.Enabled = false);
        AudioManager.Play(Sounds.HitSheep);
    }
}
