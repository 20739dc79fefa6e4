namespace Vantors.Game.Modes.DestroyBoss.Giant.States;

/// <summary>The hostage is lost, and it gloats.</summary>
public sealed class DestroyBossDanceState : BaseDestroyBossState
{
    protected override void Init()
    {
        Animator?.SetSpeed(0);
        Animator?.Dance();
    }
}

/// <summary>The hostage has got away, and it roars after the helicopter.</summary>
public sealed class DestroyBossIdleState : BaseDestroyBossState
{
    protected override void Init() => Animator?.Roar();
}
