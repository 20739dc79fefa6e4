/*
 * Tests when a window pane may break and what becomes of its shards. A pane must be enabled and
 * then wait out a short delay before a shot, a blast or a fast body can break it, which is why
 * tests step for a while before they hit it. GlassDestroyer tells whether it is broken, and
 * FreeBodies counts the shards still moving freely.
 */
using Vantors.Engine.Collision;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.State;

namespace Vantors.Game.Tests.ChunkElements;

public sealed class GlassTests : PropTest
{
    [Fact]
    public void A_pane_breaks_only_in_play_and_its_shards_fly_on_with_the_shot_and_then_cost_nothing()
    {
        var pane = Prop("WindowPane", inPlay: false);
        var destroyer = pane.Require<GlassDestroyer>();
        Shoot(pane);
        Assert.False(destroyer.IsBroken);

        pane.Require<ActivatedGlass>().Enable();
        StepFor(0.5f);
        Shoot(pane);

        Assert.False(Physics.CheckSphere(destroyer.GetCenter(), 0.1f, LayerMaskCustom.SoftCustomInteraction));
        // Positive Z is the way the shot flies, so all 18 shards must move on with it.
        Assert.Equal(18, pane.GetAllInChildren<RigidBody>().Count(shard => shard.Velocity.Z > 0));
        StepFor(2.2f);
        Assert.Equal(0, FreeBodies(pane));
    }

    [Fact]
    public void A_pane_that_is_switched_off_during_its_delay_stays_off()
    {
        var pane = Prop("WindowPane");
        var glass = pane.Require<ActivatedGlass>();

        glass.Disable();
        // Three seconds outlast the delay begun by Prop, so a pending activation that ignored
        // Disable would have made the pane breakable by now.
        StepFor(3);
        Shoot(pane);

        Assert.False(pane.Require<GlassDestroyer>().IsBroken);
        Assert.Equal(glass.DisabledOpacity, glass.Renderer.Props!.Tint!.Value.A);
    }

    /// <summary>
    /// Halving the pieces leaves 9 of the 18 shards; without glass there are none.
    /// </summary>
    [Theory]
    [InlineData(true, true, 9)]
    [InlineData(false, false, 0)]
    public void The_settings_thin_out_the_shards(bool hasGlass, bool halfPieces, int shards)
    {
        GlobalSettings.GlassEnabled = hasGlass;
        GlobalSettings.PerformanceHalfPieces = halfPieces;
        var pane = Prop("WindowPane");
        StepFor(0.5f);

        Blast(pane, Bomb(Vector3.Back));

        Assert.Equal(shards, FreeBodies(pane));
    }

    [Theory]
    [InlineData(Layers.Enemy, 6, true)]
    [InlineData(Layers.Enemy, 0.3f, false)]
    [InlineData(Layers.Soft, 6, false)]
    public void A_body_breaks_a_pane_when_it_is_fast_and_no_fragment(int layer, float speed, bool breaks)
    {
        var pane = Prop("WindowPane");
        var thrown = new SceneObject("Thrown") { Position = new(0, 1.5f, -0.7f), Layer = layer };
        thrown.Add<SphereCollider>();
        // Gravity is off, so the ball meets the pane at the speed of its row and does not drop
        // below it.
        thrown.Add(new RigidBody { Mass = 5, UseGravity = false, Velocity = Vector3.Forward * speed });

        StepFor(1.5f);

        Assert.Equal(breaks, pane.Require<GlassDestroyer>().IsBroken);
    }
}
