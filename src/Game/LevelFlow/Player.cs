using Vantors.Game.Config.Customization;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Skins;
using Vantors.Game.Skins.Animators;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.State;
using Weapon = Vantors.Game.Config.Customization.WeaponCustomizationConfig.SkinInfo;

namespace Vantors.Game.LevelFlow;

/// <summary>The gunner in the helicopter's door: the enemies' target, who dies as a ragdoll in slow motion.</summary>
public sealed class Player : Behaviour
{
    private bool _isKillTimescale;
    private float _killTimer;
    private int _timescaleToken;

    public required SkinContainer SkinContainer { get; init; }

    /// <summary>The time scale over the death, from 0 to 1 of <see cref="KillTime"/>.</summary>
    public required AnimationCurve KillTimescaleCurve { get; init; }

    /// <summary>How long the death lasts, in game time.</summary>
    public required float KillTime { get; init; }

    /// <summary>In his own space: how he tumbles out of the door when he is hit.</summary>
    public Vector3 FallVelocity { get; init; }

    /// <summary>In his own space, in radians a second: how the hit throws him head over heels.</summary>
    public Vector3 FallSpin { get; init; }

    /// <summary>He has been shot, or the level is won.</summary>
    public bool IsOutOfPlay { get; private set; }

    /// <summary>What enemies aim at.</summary>
    public SceneObject Head => SkinContainer.Body.HeadTransform;

    /// <summary>The bubble's template; without one the gunner has no shield.</summary>
    public Template? ShieldPrefab { get; init; }

    public ShieldBooster? Shield { get; private set; }

    /// <summary>The borrowed gun of a booster or a bonus level, else the equipped one.</summary>
    public static Weapon GetCurrentGunSkinInfo() => GlobalSettings.BoosterWeaponId == GlobalSettings.NoBoosterWeapon
        ? GlobalSettings.GetCurrentWeaponSkinInfo()
        : GlobalSettings.GetWeaponSkinInfo(GlobalSettings.BoosterWeaponId);

    public PlayerSkinAnimator? GetSkinAnimator() => SkinContainer.TryGetSkinAnimator<PlayerSkinAnimator>();

    /// <summary>Animation on means physics off, and the reverse.</summary>
    public void EnableAnimation(bool isEnable)
    {
        SkinContainer.Ragdoll.Enable(!isEnable);
        GetSkinAnimator()?.Enable(isEnable);
    }

    public void SetInitialMenuAnimation() => GetSkinAnimator()?.InitGunPose();

    /// <summary>Shows a gun off, or aims it.</summary>
    public void ChangePose(Weapon skinInfo, bool isShow) => GetSkinAnimator()?.UpdateGunPose(skinInfo, isShow);

    public void StartGame() => UpdateGunPose();

    public void UpdateGunPose() => ChangePose(GetCurrentGunSkinInfo(), isShow: false);

    public void SetSkin(CharacterCustomizationConfig.SkinInfo skinInfo) =>
        ((PlayerSkinMeshRenderer)SkinContainer.MeshRenderer).SetSkin(skinInfo).Forget(this);

    /// <summary>Dies of a shot that flew in this direction. <see cref="KillCameraFinished"/> follows the slow motion.</summary>
    public void Kill(Vector3 direction)
    {
        if (IsOutOfPlay)
            return;

        IsOutOfPlay = true;
        SkinContainer.Body.FullCollider.Enabled = false;
        Shield?.Kill();
        EnableAnimation(false);
        Tumble();
        SkinContainer.Effects.KillEffect(direction);
        Replay.StopAll();
        Data.SceneLinks.MainCameraAnimator?.SetTrigger(RigParameters.Kill);

        _isKillTimescale = true;
        _timescaleToken = LevelServices.TimeController.AddRequest(KillTimescaleCurve.Evaluate(0), TimeController.Priority.KillCamera);
    }

    public void KillInstantly() => Kill(-Object.Forward);

    /// <summary>The level is won: nothing can kill the gunner any more.</summary>
    public void Deactivate()
    {
        IsOutOfPlay = true;
        _isKillTimescale = false;
    }

    protected override void OnCreate()
    {
        Dress().Forget(this);
        Shield = ShieldPrefab?.Instantiate(SkinContainer.Body.TransformForShield).Require<ShieldBooster>();
    }

    protected override void OnUpdate()
    {
        if (!_isKillTimescale)
            return;

        _killTimer += Time.Delta;
        LevelServices.TimeController.TryUpdateRequest(_timescaleToken, KillTimescaleCurve.Evaluate(_killTimer / KillTime));
        if (_killTimer <= KillTime)
            return;

        _isKillTimescale = false;
        EventBus.Dispatch(new KillCameraFinished(GameOverReason.PlayerKilled));
    }

    private void Tumble()
    {
        var (velocity, spin) = (Object.TransformDirection(FallVelocity), Object.TransformDirection(FallSpin));
        var middle = SkinContainer.Body.BodyTransform.Position;
        foreach (var limb in SkinContainer.Ragdoll.GetRigidbodies())
            limb.Velocity = velocity + Vector3.Cross(spin, limb.Object.Position - middle);
    }

    private async Task Dress()
    {
        SetInitialMenuAnimation();
        // The ragdoll can be told to hold still only once the skin has handed it its body.
        await SkinContainer.Init();
        EnableAnimation(true);
    }
}
