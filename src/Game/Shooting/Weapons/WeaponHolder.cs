using Vantors.Engine.Animation;
using Vantors.Game.Config.Customization;
using Vantors.Game.LevelFlow;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>Puts the equipped gun, or the one that a booster lends, into the gunner's hands.</summary>
public sealed class WeaponHolder : Behaviour
{
    private int _lastFrameBoosterWeaponId;
    private bool _isAside;

    public required SceneObject WeaponParent { get; init; }

    /// <summary>The other hand, for guns that come in pairs.</summary>
    public required SceneObject SecondWeaponParent { get; init; }

    public required Animator ShooterAnimator { get; init; }

    public WeaponCustomizationConfig.SkinInfo WeaponSkin { get; private set; } = null!;

    /// <summary>Makes the models anew. It is done when it returns, so two updates can never overlap.</summary>
    public void UpdateWeapon()
    {
        Log.Info($"{Time.Now}: --------- Updated Weapon");
        WeaponParent.RemoveChildren();
        SecondWeaponParent.RemoveChildren();

        _lastFrameBoosterWeaponId = GlobalSettings.BoosterWeaponId;
        WeaponSkin = Player.GetCurrentGunSkinInfo();

        var model = Asset.Require<Template>(WeaponSkin.SkinPrefabLink.Key);
        SceneObject[] hands = WeaponSkin.DoubleHanded ? [WeaponParent, SecondWeaponParent] : [WeaponParent];
        var weapons = hands.Select(hand => model.Instantiate(hand)).ToList();
        PlaceWeapon();
        EventBus.Dispatch(new WeaponsUpdatedEvent(weapons));
    }

    /// <summary>Plays the gunner's recoil.</summary>
    public void Shoot() => ShooterAnimator.SetTrigger(WeaponSkin.GunHandleType switch
    {
        _ when WeaponSkin.DoubleHanded => "Shoot3",
        GunHandleType.Pistol => "Shoot1",
        GunHandleType.Rocket => "Shoot4",
        GunHandleType.Minigun => "Shoot_minigun",
        _ => "Shoot2",
    });

    /// <summary>Shifts a gun that would hide the view over the gunner's shoulder, and each that takes its place.</summary>
    public void SetCoverModeCustomPosition()
    {
        _isAside = true;
        PlaceWeapon();
    }

    public void SetDefaultPosition()
    {
        _isAside = false;
        PlaceWeapon();
    }

    protected override void OnCreate()
    {
        Data.SceneLinks.InitWeaponHolder(this);
        UpdateWeapon();
    }

    protected override void OnUpdate()
    {
        if (GlobalSettings.BoosterWeaponId != _lastFrameBoosterWeaponId)
            UpdateWeapon();
    }

    private void PlaceWeapon()
    {
        if (WeaponSkin.UseCoverModeCustomPosition)
            WeaponParent.Children[^1].LocalPosition = _isAside ? WeaponSkin.CoverModeCustomPosition : Vector3.Zero;
    }
}
