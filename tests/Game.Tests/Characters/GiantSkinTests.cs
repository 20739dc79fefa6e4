using Vantors.Content.Characters.Giants;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Sound;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Skins;
using Vantors.Game.Skins.Giants;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Tests.Characters;

public sealed class GiantSkinTests : CharacterTest
{
    [Fact]
    public void The_Vantor_says_all_that_he_has_to_say_before_he_repeats_himself_and_never_two_things_at_once()
    {
        AudioManager.Create();
        var voice = Worn("BossFurnace").Object.Require<BossSkinSounds>();
        var heard = new List<string>();

        for (var line = 0; line < 9; line++)
        {
            voice.PlayBossSound(BossSkinEffectSoundType.DamageRoar);
            heard.Add(Assert.Single(Scene.FindAll<AudioSource>(), IsSpeech).Clip!.Key);
            StepFor(0.1f);
        }

        Assert.Equal(9, heard.Distinct().Count());

        static bool IsSpeech(AudioSource source) => source.IsPlaying && source.Clip!.Key.Contains("Vantor");
    }

    [Theory]
    [InlineData("BossGiant", 1.5f, 0)]
    [InlineData("BossPlush", 4, 10)]
    [InlineData("BossFurnace", 0, 60)]
    [InlineData("DestroyBoss", 4, 0)]
    [InlineData("DestroyBossDravok", 9, -20)]
    public void A_giant_keeps_its_feet_planted_and_under_it_however_it_is_moved_and_turned(string name, float speed, float spin)
    {
        var skin = Worn(name);
        var (root, foot, scale) = (skin.Object, BoneOf(skin, GiantBone.FootR), skin.Object.WorldScale.X);
        StepFor(4);
        var (ground, standing, slid) = (foot.Position.Y, 0, 0f);

        for (var frame = 0; frame < 480; frame++)
        {
            var before = foot.Position;
            root.SetPose(root.Position + root.Forward * speed * FrameLength, Quaternion.Yaw(spin * frame * FrameLength));
            Step();
            Assert.InRange((foot.Position - root.Position).Flat.Length(), 0, 0.7f * scale);
            if (MathF.Max(before.Y, foot.Position.Y) < ground + 0.002f * scale)
            {
                standing++;
                slid += Vector3.Distance(before, foot.Position);
            }
        }

        Assert.InRange(standing / 480f, 0.4f, 0.7f);
        Assert.InRange(slid, 0, 0.1f * scale);
    }

    [Theory]
    [InlineData("SweepUp", 0, 3.2f)]
    [InlineData("SweepUp", 0.8f, 5.5f)]
    [InlineData("Sweep", 2.8f, 3)]
    [InlineData("SweepLeft", -2.8f, 3)]
    [InlineData("Sweep", -1, 4)]
    public void A_chaser_s_blow_passes_through_a_person_whom_its_run_and_its_gestures_spare(string blow, float x, float z)
    {
        foreach (var name in Data.Configs.DestroyBossModeConfig.SkinNames)
        {
            var skin = Worn(name);
            bool Strikes(string trigger)
            {
                skin.TryGetSkinAnimator<DestroyBossSkinAnimator>()!.Animator.SetTrigger(trigger);
                return Enumerable.Range(0, 170).Count(_ => StepAndTouch(skin, new Vector3(x, 1, z))) > 0;
            }

            Assert.All(["Run", "Roar", "Stun", "ShieldStun", "Rage", "SweepUpPrepare"], gesture => Assert.False(Strikes(gesture), gesture));
            Assert.True(Strikes(blow), name);
        }
    }

    [Theory]
    [InlineData("Death", "Death")]
    [InlineData("Dance", "Dance")]
    [InlineData("Stun", "Stun")]
    public void A_wind_up_that_is_broken_off_strikes_no_more(string trigger, string state)
    {
        var part = Worn("DestroyBoss").TryGetSkinAnimator<DestroyBossSkinAnimator>()!;
        part.SweepUpPrepare();
        StepFor(0.5f);

        part.SweepUp();
        part.Animator.SetTrigger(trigger);
        StepFor(1);

        Assert.True(part.Animator.IsInState(state));
    }

    [Theory]
    [InlineData("DestroyBoss")]
    [InlineData("DestroyBossDravok")]
    public void A_fallen_chaser_lies_still_when_its_ragdoll_takes_over(string name)
    {
        var skin = Worn(name);
        var part = skin.TryGetSkinAnimator<DestroyBossSkinAnimator>()!;
        part.Death();
        StepFor(Data.Configs.DestroyBossModeConfig.BossDeathDelay);
        var chest = skin.Body.BodyTransform.Position;

        part.Enable(false);
        skin.Ragdoll.Enable(true);

        for (var frame = 0; frame < 180; frame++)
        {
            Step();
            Near.Equal(chest, skin.Body.BodyTransform.Position, within: 1.5f);
        }
    }

    [Fact]
    public void Every_boss_has_its_pictures_and_a_skin()
    {
        var skins = Data.Configs.BossSkinConfig.Skins.Concat(Data.Configs.EnemySkinConfig.Skins);
        Assert.All(Data.Configs.EventTypeBossConfig.Types, boss =>
        {
            Assert.All([boss.Icon, boss.Banner, boss.Offer], key => Assert.NotEmpty(Asset.Require<Artwork>(key).Layers));
            Assert.Contains(skins, skin => skin.Name == boss.SkinBoss);
        });
    }

    private static SceneObject BoneOf(SkinContainer skin, GiantBone bone)
    {
        Dictionary<string, SceneObject> bones = [];
        skin.Object.FillChildrenNames(bones);
        return bones[$"{bone}"];
    }

    private SkinContainer Worn(string name)
    {
        Data.Preferences.EnemyCustomSkinAdditionalInfo = name;
        var skin = Asset.Require<Template>($"Characters/Giants/{name}.prefab").Instantiate().Require<SkinContainer>();
        Finish(skin.Init());
        return skin;
    }

    private bool StepAndTouch(SkinContainer skin, Vector3 chest)
    {
        const float Girth = 0.35f;
        Step();
        return ((DestroyBossSkinBody)skin.Body).GetSweepSpheres()
            .Any(hand => Vector3.Distance(hand.Object.Position, chest) < hand.Radius + Girth);
    }
}
