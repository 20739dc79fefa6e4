using Vantors.Game.ChunkElements;

namespace Vantors.Game.Shooting.Projectiles;

/// <summary>A projectile that leaves an explosive where it strikes, for the game controller to set off.</summary>
public abstract class ExplodingBulletController : BulletController
{
    public required Template ExplosivePrefab { get; init; }

    /// <summary>Ends the flight with a blast, unless it has ended already.</summary>
    protected void Explode(Vector3 point)
    {
        if (Dead)
            return;

        var explosive = ExplosivePrefab.Instantiate(point, Quaternion.Identity).Require<Explosive>();
        explosive.IsBulletExplosion = true;
        ReportCollision(explosive.Object);

        // Between two chunks, or after the level, nobody sets it off.
        if (!explosive.IsDestroyed)
            explosive.Object.Destroy();
        Object.Position = point;
        Die();
    }
}
