using Vantors.Game.Config;
using Vantors.Game.Skins.Animators;

namespace Vantors.Game.Characters.Enemies;

/// <summary>The body of a chaser. It has no will of its own: its runner moves it.</summary>
public class CoverEnemy : RagdollEnemy
{
    private bool _isWeaponInitialized;
    private bool _showsWeapons = true;

    public CoverEnemy() => HeadShotDelay = 0.01f;

    public override bool IsDefeated => false;

    private RunningSkinAnimator? Animator => Skin?.TryGetSkinAnimator<RunningSkinAnimator>();

    /// <summary>The weapon is not made before it is first to be seen; most chasers never draw theirs.</summary>
    public override void ShowWeapons(bool show)
    {
        _showsWeapons = show;
        if (show && IsAlive && !_isWeaponInitialized)
            SpawnWeapon();
        if (_isWeaponInitialized)
            base.ShowWeapons(show);
    }

    public void Kneeling() => Animator?.Kneeling();

    public override void WaitAnimation() => Animator?.Finish();

    /// <summary>Leaves only the body to be hit, for huge crowds.</summary>
    public void DisableSecondaryColliders()
    {
        Disable().Forget(this);

        async Task Disable()
        {
            await Wait.Until(() => IsInitialized, Alive);
            Skin.Body.DisableHeadCollider();
            Skin.Body.NeckCollider?.Enabled = false;
        }
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        ShowWeapons(_showsWeapons);
    }

    protected override float GetHeadshotDamageModifier() =>
        HealthType is HealthType.CoverModeArmored or HealthType.CoverModeStrong or HealthType.CoverModeArmoredExplosive
            ? RemoteConfigWrapper.CoverHeadshotDamageModifier
            : 1;

    private void SpawnWeapon()
    {
        _isWeaponInitialized = true;
        Skin.Weapon?.Spawn(this);
    }
}
