namespace Vantors.Game.Shooting.Weapons;

/// <summary>The jolt that a shot gives the camera's holder.</summary>
internal sealed class CameraKick : Swing
{
    private const float DegreesPerStrength = 3;

    private float _from;
    private float _peak;
    private float _strength;
    private float _dipFactor;

    /// <param name="dipFactor">Scales the dip and the tilt, but not the push along the view.</param>
    public void Kick(WeaponStats gun, float dipFactor)
    {
        _from = _strength;
        _peak = gun.ShakeStrength;
        _dipFactor = dipFactor;
        Begin(gun.ShakeDuration, holdTime: 0, gun.ShakeResetDuration);
    }

    protected override void PoseOut(float progress) => Apply(float.Lerp(_from, _peak, Ease.OutCubic.At(progress)));

    protected override void PoseBack(float progress) => Apply(_peak * (1 - Ease.OutCubic.At(progress)));

    private void Apply(float strength)
    {
        _strength = strength;
        var dip = strength * _dipFactor;
        Object.SetLocalPose(new Vector3(0, -dip, strength), Quaternion.Euler(DegreesPerStrength * dip, 0, 0));
    }
}
