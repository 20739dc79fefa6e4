using Vantors.Engine.Collision;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Panes;

/// <summary>A sheet that a shot or a blast turns into flying pieces, once.</summary>
public abstract class PaneDestroyer : Behaviour, IHitTarget, IExplosionTarget
{
    public required SceneObject FullGlass { get; init; }

    public required Collider HitCollider { get; init; }

    public required SceneObject PiecesRoot { get; init; }

    /// <summary>How far before the point of a hit its push starts, so that the pieces fly on with the shot.</summary>
    public float ExplosionDistance { get; init; }

    public float ExplosionRadius { get; init; }

    public bool ExtraNoise { get; init; }

    public bool IsBroken { get; private set; }

    protected virtual bool CanBreak => !IsBroken;

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction)
    {
        if (CanBreak)
            BreakBy(bulletImpulse, position, direction);
    }

    public void Explode(Explosive bomb, float explosionRadius)
    {
        if (!CanBreak)
            return;

        Break();
        Scatter(bomb.ExplosionForce, bomb.GetCenter(), explosionRadius, ForceMode.Force);
    }

    protected void BreakBy(float impulse, Vector3 position, Vector3 direction)
    {
        Break();
        Scatter(impulse, position - direction * ExplosionDistance, ExplosionRadius, ForceMode.Impulse);
    }

    protected abstract void Scatter(float impulse, Vector3 center, float radius, ForceMode mode);

    private void Break()
    {
        IsBroken = true;
        HitCollider.Enabled = false;
        FullGlass.SwapFor(PiecesRoot);
        AudioManager.Play(ExtraNoise ? Sounds.GlassNoisy : Sounds.Glass);
    }
}
