using Vantors.Game.ChunkElements;

namespace Vantors.Game.Shooting;

/// <summary>Something that reacts to a blast and is not a character. Its collider needs <see cref="Tags.TargetExplosion"/>.</summary>
public interface IExplosionTarget
{
    /// <param name="explosionRadius">Over which the push fades; far wider than the bomb's own reach.</param>
    void Explode(Explosive bomb, float explosionRadius);
}
