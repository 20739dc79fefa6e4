using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>Something that any blast takes away.</summary>
public sealed class ExplosionDestroyer : Behaviour, IExplosionTarget
{
    public void Explode(Explosive bomb, float explosionRadius) => Object.SetActive(false);
}
