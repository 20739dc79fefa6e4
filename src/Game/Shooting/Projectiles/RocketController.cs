namespace Vantors.Game.Shooting.Projectiles;

/// <summary>Explodes at the first wall, character or explosive that it meets.</summary>
public sealed class RocketController : ExplodingBulletController
{
    protected override void OnUpdate()
    {
        if (!LiveOn())
            return;

        var sweep = Sweep.OfShot(Object.Position, Fly());
        if (sweep.HitsScenery(out var wall))
            sweep = sweep.UpTo(wall);

        if (sweep.Hits(LayerMaskCustom.Character, out var character))
        {
            Explode(character.Point);
            OnBulletHitCharacter(character, sweep.Direction);
        }
        else if (sweep.Hits(LayerMaskCustom.Explosive | LayerMaskCustom.Debris, out var charge))
        {
            Explode(charge.Point);
        }
        else if (!wall.IsEmpty)
        {
            // A blast that is buried in the floor would count as one of the storey below.
            Explode(wall.Object.Tag == Tags.Floor ? sweep.Ray.Origin : wall.Point);
        }
        else
        {
            HitAll(sweep.HitsAll(LayerMaskCustom.SoftCustomInteraction, TempHits), sweep.Direction);
        }
    }
}
