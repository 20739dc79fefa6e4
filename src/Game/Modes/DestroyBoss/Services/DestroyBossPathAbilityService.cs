/*
 * Moves each ability from a queue of those still ahead to a list of running timers, and out of
 * that when its duration is over. BeginChase fills the queue, Update first starts and then ends
 * abilities, and UnregisterBoss empties both. Other code learns of it only through the two events.
 */
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Announces each roar and sweep as the giant passes its place, and again when its time is over.</summary>
public sealed class DestroyBossPathAbilityService : IDestroyBossService
{
    private readonly List<(DestroyBossPathAbility Ability, float Elapsed)> _activeAbilityTimers = [];
    private Queue<DestroyBossPathAbility> _awaitingAbilities = [];
    private EnemyPathController? _pathController;

    /// <summary>What lies behind a giant that starts at a checkpoint is left out.</summary>
    public void BeginChase(DestroyBossEnemy boss)
    {
        _pathController = boss.PathController;
        // Sorted so that StartPassed need look only at the head. With the giant at 50 and
        // abilities at 20, 50 and 80, those at 50 and 80 remain.
        _awaitingAbilities = new(boss.Chunk.Object.GetAllInChildren<DestroyBossPathAbility>()
            .Where(ability => ability.StartPosition >= _pathController.PathPosition)
            .OrderBy(ability => ability.StartPosition));
    }

    public void UnregisterBoss()
    {
        _pathController = null;
        // An empty queue also keeps StartPassed from reading the path controller, which is null
        // from here on.
        _awaitingAbilities.Clear();
        _activeAbilityTimers.Clear();
    }

    public void Update()
    {
        StartPassed();
        EndElapsed();
    }

    private void StartPassed()
    {
        // A loop, since a fast giant may pass several places in one frame.
        while (_awaitingAbilities.TryPeek(out var ability) && ability.CanStart(_pathController!.PathPosition))
        {
            _activeAbilityTimers.Add((_awaitingAbilities.Dequeue(), 0));
            EventBus.Dispatch(new DestroyBossPathAbilityStartedEvent(ability));
        }
    }

    private void EndElapsed()
    {
        for (var i = 0; i < _activeAbilityTimers.Count; i++)
        {
            var (ability, elapsed) = _activeAbilityTimers[i];
            // An ability started in this frame gets this frame's time too. With a duration of 1
            // and frames of 0.5 it ends in the third frame, at 1.5, because 1.0 does not yet
            // exceed it.
            _activeAbilityTimers[i] = (ability, elapsed += Time.Delta);
            if (elapsed <= ability.AbilityDuration)
                continue;

            // The step back keeps the timer that slides into this place from being skipped.
            _activeAbilityTimers.RemoveAt(i--);
            EventBus.Dispatch(new DestroyBossPathAbilityEndedEvent(ability));
        }
    }
}
