/*
 * Hides its object on a shot or a blast, which both arrive through ApplyDamage, but only while it
 * is enabled.
 */
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>Something flimsy that vanishes in a burst of particles.</summary>
public sealed class ImmediateParticleDestroyer : HitCounter, IActivatedElement
{
    private bool _isActive;

    public required PoolItemType BreakParticles { get; init; }

    public Vector3 ParticlePositionOffset { get; init; } = new(0, 0.5f, 0);

    public void Enable() => _isActive = true;

    public void Disable() => _isActive = false;

    protected override void ApplyDamage()
    {
        // A hidden object ignores hits, so a second hit straight after the first gives no second
        // burst.
        if (!_isActive || !Object.ActiveSelf)
            return;

        // Only the particles depend on this setting; the object is hidden either way.
        if (!GlobalSettings.PerformanceTurnOff)
            PoolManager.SpawnObject(BreakParticles, Object.Position + ParticlePositionOffset, Quaternion.Identity).Forget(this);
        Object.SetActive(false);
    }
}
