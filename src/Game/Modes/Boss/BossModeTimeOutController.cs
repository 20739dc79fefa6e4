/*
 * Runs two clocks in late update while active: one for the whole fight, and one that a hit on the
 * giant sets back to zero. The intro's trigger starts them, unless the giant walks, and the death
 * of giant or helicopter stops them. A limit that is reached goes out as an event, which the game
 * controller turns into a loss.
 */
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.LevelFlow;
using Vantors.Game.Services;
using Vantors.Game.Ui.Bosses;

namespace Vantors.Game.Modes.Boss;

/// <summary>The fight has lasted too long.</summary>
public sealed record BossLevelTimeOutEvent : GameEvent;

/// <summary>The giant has gone unhurt for too long.</summary>
public sealed record BossDamageTimeOutEvent : GameEvent;

/// <summary>Ends a fight that drags on, unless the giant's walk is its clock. It counts game time, from the start of the intro.</summary>
public sealed class BossModeTimeOutController : Behaviour
{
    public const float CounterDuration = 30;
    public const float LevelTimeOutInterval = 180;
    public const float DamageTimeOutInterval = 10;

    /// <summary>
    /// The countdown is announced at 180 - 30 = 150 seconds.
    /// </summary>
    private const float LevelTimeOutCounter = LevelTimeOutInterval - CounterDuration;

    private bool _isActive;
    private float _currLevelDuration;
    private float _currNoDamageDuration;

    protected override void OnStart()
    {
        EventBus.AddListener<StartGameAnimationTriggeredEvent>(_ => _isActive = !BossPatternController.Current.IsBossMoving, Alive);
        EventBus.AddListener<BossDownEvent>(_ => _isActive = false, Alive);
        EventBus.AddListener<BossHelicopterDownEvent>(_ => _isActive = false, Alive);
        EventBus.AddListener<EnemyDamagedEvent>(OnEnemyDamaged, Alive);
    }

    protected override void OnLateUpdate()
    {
        if (!_isActive)
            return;

        // The old value shows the frame that crosses 150, say from 149.99 to 150.01, so the
        // countdown is announced once and not on each later frame.
        var before = _currLevelDuration;
        _currLevelDuration += Time.Delta;
        _currNoDamageDuration += Time.Delta;
        if (_currNoDamageDuration >= DamageTimeOutInterval)
            End(new BossDamageTimeOutEvent());
        else if (_currLevelDuration >= LevelTimeOutInterval)
            End(new BossLevelTimeOutEvent());
        else if (before < LevelTimeOutCounter && LevelTimeOutCounter <= _currLevelDuration)
            EventBus.Dispatch(new BossLevelTimeOutCounterEvent(CounterDuration));
    }

    private void OnEnemyDamaged(EnemyDamagedEvent hit)
    {
        // Hits on minions do not count as progress.
        if (hit.Enemy is BossEnemy)
            _currNoDamageDuration = 0;
    }

    private void End<T>(T timeOut) where T : GameEvent
    {
        // Switched off before the dispatch, so the next frame cannot report a second time-out.
        _isActive = false;
        EventBus.Dispatch(timeOut);
    }
}
