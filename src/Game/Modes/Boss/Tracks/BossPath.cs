/*
 * Takes the cart's initial speed times a multiplier as the track's own, and in Move hands the cart
 * the speed that the resolver has eased.
 */
namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>Drives a giant at its cart's own speed, from the end of the intro on.</summary>
public sealed class BossPath : BossPathBase
{
    private float _startSpeed;
    private float _speedMultiplyer = 1;

    public override float Speed => _startSpeed * _speedMultiplyer;

    /// <summary>
    /// Extends the cart's present speed, so a cart at 0 is forecast where it stands.
    /// </summary>
    public Vector3 GetPositionOverTime(float seconds) => Cart.Path!.PositionAt(Cart.Position + Cart.Speed * seconds, Cart.Units);

    public Quaternion GetRotationOverTime(float seconds) => Cart.Path!.RotationAt(Cart.Position + Cart.Speed * seconds, Cart.Units);

    public void SetSpeedMultiplyer(float multiplier)
    {
        _speedMultiplyer = multiplier;
        Resolver.Update();
    }

    protected override void OnStart()
    {
        // Must be read before base.OnStart, which sets the cart's speed to 0.
        _startSpeed = Cart.Speed;
        base.OnStart();
        EventBus.AddListener<StartAnimationFinishedEvent>(_ => StartBoss(), Alive);
    }

    protected override void Move() => Cart.Speed = Resolver.CurrSpeed;
}
