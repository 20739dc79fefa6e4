/*
 * Puts small test behaviours into bare scenes or a level and checks what they measure, switch or
 * mark. Input is queued first and takes effect as frames are stepped, so each check comes after at
 * least one step.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Input;
using Vantors.Game.Debugging;
using Vantors.Game.Tests.LevelFlow;

namespace Vantors.Game.Tests.Debugging;

/// <summary>The small behaviours that a developer puts into a scene to try something.</summary>
public sealed class TestScriptTests : LevelTest
{
    [Fact]
    public void The_test_scripts_measure_and_switch()
    {
        // The variable lamp holds the child Bulb, not its parent Lamp, so the later check for a
        // null parent shows that it was detached.
        var (mover, lamp, pile) = (new SceneObject("Mover"), new SceneObject("Lamp").AddChild("Bulb"), new SceneObject("Pile"));
        var speed = mover.Add<TestSpeed>();
        mover.Add(new EnableDisable(lamp));
        lamp.Add(new DisableDetachTest(speed));
        new SceneObject("Ground").Add(new BoxCollider { Size = new(9, 1, 9) });
        // The box starts at height 2, above ground whose top lies at 0.5.
        pile.AddChild("Box", Vector3.Up * 2).Add(new BoxCollider { Size = Vector3.One }).Object.Add(new RigidBody { IsKinematic = true });
        pile.Add<TestPattern>();

        Controls.Queue.Click(Vector2.One);
        for (var frame = 0; frame < 90; frame++)
        {
            // Three units per second, spread over the frames: this is the speed of 3 expected
            // below.
            mover.Position += Vector3.Forward * 3 * FrameLength;
            Step();
        }

        Assert.Equal((3, false, null), (MathF.Round(speed.Speed, 2), lamp.ActiveSelf, lamp.Parent));
        // The pile is judged after its simulation has reported its time, since the box is still on
        // its way before that.
        StepUntil(() => Logged.Exists(line => line.Message.StartsWith("Simulation time: ")));
        // Resting on the ground, the box has its centre at 0.5 plus half its own height, which is
        // 1.
        Assert.InRange(pile.Children[0].Position.Y, 0.9f, 1.1f);
    }

    [Fact]
    public void The_touch_visualiser_marks_a_press_until_it_ends_as_a_click()
    {
        Play("default", "guard");
        var visualiser = new SceneObject("Touches").Add<DebugTouchVisualiser>();
        Step();

        // A press without a release, so the mark must still be there two frames later.
        Controls.Queue.Press(Display.Size / 2);
        Step(2);
        Assert.Equal(Display.Size / 2, visualiser.Mark);

        Controls.Queue.Release(Display.Size / 2);
        Step(2);
        Assert.Null(visualiser.Mark);
    }
}
