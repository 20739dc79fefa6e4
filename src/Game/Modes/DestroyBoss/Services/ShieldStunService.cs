/*
 * Listens for shield hits for as long as the scene lives, and passes those caused by a sweep on to
 * the boss registered at that moment.
 */
using Vantors.Game.Characters;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Stuns the giant when a hostage's shield stops its hand.</summary>
public sealed class ShieldStunService : IDestroyBossService
{
    private DestroyBossEnemy? _boss;

    /// <summary>
    /// Bound to Scene.Alive, so DeInit has nothing to remove.
    /// </summary>
    public void Init() => EventBus.AddListener<HostageShieldActivatorEvent>(OnShieldHit, Scene.Alive);

    public void RegisterBoss(DestroyBossEnemy boss) => _boss = boss;

    public void UnregisterBoss() => _boss = null;

    private void OnShieldHit(HostageShieldActivatorEvent hit)
    {
        // Other causes of damage do not stun, and without a boss the hit comes to nothing.
        if (hit.DamageCause == DamageCause.Sweep)
            _boss?.SetShieldStun();
    }
}
