using Vantors.Engine.Collision;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Helicopter;

/// <summary>Debris has touched the helicopter. A listener may still save it.</summary>
public sealed record BossHelicopterBeforeDownEvent(IDebris Debris) : GameEvent
{
    public bool IsShieldActivated { get; set; }
}

/// <summary>The trigger in which debris brings the helicopter down, once.</summary>
public sealed class BossHelicopter : Behaviour, ITriggerListener
{
    private bool _isAlive = true;

    public string? ExplosionSound { get; init; }

    public void OnTriggerEnter(Collider other)
    {
        if (!_isAlive || other.Object.Layer != Layers.Debris || other.Object.Get<IDebris>() is not { } debris)
            return;

        var question = new BossHelicopterBeforeDownEvent(debris);
        EventBus.Dispatch(question);
        if (question.IsShieldActivated)
            return;

        _isAlive = false;
        if (ExplosionSound is not null)
            AudioManager.Play(ExplosionSound);
        EventBus.Dispatch(new BossHelicopterDownEvent(debris.BossModeCompleteReason));
    }

    // What is still in the air after a win must neither strike nor spend a shield.
    protected override void OnCreate() => EventBus.AddListener<LevelWinEvent>(_ => Object.SetActive(false), Alive);
}
