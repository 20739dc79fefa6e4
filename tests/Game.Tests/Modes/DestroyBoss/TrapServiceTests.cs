using Vantors.Engine.Collision;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Modes.DestroyBoss.Services;

namespace Vantors.Game.Tests.Modes.DestroyBoss;

public sealed class TrapServiceTests : GiantChaseTest
{
    [Fact]
    public void A_mover_follows_its_curve_and_a_fast_sphere_on_it_meets_what_lies_between_two_frames()
    {
        PlayChase();
        var pane = new SceneObject("Pane", Chunk.Object) { Position = new(9, 40, 0), Layer = Layers.Debris };
        pane.Add(new BoxCollider { Size = new(0.01f, 2, 2) });
        var (goal, ball) = (new SceneObject("Goal") { Position = new(60, 40, 0) }, new SceneObject("Ball", Chunk.Object));
        var (met, arrivals) = (new List<SceneObject>(), 0);
        ball.Position = Vector3.Up * 40;
        var sphere = ball.Add(new DetectSphere { Radius = 0.1f, LayerMask = LayerMaskCustom.Debris });
        sphere.Triggered += (other, _, _) => met.Add(other.Object);
        var mover = ball.Add(new Mover { Target = goal, Time = 0.5f, Curve = AnimationCurve.Linear((0, 0), (0.5f, 1.1f), (1, 1)) });
        mover.Finished += () =>
        {
            mover.Enabled = false;
            arrivals++;
        };

        StepFor(0.25f);
        Assert.InRange(ball.Position.X, 61, 66.1f);
        StepFor(1);
        Assert.Equal((goal.Position, 1), (ball.Position, arrivals));
        Assert.Equal([pane], met);

        pane.Position = ball.Position;
        Step(3);
        Assert.Equal(4, met.Count);
    }

    [Fact]
    public void A_hand_kills_past_something_that_cannot_be_killed()
    {
        PlayChase();
        var chest = Chunk.Agent.Hostage.Center;
        new SceneObject("Dummy") { Position = chest + Vector3.Up * 3, Layer = Layers.Enemy }.Add(new BoxCollider());
        var hand = new SceneObject("Hand") { Position = chest + Vector3.Up * 6 }.Add(new SweepSphere(0.5f));
        var sweeps = new SweepSphereService();
        sweeps.AddSpheres([hand]);

        hand.Object.Position = chest;
        sweeps.Update();
        Assert.Equal(CoverModeCompleteReason.Sweep, Fight.LoseReason);
    }
}
