using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Modes.DestroyBoss.Giant.States;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Sends the giant into its rage when the hostage is within its reach, though not twice in a short time.</summary>
public sealed class HostageDistanceService(RageService rage) : IDestroyBossService
{
    private const float Timeout = 5;

    private DestroyBossEnemy? _boss;
    private float _timeoutEnd;

    public void RegisterBoss(DestroyBossEnemy boss) => _boss = boss;

    public void UnregisterBoss() => _boss = null;

    public void Update()
    {
        // A giant that is stunned in full rush still slides into reach, and that must not undo the trap.
        if (_boss is not { IsChasing: true, DistanceToReach: < 0, StateMachine.State: not DestroyBossStunState } || Time.Now < _timeoutEnd)
            return;

        _timeoutEnd = Time.Now + Timeout;
        rage.ForceRage();
    }
}
