using Vantors.Game.Modes.DestroyBoss.Rail;
using Vantors.Game.Modes.DestroyBoss.Services;

namespace Vantors.Game.Modes.DestroyBoss.Giant.States;

/// <summary>Holds what the giant is doing. Its states choose its moves and ask for its speed.</summary>
public sealed class DestroyBossStateMachine
{
    public DestroyBossStateMachine(DestroyBossEnemy boss, SpeedService speeds)
    {
        (Boss, Speeds) = (boss, speeds);
        EventBus.AddListener<DestroyBossPathAbilityStartedEvent>(started => State?.OnAbilityStarted(started.Ability), boss.Alive);
        EventBus.AddListener<DestroyBossPathAbilityEndedEvent>(ended => State?.OnAbilityEnded(ended.Ability), boss.Alive);
        SwitchState(new DestroyBossRunningState());
    }

    public DestroyBossEnemy Boss { get; }

    public SpeedService Speeds { get; }

    /// <summary>Null once the giant is dead.</summary>
    public BaseDestroyBossState? State { get; private set; }

    public void SwitchState(BaseDestroyBossState? next)
    {
        var previous = State;
        State = next;
        previous?.Leave();
        next?.Enter(this);
    }

    public void Update() => State?.Step();
}
