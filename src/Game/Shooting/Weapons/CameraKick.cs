namespace Vantors.Game.Shooting.Weapons;

/// <summary>The jolt that a shot gives the camera's holder.</summary>
internal sealed class CameraKick : Swing
{
    private const float DegreesPerStrength = 3;

    private float _from;
    private float _peak;
    private float _strength;

    public void Kick(float strength, float outTime, float backTime)
    {
        (_from, _peak) = (_strength, strength);
        Begin(outTime, holdTime: 0, backTime);
    }

    protected override void PoseOut(float progress) => Apply(float.Lerp(_from, _peak, Ease.OutCubic.At(progress)));

    protected override void PoseBack(float progress) => Apply(_peak * (1 - Ease.OutCubic.At(progress)));

    private void Apply(float strength)
    {
        _strength = strength;
        Object.SetLocalPose(new Vector3(0, -strength, strength), Quaternion.Euler(DegreesPerStrength * strength, 0, 0));
    }
}
