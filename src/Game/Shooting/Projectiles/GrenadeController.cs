using Vantors.Engine.Collision;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>Explodes once, at a wall or a character, and passes through everything else.</summary>
public sealed class GrenadeController : ExplodingBulletController
{
    protected override float UpdateHits(Sweep sweep)
    {
        var free = sweep.HitsScenery(out var wall) ? sweep.UpTo(wall) : sweep;
        if (!free.Hits(LayerMaskCustom.Character, out var character))
            return base.UpdateHits(sweep);

        Explode(character.Point);
        HitAll(free.HitsAll(Passable, TempHits), free.Direction);
        return free.Length;
    }

    protected override void OnBulletHit(Hit hit, Vector3 direction, bool withDeath)
    {
        if (hit.Object!.Layer is Layers.Hard or Layers.HardCustomInteraction)
            Explode(hit.Object.Tag == Tags.Floor ? Object.Position - Velocity * Time.Delta : hit.Point);
        base.OnBulletHit(hit, direction, withDeath);
    }
}
