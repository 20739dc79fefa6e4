/*
 * Covers the skins of standing characters: choosing one by name, falling back when the name is
 * unknown, swapping meshes, ragdolls and special deaths. Names come from the preferences, the
 * settings or the shipped tables and must be in place before the character or container is built,
 * since the skin is picked from them during loading. Most tests then shoot the character and look
 * at its renderers, bodies or gun. A fallback is accepted only together with exactly one logged
 * error that names the missing skin.
 */
using Vantors.Content.Characters.Templates;
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.Config.CharacterSkins;
using Vantors.Game.Config.Customization;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.Skins;
using Vantors.Game.Skins.Choice;
using Vantors.Game.Skins.Meshes;
using Vantors.Game.Skins.Ragdolls;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Characters;

public sealed class SkinTests : CharacterTest
{
    [Fact]
    public void Every_shipped_skin_can_be_worn_and_killed()
    {
        var heroics = Asset.Require<HeroicSkinConfig>(HeroicSkinConfig.Key).Skins.Select(skin => ("EnemyHeroic", skin.Name));
        // The skins listed for the destroy-boss mode are left out here. The key selector can say
        // enemy.Name because the tuple element takes its name from skin.Name.
        var enemies = Data.Configs.EnemySkinConfig.Skins.Select(skin => ("Enemy", skin.Name))
            .ExceptBy(Data.Configs.DestroyBossModeConfig.SkinNames, enemy => enemy.Name);
        var hostages = Data.Configs.HostageSkinConfig.Skins.Select(skin => ("Hostage", skin.Name));

        foreach (var (template, skin) in heroics.Concat(enemies).Concat(hostages).Append(("Enemy", "Panda")).Append(("Hostage", "Panda")))
        {
            Data.Preferences.EnemyCustomSkin = Data.Preferences.HostageCustomSkin = GlobalSettings.DebugHeroicSkin = skin;
            // Heroic enemies hand their remaining health on to the next one, so it is cleared in
            // each round to let every skin start afresh.
            Var.LastBossHealth = 0;
            var character = InPlay(template);
            character.Shoot(Hit(character, character.MaxHealth, inTheHead: true));
            Step(5);
            Assert.True(character.IsKilled, skin);
            character.Object.Destroy();
        }
    }

    [Theory]
    [InlineData("Enemy")]
    [InlineData("Hostage")]
    public void An_unknown_skin_name_is_logged_and_the_default_is_worn(string template)
    {
        Data.Preferences.EnemyCustomSkin = Data.Preferences.HostageCustomSkin = "nobody";

        Assert.True(InPlay(template).IsAlive);
        Assert.Contains("nobody", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void An_unknown_hostage_in_the_settings_gives_way_to_the_built_in_one()
    {
        Settings.default_hostage_skin = "nobody";
        var skin = Asset.Require<Template>("Characters/Skins/DefaultHostage.prefab").Instantiate().Require<SkinContainer>();

        Finish(skin.Init());
        Assert.NotNull(skin.MeshRenderer.GetRenderer());
        Assert.Contains("nobody", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void An_armored_chaser_of_an_unknown_name_gets_the_default_template()
    {
        var usual = Asset.Require<Template>("Characters/Skins/Armored.prefab");
        // The replaced table holds only the "default" entry, so Assert.Same proves that this very
        // template was returned and not another armored skin. The table must be swapped before
        // GetSkin looks the name up.
        var table = new CharacterSkinConfig { Skins = [new() { Name = "default", CoverPrefab = usual }] };
        ReplaceAsset(CharacterSkinConfig.HeroicKey, () => table);
        Data.Preferences.HeroicCustomSkin = "nobody";

        Assert.Same(usual, KillableSkinGenerator.GetSkin(HealthType.CoverModeArmored));
        Assert.Contains("nobody", Assert.Single(TakeErrors()));
    }

    /// <summary>
    /// The limit for being at rest lies between 0.3 and 0.33, and the two rows hold it from both
    /// sides.
    /// </summary>
    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.33f, false)]
    public void A_runner_has_limb_bodies_only_from_its_first_fall_and_tells_whether_it_was_frozen_at_rest(float speed, bool wasResting)
    {
        var skin = InPlay("Enemy").Skin;
        var runner = skin.Object.Add(new RunningSkinRagdoll { Ragdoll = skin.Ragdoll.Ragdoll });
        runner.Init(skin.Body);
        Assert.Empty(skin.Object.GetAllInChildren<RigidBody>());

        runner.Enable(true);
        // The second Enable must not build the bodies again. Joining N limbs into one tree takes N
        // - 1 joints, so a repeated build would show in the joint count below.
        runner.Enable(true);
        runner.SetVelocity(Vector3.Right * speed);

        Assert.Equal(runner.Ragdoll.Limbs.Count - 1, skin.Object.GetAllInChildren<CharacterJoint>().Count);
        // Deactivate answers from the speed the bodies had before it froze them, so it has to come
        // after SetVelocity and can be asked only once per fall.
        Assert.Equal(wasResting, runner.Deactivate());
        Assert.All(runner.GetRigidbodies(), body => Assert.True(body.IsKinematic));
        Assert.All(runner.GetColliders(), collider => Assert.False(collider.Enabled));
    }

    [Fact]
    public void A_zombie_loses_its_head_to_a_head_shot_and_is_not_thrown()
    {
        Data.Preferences.EnemyCustomSkin = "zombie";
        var zombie = InPlay("Enemy");
        zombie.Shoot(Hit(zombie, 1, inTheHead: true));

        Assert.Equal(2, zombie.Object.GetAllInChildren<SkinnedMeshRenderer>().Count);
        // The velocity is read straight after the shot with no step between, so zero means that no
        // push was given, not that the body has already come to rest.
        Assert.Equal(Vector3.Zero, zombie.Skin.Body.BodyRigidbody!.Velocity);
    }

    [Theory]
    [InlineData("cockroach")]
    [InlineData("ZombieHalf")]
    public void A_body_that_vanishes_takes_its_gun_along(string skin)
    {
        Data.Preferences.EnemyCustomSkin = skin;
        var enemy = InPlay("Enemy");
        // The gun is fetched while the enemy is alive, so that the same object can be checked
        // after the body has vanished.
        var gun = Assert.Single(enemy.Object.GetAllInChildren<WeaponData>()).Object;
        Assert.True(gun.ActiveInScene);
        enemy.Shoot(Hit(enemy, enemy.MaxHealth));

        Assert.False(gun.ActiveInScene);
    }

    [Fact]
    public void A_dissolve_runs_in_real_time()
    {
        var enemy = InPlay("Enemy");
        enemy.Shoot(Hit(enemy, 1) with { Effects = new PlayerBulletEffect { IsCustomDeath = true, DeathTime = 0.5f } });
        // Game time stands still while 0.55 seconds are stepped, just past the DeathTime of 0.5. A
        // dissolve driven by scaled time would still be at its beginning.
        Time.Scale = 0;
        StepFor(0.55f);

        Assert.Equal(1, ((DissolvableSkinMeshRenderer)enemy.Skin.MeshRenderer).PropertyBlock.Dissolve);
    }

    [Fact]
    public void A_dissolve_follows_the_flying_body_and_takes_its_jet_pack_too()
    {
        var enemy = InPlay("EnemyFlying");
        Step(2);
        enemy.Shoot(Hit(enemy, 1) with { ForwardImpulse = 200, Effects = new PlayerBulletEffect { IsCustomDeath = true, DeathTime = 1 } });
        // Half of the DeathTime of 1 has passed, so the dissolve is still running while the body
        // flies. Each renderer keeps its dissolve point in its own local space, hence the
        // conversion before the distance to the trunk is measured.
        StepFor(0.5f);

        Assert.All(enemy.Object.GetAllInChildren<Renderer>(), part => Assert.InRange(
            Vector3.Distance(part.Object.TransformPoint(part.Props!.DissolvePoint), enemy.Skin.Body.BodyTransform.Position), 0, 0.6f));
    }

    [Fact]
    public void Of_two_overlapping_changes_of_a_part_the_newer_one_is_worn()
    {
        var gunner = SceneObject.Build("Gunner", parent: null, root => FriendlySkins.BuildGunner(root)).Require<SkinContainer>();
        Finish(gunner.Init());
        var heads = GlobalSettings.GetCharacterInfos().Where(part => part.Type == SkinType.Head).ToList();
        var meshes = (PlayerSkinMeshRenderer)gunner.MeshRenderer;

        // The older request takes 5 and the newer one 1, so the older head arrives last. It must
        // be discarded then, and the three worn parts show that it was not added beside the newer
        // one.
        Catalog.Latency = key => key == heads[1].PrefabLink.Key ? 5 : 1;
        Finish(Task.WhenAll(meshes.SetSkin(heads[1]), meshes.SetSkin(heads[2])));

        var worn = gunner.Object.GetAllInChildren<CharacterSkinLink>().ConvertAll(part => part.Object.Name);
        Assert.Equal(3, worn.Count);
        Assert.Contains(heads[2].PrefabLink.GetName() + Template.InstanceSuffix, worn);
    }

    /// <summary>
    /// Level 9 lies before the start at 10 and keeps the default. Level 15 wears b, and level 25 is
    /// back at a, so the order wraps round after its three names. With a secondary number the other
    /// list is read, whose semicolon parts it into groups; y is the second name of the group "x,y".
    /// </summary>
    [Theory]
    [InlineData(9, null, "Hostage_Girl")]
    [InlineData(15, null, "b")]
    [InlineData(25, null, "a")]
    [InlineData(20, 2, "y")]
    public void A_chased_hostage_changes_its_look_every_few_levels(int level, int? secondary, string look)
    {
        Settings.cover_hostage_skin_change_start = 10;
        Settings.cover_hostage_skin_order = "a,b,c";
        Settings.cover_multiple_hostage_skin_order = "x,y;z";
        Var.CurrentLevel = level;

        Assert.Equal(look, HostageSkins.NameInChase(secondary));
    }
}
