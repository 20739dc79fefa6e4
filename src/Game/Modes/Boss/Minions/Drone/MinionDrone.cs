using Vantors.Engine.Tweens;
using Vantors.Game.Utilities;

namespace Vantors.Game.Modes.Boss.Minions.Drone;

/// <summary>A drone that cannot miss: it chases a hook that the helicopter reels in.</summary>
public sealed class MinionDrone : HoveringDrone
{
    private const float ReelSlowness = 1.5f;

    private SceneObject? _hook;
    private float _attackSpeed;

    public Range<float> AttackSpeedRange { get; init; } = new(5, 6);

    /// <summary>Where the hook ends up, in the helicopter's axes.</summary>
    public Vector3 TargetOffset { get; init; }

    public void Attack()
    {
        _attackSpeed = AttackSpeedRange.Draw();
        _hook = new SceneObject(Object.Name + "_hook", HelicopterParent) { Position = Object.Position };
        Tween.MoveLocal(_hook, TargetOffset, Vector3.Distance(Object.Position, HelicopterParent.Position) / _attackSpeed * ReelSlowness);
        BeginAttack();
    }

    protected override Vector3 AttackPositionAfter(float seconds) =>
        Object.Position + (_hook!.Position - Object.Position).Normalized * _attackSpeed * seconds;

    protected override void FlyAttack()
    {
        Object.Position = AttackPositionAfter(Time.Delta);
        HideMarkNear(HelicopterParent.Position);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _hook?.Destroy();
    }
}

/// <summary>The container of hook drones, which choose their own speed.</summary>
public sealed class MinionContainer : DroneContainer
{
    protected override void Launch(HoveringDrone drone) => ((MinionDrone)drone).Attack();
}
