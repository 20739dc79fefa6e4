using Vantors.Engine.Input;

namespace Vantors.Engine.Tests.Input;

public sealed class InputTests : RunTest
{
    [Fact]
    public void Clicks_within_one_frame_all_arrive_where_they_happened()
    {
        Controls.Queue.Click(new Vector2(10, 10));
        Controls.Queue.Click(new Vector2(20, 20));
        Controls.Queue.MovePointer(new Vector2(30, 30));

        var seen = Enumerable.Range(0, 5).Select(_ =>
        {
            Step();
            return (Controls.Pressed, Controls.Released, Controls.Pointer.X);
        });

        Assert.Equal([(true, false, 10f), (false, true, 10), (true, false, 20), (false, true, 20), (false, false, 30)], seen.ToList());
    }

    [Fact]
    public void The_first_finger_is_the_pointer_and_a_second_one_does_not_disturb_it()
    {
        Controls.Queue.Finger(7, TouchPhase.Began, new Vector2(10, 10));
        Controls.Queue.Finger(8, TouchPhase.Began, new Vector2(50, 50));
        Controls.Queue.Finger(7, TouchPhase.Moved, new Vector2(15, 10));
        Controls.Queue.Finger(8, TouchPhase.Ended, new Vector2(50, 50));
        Step(3);

        Assert.Equal((true, new Vector2(15, 10)), (Controls.Held, Controls.Pointer));
        Assert.Equal(new Touch(7, TouchPhase.Moved, new Vector2(15, 10), new Vector2(5, 0)), Controls.Touches[0]);
        Assert.True(Controls.Touches[1].IsOver);
    }
}
