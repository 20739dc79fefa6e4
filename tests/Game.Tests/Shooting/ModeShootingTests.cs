using Vantors.Game.Config.Customization;
using Vantors.Game.Modes.Boss.Shooting;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Game.Tests.Shooting;

/// <summary>What differs about shooting outside the classic modes.</summary>
public sealed class ModeShootingTests() : RangeTest(GameMode.Cover)
{
    [Theory]
    [InlineData(GameMode.Cottages, 60, 1, 0.1f)]
    [InlineData(GameMode.BossMode, 60, 1.5f, 0.1f)]
    [InlineData(GameMode.Cover, 120, 0.25f, 0.4f)]
    [InlineData(GameMode.DestroyBossMode, 120, 0.25f, 0.4f)]
    public void A_gun_takes_the_factors_of_its_mode_and_its_own_before_the_settings(GameMode mode, float speed, float rate, float scatter)
    {
        Settings.aim_autoshoot = 1;
        Settings.aim_autoshoot_rate_modifier_bossmode = 3;
        Settings.cover_mode_bullet_speed_modifier = 2;
        Settings.cover_mode_shoot_rate_modifier = 9;
        Equip(Plain with { Dispersion = 0.1f, DispersionModifier = 4, ShootRateModifier = 0.5f });

        Data.LevelState.Mode = mode;

        Assert.Equal((speed, rate, scatter), (Shooter.GetBulletSpeed(), Shooter.MainWeapon.ShootRate, Shooter.MainWeapon.Dispersion));
    }

    [Fact]
    public void A_gun_that_would_hide_the_view_stays_aside_when_its_model_is_made_anew()
    {
        var (holder, aside) = (Data.SceneLinks.WeaponHolder, new Vector3(0, -0.2f, -0.3f));
        GlobalSettings.SetWeaponConfig(new WeaponCustomizationConfig
        {
            SkinInfos =
            [
                new()
                {
                    Id = holder.WeaponSkin.Id,
                    SkinPrefabLink = holder.WeaponSkin.SkinPrefabLink,
                    UseCoverModeCustomPosition = true,
                    CoverModeCustomPosition = aside,
                },
            ],
        });
        holder.UpdateWeapon();
        Assert.Equal(Vector3.Zero, holder.WeaponParent.Children[^1].LocalPosition);

        holder.SetCoverModeCustomPosition();
        ShooterFabric.GetShooter(GameMode.Cover);
        Assert.Equal(aside, holder.WeaponParent.Children[^1].LocalPosition);

        holder.SetDefaultPosition();
        Assert.Equal(Vector3.Zero, holder.WeaponParent.Children[^1].LocalPosition);
    }

    [Fact]
    public void In_cover_mode_the_gunner_stays_turned_and_trails_are_longer()
    {
        var shots = Record<BulletInitEvent>();
        var gunner = Data.SceneLinks.Player.Object;

        ShootLogic.FakeShoot(Vector3.Right, Shooter);
        StepFor(2);

        Assert.InRange(gunner.LocalEulerAngles.Y, 80, 110);
        var trailTime = Assert.Single(shots).Bullet.Trail!.Lifetime;
        Assert.Equal(trailTime / Data.Configs.ShootModeConfig.CoverMode.TrailTimeMultiplier, Launch(PlayerPistolBullet).Trail!.Lifetime);
    }

    [Fact]
    public void The_sky_hides_no_target_however_far_away()
    {
        var shots = Record<PlayerFiredEvent>();
        var piece = AddBox(Camera.Object.TransformPoint(Vector3.Forward * 35), Vector3.One, Layers.Debris);

        new BossModeShootLogic(Data.Configs.ShootModeConfig).ShootPositionWithShooter(Camera.WorldToScreen(piece.Position).XY, Shooter);

        Assert.Same(piece, Assert.Single(shots).InfoBeforeCorrection.Object);
    }

    [Fact]
    public void A_bullet_glances_off_a_hostages_shield_downward_and_only_once_in_a_flight()
    {
        for (var flight = 0; flight < 2; flight++)
        {
            var bullet = Launch(PlayerPistolBullet, speed: 60);

            bullet.BulletHitShield(Vector3.Up, Vector3.Back, velocityMultiplier: 0.5f, hasTrail: false);
            bullet.BulletHitShield(Vector3.Zero, Vector3.Right, velocityMultiplier: 2, hasTrail: true);

            Near.Equal(new Vector3(0, -1, -1).Normalized * 30, bullet.Velocity);
            Assert.Equal((Vector3.Up, false), (bullet.Object.Position, bullet.Trail!.Emitting));
            bullet.ReturnToPool();
        }
    }

    [Fact]
    public void Only_one_blast_in_two_seconds_has_its_lamp()
    {
        var lamps = new ExplosionLightService();
        lamps.Init();
        Assert.Equal(C4ExplosionNoLight, lamps.GetPrefab(C4Explosion));

        StepFor(2.1f);
        Assert.Equal(
            [RadioactiveExplosion, BarrelExplosion, BarrelExplosionNoLight],
            new[] { RadioactiveExplosion, BarrelExplosion, BarrelExplosion }.Select(lamps.GetPrefab));
    }
}
