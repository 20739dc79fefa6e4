/*
 * Checks small scenery that reacts to its surroundings: landing sounds, clutter that bursts,
 * explosion triggers, smoke and menu dressing. Some tests set props in motion through Drop, which
 * lets a body of a given layer and tag fall from above, while others change a setting or send an
 * event and step the scene. Settings have to be in place before the prop is made, and counts on
 * the shared timer are compared with their value before the test.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Sound;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Dressing;
using Vantors.Game.ChunkElements.Relays;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Tests.ChunkElements;

public sealed class DressingTests : PropTest
{
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_landing_sounds_once_and_a_prop_destroyed_before_it_leaves_nothing_on_the_timer(bool isDestroyed, int sounds)
    {
        var thud = Asset.Require<SoundEffect>(SoundEffect.KeyOf(Sounds.DoorKnock));
        // The timer is shared with other services, so the test compares with the count it found
        // instead of expecting zero.
        var listeners = LevelServices.Timer!.Count;
        var prop = new SceneObject("Prop") { Position = Vector3.Up * 3 };
        prop.Add(new FloorSoundEffect { CheckDistance = 0.5f, SoundEffect = Sounds.DoorKnock });
        // The prop first spends two steps at height 3, far above its CheckDistance of 0.5, so that
        // moving it to 0.2 counts as a landing.
        Step(2);

        prop.Position = Vector3.Up * 0.2f;
        if (isDestroyed)
            prop.Destroy();
        Step(5);

        Assert.Equal(sounds, Scene.FindAll<AudioSource>().Count(source => thud.Clips.Contains(source.Clip)));
        Assert.Equal(listeners, LevelServices.Timer.Count);
    }

    [Theory]
    [InlineData("CardboardBox", Layers.Enemy, true)]
    [InlineData("CardboardBox", Layers.Soft, false)]
    [InlineData("PaperStack", Layers.Soft, true)]
    public void Clutter_bursts_under_what_falls_on_it(string name, int layer, bool bursts)
    {
        var clutter = Prop(name);

        Drop(layer);

        Assert.Equal(bursts, !clutter.ActiveSelf);
    }

    /// <summary>
    /// Two bodies pass one after the other, and each with the right tag counts, so the trigger must
    /// not be spent after the first. The first body is destroyed before the second falls.
    /// </summary>
    [Theory]
    [InlineData(Tags.RunningAgent, 2)]
    [InlineData(Tags.Floor, 0)]
    public void Each_running_hostage_sets_off_an_explosion_trigger(string tag, int requests)
    {
        var heard = Record<ShouldExplodeEvent>();
        var trigger = new SceneObject("Trigger") { Position = Vector3.Up };
        trigger.Add(new BoxCollider { IsTrigger = true });
        trigger.Add(new ExplosionTrigger { Explosives = [Bomb(Vector3.Zero)] });

        for (var i = 0; i < 2; i++)
            Drop(Layers.Hostage, tag).Destroy();

        Assert.Equal(requests, heard.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_grill_smokes_only_on_a_strong_machine(bool isWeak)
    {
        GlobalSettings.PerformanceTurnOff = isWeak;
        var grill = Prop("Grill");
        Step();

        Assert.Equal(!isWeak, grill.Find("Smoke")!.ActiveSelf);
    }

    [Fact]
    public void Dressing_for_the_menu_goes_with_the_intro()
    {
        var dressing = new SceneObject("Dressing").Add<DisableAfterStartGame>().Object;
        // Two steps without the event prove that the dressing stays until the intro begins and
        // does not go on its own.
        Step(2);
        Assert.True(dressing.Exists);

        EventBus.Dispatch(new StartGameAnimationTriggeredEvent());
        Step();
        Assert.False(dressing.Exists);
    }

    /// <summary>
    /// Lets a ball fall from 2.5 onto whatever stands at the origin and returns it after a second.
    /// At ordinary gravity that is time for about 4.9 units of fall, so it has landed by then. The
    /// caller owns the body and destroys it if it would be in the way.
    /// </summary>
    private SceneObject Drop(int layer, string tag = "")
    {
        var body = new SceneObject("Body") { Position = Vector3.Up * 2.5f, Layer = layer, Tag = tag };
        body.Add<SphereCollider>();
        body.Add<RigidBody>();
        StepFor(1);
        return body;
    }
}
