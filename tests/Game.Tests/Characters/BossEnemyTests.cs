using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Config.Customization;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Skins.Giants;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Characters;

public sealed class BossEnemyTests : CharacterTest
{
    [Fact]
    public void The_intro_wakes_the_giant_with_the_health_that_the_gun_calls_for_and_lends_it_the_camera_target()
    {
        var usual = Woken().MaxHealth;
        var gun = Asset.Require<WeaponCustomizationConfig>(WeaponCustomizationConfig.Key).SkinInfos.First(gun => gun.GunLevel == 3);
        Var.WeaponSkinInfoId = gun.Id;
        var boss = (BossEnemy)Place("Giant");
        var rest = boss.CameraTarget.Position;
        Step(3);
        Assert.False(boss.IsAlive);

        EventBus.Dispatch(new StartGameAnimationTriggeredEvent());
        StepFor(1.5f);
        var health = (int)(usual * Data.Configs.HealthBossGunMultiplierConfig.GetHealthBossMultiplier(3, GameMode.BossMode));
        Assert.True(health > usual);
        Assert.Equal((true, health, health), (boss.IsAlive, boss.MaxHealth, boss.CurrentHealth));
        Assert.Same(boss.Skin.Body.BodyTransform, boss.CameraTarget.Parent);
        Near.Equal(rest, boss.CameraTarget.Position, within: 3);

        EventBus.Dispatch(new StartAnimationFinishedEvent());
        Assert.Equal(rest, boss.CameraTarget.Position);
    }

    [Theory]
    [InlineData("Head", DamageCause.Shot, 14)]
    [InlineData("Chest", DamageCause.Shot, 7)]
    [InlineData("LowerLegL", DamageCause.Shot, 7)]
    [InlineData("LowerLegL", DamageCause.Explosion, 7)]
    public void A_shot_counts_by_the_limb_and_a_blast_in_full_until_the_giant_is_at_its_goal(string limb, DamageCause cause, int lost)
    {
        var boss = Woken();
        var target = boss.Object.GetAllInChildren<Collider>().First(collider => collider.Object.Name == limb);
        var hit = Hit(boss, 7) with { Target = target, DamageCause = cause, IsFakeDamage = true };

        boss.Shoot(hit);
        EventBus.Dispatch(new BossModeFinishedPath());
        boss.Shoot(hit);

        Assert.Equal(lost, boss.MaxHealth - boss.CurrentHealth);
    }

    [Fact]
    public void What_the_arena_does_to_the_giant_grows_with_the_gun_and_what_the_gun_does_is_its_own()
    {
        var gun = Asset.Require<WeaponCustomizationConfig>(WeaponCustomizationConfig.Key).SkinInfos.First(gun => gun.GunLevel == 10);
        Var.WeaponSkinInfoId = gun.Id;
        var boss = Woken();
        var multiplier = Data.Configs.HealthBossGunMultiplierConfig.GetHealthBossMultiplier(10, GameMode.BossMode);

        boss.Explode(boss.Skin.Body.FullCollider, impulse: 0, boss.Center, Vector3.Back, damage: 10, upImpulse: 0);
        Assert.Equal((int)MathF.Round(10 * multiplier), boss.MaxHealth - boss.CurrentHealth);

        var before = boss.CurrentHealth;
        boss.Explode(boss.Skin.Body.FullCollider, impulse: 0, boss.Center, Vector3.Back, damage: 10, upImpulse: 0, isOfGun: true);
        Assert.Equal(10, before - boss.CurrentHealth);
    }

    [Theory]
    [InlineData("BossGiant")]
    [InlineData("BossFurnace")]
    [InlineData("BossPlush")]
    public void A_giant_that_dies_tells_of_it_once_and_goes_down_in_its_clip_whatever_is_asked_of_it(string skin)
    {
        Data.Preferences.BossCustomSkin = skin;
        var (boss, heard) = (Woken(), new List<string>());
        EventBus.AddListener<EnemyDownEvent>(_ => heard.Add("enemy"));
        EventBus.AddListener<BossDownEvent>(_ => heard.Add("boss"));
        boss.Killed += () => heard.Add("killed");

        boss.Shoot(Hit(boss, boss.MaxHealth));
        boss.Shoot(Hit(boss, boss.MaxHealth));
        boss.Win();
        boss.GetSkinAnimator()!.SetAbility((int)AttackType.OneHand);
        StepFor(5);

        Assert.Equal(["enemy", "boss", "killed"], heard);
        Assert.StartsWith(skin, boss.Skin.Object.Name);
        Assert.Empty(boss.Skin.Ragdoll.GetRigidbodies());
        Assert.InRange(boss.Skin.Body.HeadTransform.Position.Y, 1, 4);
    }

    [Theory]
    [InlineData(AttackType.OneHand, "1234")]
    [InlineData(AttackType.TwoHands, "112334")]
    [InlineData(AttackType.OneHandTwice, "1231234")]
    public void An_attack_picks_at_the_ground_and_throws_from_on_high_once_for_each_of_its_hands(AttackType attack, string moments)
    {
        foreach (var skin in Data.Configs.BossSkinConfig.Skins)
        {
            Data.Preferences.BossCustomSkin = skin.Name;
            var boss = Woken();
            var hands = ((BossSkinBody)boss.Skin.Body).AttackAbilityLinks.Where(link => link.Type == attack).Select(link => link.Link);
            var thrower = boss.Object.AddChild("Abilities").Add(new Thrower(boss.GetSkinAnimator()!, attack, [.. hands]));

            boss.GetSkinAnimator()!.SetAbility((int)attack);
            StepFor(15);

            Assert.Equal(moments, thrower.Heard);
            Assert.All(thrower.Picks, place => Assert.InRange(place.Y, -0.5f, 2));
            Assert.All(thrower.Throws, place => Assert.True(place is { Y: > 7, Z: > 2 }, $"{skin.Name} throws from {place}"));
            boss.Object.Destroy();
        }
    }

    [Fact]
    public void A_blast_throws_the_giant_s_head_back_and_it_recovers()
    {
        var boss = Woken();
        var head = boss.Skin.Body.HeadTransform;
        StepFor(4);
        var ahead = head.Position.Z;

        boss.Explode(boss.Skin.Body.FullCollider, impulse: 0, boss.Center, Vector3.Back, damage: 1, upImpulse: 0);
        boss.GetSkinAnimator()!.StartHit();
        StepFor(0.2f);
        Assert.InRange(ahead - head.Position.Z, 1.5f, 4);

        StepFor(1.5f);
        Assert.InRange(ahead - head.Position.Z, -0.8f, 0.8f);
    }

    [Fact]
    public void Under_a_salvo_the_giant_flinches_once_and_again_only_after_a_pause()
    {
        var (boss, roars) = (Woken(), 0);
        boss.GetSkinAnimator()!.Animator.Listen(
            nameof(BossSkinSounds.PlayBossSound), sound => roars += sound == (int)BossSkinEffectSoundType.DamageRoar ? 1 : 0);

        foreach (var salvos in (int[])[1, 2])
        {
            for (var rocket = 0; rocket < 12; rocket++)
            {
                boss.Explode(boss.Skin.Body.FullCollider, impulse: 0, boss.Center, Vector3.Back, damage: 1, upImpulse: 0, isOfGun: true);
                StepFor(0.25f);
            }

            Assert.Equal(salvos, roars);
            StepFor(1);
        }
    }

    [Fact]
    public void The_wish_of_an_earlier_fight_does_not_overrule_the_boss_of_the_level()
    {
        Data.LevelState.Mode = GameMode.BossMode;
        Data.Preferences.BossCustomSkin = "BossPlush";
        Woken();
        Assert.Equal("plush", UniversalBossLogic.GetBossIdByLevel());

        Data.Preferences.BossCustomSkin = "";

        Assert.StartsWith("BossGiant", Woken().Skin.Object.Name);
    }

    private BossEnemy Woken()
    {
        var boss = (BossEnemy)Place("Giant");
        EventBus.Dispatch(new StartGameAnimationTriggeredEvent());
        StepUntil(() => boss.IsAlive);
        return boss;
    }

    /// <summary>Answers the clips as an attack does.</summary>
    private sealed class Thrower(BossSkinAnimator animator, AttackType attack, SceneObject[] hands) : Behaviour, IAbilityCues
    {
        public string Heard { get; private set; } = "";

        public List<Vector3> Picks { get; } = [];

        public List<Vector3> Throws { get; } = [];

        public void TriggerAbility(int value)
        {
            Heard += value;
            if (value == (int)AttackTriggerType.ThrowDebris)
                Throws.Add(hands[Throws.Count].Position);
            if (value != (int)AttackTriggerType.PickDebris)
                return;

            Picks.Add(hands[Picks.Count].Position);
            animator.SetAbility((int)attack + 1);
        }

        public void CancelAbility() => Heard += "x";
    }
}
