/*
 * Runs chasers through the skins they can wear, from loading a skin to the fall after a deadly
 * shot. Chaser sets up a runner of a given kind, while the tests about loading instantiate the
 * Runners/Enemy template themselves so that they can act before Activate has finished. The skin is
 * chosen through Data.Preferences, which must be set before the chaser is made.
 */
using Vantors.Engine.Drawing;
using Vantors.Game.Characters;
using Vantors.Game.State;
using Vantors.Game.Tests.Modes.Cover;

namespace Vantors.Game.Tests.Characters;

public sealed class RunnerSkinTests : ChaseTest
{
    [Fact]
    public void Every_shipped_skin_can_be_worn_in_a_chase_and_killed()
    {
        var ordinary = Data.Configs.EnemySkinConfig.Skins.Select(skin => ("Enemy", skin.Name));
        var armored = Data.Configs.HeroicSkinConfig.Skins.Select(skin => ("Armored", skin.Name));
        foreach (var (kind, skin) in ordinary.Concat(armored).Append(("Enemy", "Panda")).Append(("Armored", "Panda")))
        {
            // Both preferences get the name, so one loop serves both kinds whichever of the two a
            // kind reads.
            Data.Preferences.EnemyCustomSkin = Data.Preferences.HeroicCustomSkin = skin;
            var chaser = (Killable)Chaser(new(0, 0, -20), speed: 3, kind).Enemy;
            Step(3);
            Assert.NotEmpty(chaser.Object.GetAllInChildren<Renderer>(includeInactive: true));

            chaser.Shoot(Hit(chaser, chaser.MaxHealth));
            Step(3);
            Assert.True(chaser.IsKilled, skin);
            chaser.Object.Destroy();
        }
    }

    [Fact]
    public void A_skin_keeps_its_record_when_another_kind_is_chosen_while_it_loads()
    {
        Data.Preferences.EnemyCustomSkin = "Trapper";
        Catalog.Latency = _ => 3;
        var first = Asset.Require<Template>("Runners/Enemy").Instantiate().Require<Killable>();
        // The second chaser makes a choice of its own while the first has still to finish loading;
        // the first must not pick up that choice.
        Chaser(new(0, 0, -20), kind: "Strong");

        Finish(first.Activate());
        Assert.True(first.IsAlive);
    }

    [Fact]
    public void A_chaser_who_is_hit_while_his_skin_loads_comes_into_play_unharmed()
    {
        Data.Preferences.EnemyCustomSkin = "Trapper";
        Catalog.Latency = _ => 3;
        var chaser = Asset.Require<Template>("Runners/Enemy").Instantiate().Require<Killable>();
        Step();
        Assert.False(chaser.IsInitialized);

        // Damage that arrives before IsInitialized is set must be dropped, or the chaser would
        // enter play wounded or dead.
        chaser.Explode(DamageCause.Trap, impulse: 10, Vector3.Forward, damage: 5, upImpulse: 0);

        Finish(chaser.Activate());
        Assert.True(chaser.IsAlive);
    }

    [Theory]
    [InlineData("Enemy")]
    [InlineData("Armored")]
    public void A_chaser_who_is_shot_at_full_speed_goes_head_over_heels_and_ends_on_the_ground(string kind)
    {
        var chaser = (Killable)Chaser(new(0, 0, -20), speed: 4.5f, kind).Enemy;
        StepFor(1.5f);
        chaser.Shoot(Hit(chaser, chaser.MaxHealth) with { Direction = Vector3.Back, UpImpulse = 80 });

        var trunk = chaser.Skin.Body.BodyTransform;
        // An up vector with Y below -0.6 is tilted more than about 127 degrees from upright, so
        // the trunk has really gone over and not merely fallen flat.
        StepUntil(() => trunk.Up.Y < -0.6f, atMostSeconds: 1);
        StepFor(2);
        Assert.InRange(trunk.Position.Y, 0.05f, 0.5f);
    }
}
