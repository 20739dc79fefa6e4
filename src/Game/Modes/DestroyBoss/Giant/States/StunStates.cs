namespace Vantors.Game.Modes.DestroyBoss.Giant.States;

/// <summary>It reels along at a share of its speed for a while, and then gathers pace again.</summary>
public abstract class DestroyBossStunState(float speedMultiplier, float stunTime, float resetTime) : BaseDestroyBossState
{
    protected override void Init() => RequestShare(speedMultiplier);

    protected override void Update()
    {
        if (Elapsed >= stunTime + resetTime)
            Context.SwitchState(new DestroyBossRunningState());
        else if (Elapsed > stunTime)
            RequestShare(float.Lerp(speedMultiplier, 1, (Elapsed - stunTime) / resetTime));
    }

    private void RequestShare(float multiplier) => RequestSpeed(Boss.PathController.DefaultSpeed * multiplier);
}

/// <summary>A trap has hit it.</summary>
public sealed class DestroyBossDamageState() : DestroyBossStunState(Config.StunSpeedMultiplier, Config.StunTime, Config.StunResetTime)
{
    protected override void Init()
    {
        base.Init();
        Animator?.Stun();
    }
}

/// <summary>It has struck a hostage's shield.</summary>
public sealed class DestroyBossShieldStunState()
    : DestroyBossStunState(Config.ShieldStunSpeedMultiplier, Config.ShieldStunTime, Config.ShieldStunResetTime)
{
    protected override void Init()
    {
        base.Init();
        Animator?.ShieldStun();
    }
}
