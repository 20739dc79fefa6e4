/*
 * Turns the speed modifiers of the giant's chunk into a single request at SpeedService.
 * RegisterBoss sorts them, and Update then adds the request, rewrites it or takes it back, by the
 * modifier that LastPassed finds.
 */
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Gives the giant the pace of the last speed modifier that it has passed.</summary>
public sealed class DestroyBossSpeedModifierService(SpeedService speeds) : IDestroyBossService
{
    private EnemyPathController? _pathController;
    private DestroyBossSpeedModifier[] _modifiers = [];
    private int? _speedChangeToken;

    public void RegisterBoss(DestroyBossEnemy boss)
    {
        _pathController = boss.PathController;
        var modifiers = boss.Chunk.Object.GetAllInChildren<DestroyBossSpeedModifier>();
        // Furthest first, so that the first match in LastPassed is the last one passed: of
        // triggers at 10 and 40, the one at 40 is asked first.
        _modifiers = [.. modifiers.OrderByDescending(modifier => modifier.TriggerPosition)];
    }

    public void UnregisterBoss()
    {
        _pathController = null;
        _modifiers = [];
        // Only forgotten here, since SpeedService clears its requests itself when the boss is
        // unregistered.
        _speedChangeToken = null;
    }

    public void Update()
    {
        if (LastPassed() is { } modifier)
        {
            // Added once and then changed under the same token, so a later modifier does not pile
            // up a second request.
            _speedChangeToken ??= speeds.AddMultiplierRequest(modifier.TargetSpeed, SpeedService.Priority.Low);
            speeds.UpdateMultiplierRequest(_speedChangeToken.Value, modifier.TargetSpeed);
        }
        else if (_speedChangeToken is { } token)
        {
            speeds.RemoveRequest(token);
            _speedChangeToken = null;
        }
    }

    private DestroyBossSpeedModifier? LastPassed()
    {
        foreach (var modifier in _modifiers)
        {
            // Without a boss the array is empty, so the null controller is not reached.
            if (modifier.CanStart(_pathController!.PathPosition))
                return modifier;
        }

        return null;
    }
}
