using Vantors.Engine.Tweens;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>A gun in which the next cat grows after each shot.</summary>
public sealed class WeaponDataCat : WeaponData
{
    public required SceneObject CatObject { get; init; }

    public required float CatTimeout { get; init; }

    public override void ShootEffects()
    {
        base.ShootEffects();
        Tween.KillAll(CatObject);
        CatObject.LocalScale = new Vector3(0.001f);
        Tween.Scale(CatObject, 1, CatTimeout).SetEase(Ease.Linear);
    }
}
