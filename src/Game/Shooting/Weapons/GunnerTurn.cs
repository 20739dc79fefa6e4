using Vantors.Game.Config.Tuning;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>Turns the gunner half-way toward a shot, and back once he has stopped firing.</summary>
internal sealed class GunnerTurn : Swing
{
    private Quaternion _from;
    private Quaternion _to;

    /// <param name="isFull">He turns all the way, and stays so.</param>
    public void TurnToward(Vector3 direction, float burstTime, ShootModeConfig config, bool isFull)
    {
        var look = Quaternion.Look(Object.Parent?.InverseTransformDirection(direction) ?? direction);
        _from = Object.LocalRotation;
        _to = isFull ? look : Quaternion.Lerp(look, Quaternion.Identity, 0.5f);
        var holdTime = isFull ? float.MaxValue : burstTime + config.ShootAnimationWaitTime;
        Begin(config.ShootAnimationDelay, holdTime, config.ShootAnimationResetTime);
    }

    protected override void PoseOut(float progress) => Object.LocalRotation = Quaternion.Slerp(_from, _to, Ease.OutQuad.At(progress));

    protected override void PoseBack(float progress) =>
        Object.LocalRotation = Quaternion.Slerp(_to, Quaternion.Identity, Ease.InOutSine.At(progress));
}
