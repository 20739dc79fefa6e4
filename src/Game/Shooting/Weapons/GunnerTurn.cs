using Vantors.Game.Config.Tuning;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>Turns the gunner half-way toward a shot, and back once he has stopped firing.</summary>
internal sealed class GunnerTurn : Swing
{
    private Quaternion _from;
    private Quaternion _to;

    public void TurnToward(Vector3 direction, float burstTime, ShootModeConfig config)
    {
        var look = Quaternion.Look(Object.Parent?.InverseTransformDirection(direction) ?? direction);
        (_from, _to) = (Object.LocalRotation, Quaternion.Lerp(look, Quaternion.Identity, 0.5f));
        Begin(config.ShootAnimationDelay, burstTime + config.ShootAnimationWaitTime, config.ShootAnimationResetTime);
    }

    protected override void PoseOut(float progress) => Object.LocalRotation = Quaternion.Slerp(_from, _to, Ease.OutQuad.At(progress));

    protected override void PoseBack(float progress) =>
        Object.LocalRotation = Quaternion.Slerp(_to, Quaternion.Identity, Ease.InOutSine.At(progress));
}
