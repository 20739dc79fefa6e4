using Vantors.Content.Characters;
using Vantors.Content.Characters.Moves;
using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Config.Events;
using Vantors.Game.LiveEvents;

namespace Vantors.Game.Tests.Characters;

public sealed class FigureTests : GameTest
{
    private readonly Skeleton _skeleton;

    public FigureTests() => _skeleton = new Skeleton(new SceneObject("Figure"));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void In_every_aim_state_an_enemy_points_his_gun_ahead_and_keeps_a_foot_on_the_floor(bool broad)
    {
        var animator = _skeleton.Animate(broad ? EnemyMoves.Broad : EnemyMoves.Regular);
        var states = Enum.GetValues<EnemyAimShootState>();
        foreach (var state in states)
        {
            animator.SetFloat("AimShootBlend", (float)state / (states.Length - 1));
            animator.SetTrigger("Aim");
            StepFor(0.5f);

            Assert.InRange(_skeleton.WeaponR.Forward.AngleTo(Vector3.Forward), 0, 3);
            Assert.InRange(_skeleton[Bone.FootL].Position.Y, 0.06f, 0.1f);
        }

        animator.SetTrigger("Stun");
        Step();
        StepUntil(() => animator.IsInState("Idle"), atMostSeconds: 1);
    }

    [Theory]
    [InlineData("Shoot1", "Aim1")]
    [InlineData("Shoot2", "Aim2")]
    [InlineData("Shoot3", "Aim3")]
    [InlineData("Shoot4", "Aim4")]
    [InlineData("Shoot_minigun", "Aim_minigun")]
    public void The_gunner_sits_to_aim_and_finds_his_aim_again_after_the_kick(string shoot, string aim)
    {
        var animator = _skeleton.Animate(GunnerMoves.Controller);
        animator.SetTrigger(aim);
        StepFor(0.5f);
        var grip = _skeleton.WeaponR.Position;
        Assert.InRange(_skeleton[Bone.Hips].Position.Y, 0.1f, 0.2f);

        animator.SetTrigger(shoot);
        Step(4);
        Assert.True(_skeleton.WeaponR.Position.Z < grip.Z - 0.02f);
        StepFor(0.8f);
        Assert.True(animator.IsInState(aim));
        Assert.InRange(_skeleton.WeaponR.Forward.AngleTo(Vector3.Forward), 0, 3);
    }

    [Fact]
    public void A_body_that_is_knocked_over_comes_to_rest_on_the_floor_in_one_piece()
    {
        new SceneObject("Floor").Add(new BoxCollider { Center = Vector3.Down, Size = new Vector3(40, 2, 40) });
        _skeleton.Root.SetLayerRecursively(Layers.Enemy);
        _skeleton[Bone.Head].Add(Skeleton.HeadCollider());
        var ragdoll = _skeleton.Root.Add(new Ragdoll { Limbs = _skeleton.Limbs() });
        var animator = _skeleton.Animate(EnemyMoves.Regular);
        Step();

        animator.Enabled = false;
        ragdoll.Fall();
        ragdoll.Bodies[1].Velocity = Vector3.Back * 8;
        StepFor(5);

        Assert.All(ragdoll.Bodies, body => Assert.InRange(body.Object.Position.Y, 0, 0.55f));
        Assert.All(ragdoll.Bodies, body => Assert.InRange(body.Velocity.Length(), 0, 0.2f));
        Assert.InRange(Vector3.Distance(_skeleton[Bone.Head].Position, _skeleton[Bone.Hips].Position), 0.45f, 0.62f);
    }

    [Fact]
    public void Every_outfit_reward_is_a_part_of_a_complete_set()
    {
        LoadConfiguration();
        var parts = Asset.Require<CharacterCustomizationConfig>(CharacterCustomizationConfig.Key).SkinInfos;
        var fromEvents = EventUtils.GetEventTypeConfig().Types
            .SelectMany(type => EventWaveRewardConfigs.Instance.TryGetRewards(type.Type)!.Single().Skins.Reverse());

        Assert.Equal([1, 2, 3, .. RemoteConfigWrapper.HeadsCustomizeOrder!, .. fromEvents], parts.Select(part => part.Id));
        Assert.All(parts, part => Assert.True(part is { Prefab: not null, Material: not null }, part.Name));
        var sets = parts.GroupBy(part => part.GetMaterialName());
        Assert.All(sets, set => Assert.Equal(Enum.GetValues<SkinType>(), set.Select(part => part.Type)));
        Assert.Equal(FigureParts.Outfits.Count() * 3, parts.Count);
    }

    [Fact]
    public void Every_look_is_cheap_enough_to_draw() =>
        Assert.All(FigureParts.AllLooks, look => Assert.InRange(look.Whole.TriangleCount, 1000, 6000));
}
