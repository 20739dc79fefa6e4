/*
 * Sets off the explosive at the hit point before the base class handles the hit; Explode ignores a
 * grenade that is already dead, so a second hit makes no second blast.
 */
using Vantors.Engine.Collision;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>Explodes once, at a wall or a character, and passes through everything else.</summary>
public sealed class GrenadeController : ExplodingBulletController
{
    protected override void OnBulletHitCharacter(Hit hit, Vector3 direction)
    {
        Explode(hit.Point);
        base.OnBulletHitCharacter(hit, direction);
    }

    protected override void OnBulletHit(Hit hit, Vector3 direction, bool withDeath)
    {
        // On a floor the blast goes one frame's travel back along the flight, not to the hit
        // point.
        if (hit.Object!.Layer is Layers.Hard or Layers.HardCustomInteraction)
            Explode(hit.Object.Tag == Tags.Floor ? Object.Position - Velocity * Time.Delta : hit.Point);
        base.OnBulletHit(hit, direction, withDeath);
    }
}
