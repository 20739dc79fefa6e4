using Vantors.Engine.Animation;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>A gun whose bow snaps at each shot.</summary>
public sealed class WeaponDataCrossbow : WeaponData
{
    public const string ShootTrigger = "Shoot";

    public required Animator Animator { get; init; }

    public override void ShootEffects()
    {
        base.ShootEffects();
        Animator.SetTrigger(ShootTrigger);
    }
}
