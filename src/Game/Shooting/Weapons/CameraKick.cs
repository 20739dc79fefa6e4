namespace Vantors.Game.Shooting.Weapons;

/// <summary>The jolt that a shot gives the camera's holder.</summary>
internal sealed class CameraKick : Swing
{
    private const float DegreesPerStrength = 3;

    private float _from;
    private float _peak;
    private float _strength;

    public void Kick(WeaponStats gun)
    {
        (_from, _peak) = (_strength, gun.ShakeStrength);
        Begin(gun.ShakeDuration, holdTime: 0, gun.ShakeResetDuration);
    }

    protected override void PoseOut(float progress) => Apply(float.Lerp(_from, _peak, Ease.OutCubic.At(progress)));

    protected override void PoseBack(float progress) => Apply(_peak * (1 - Ease.OutCubic.At(progress)));

    private void Apply(float strength)
    {
        _strength = strength;
        Object.SetLocalPose(new Vector3(0, -strength, strength), Quaternion.Euler(DegreesPerStrength * strength, 0, 0));
    }
}
