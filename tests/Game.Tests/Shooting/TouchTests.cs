/*
 * Checks which events a TouchController raises for presses, moves and releases. Listen subscribes
 * to its events and writes each as a word into _heard; the tests queue input, call Pump after each
 * change and compare the joined words, so order and number count as well as kind.
 */
using Vantors.Engine.Input;
using Vantors.Game.Shooting;

namespace Vantors.Game.Tests.Shooting;

public sealed class TouchTests : RunTest
{
    private static readonly Vector2 Start = new(100, 100);

    private readonly List<string> _heard = [];

    /// <summary>
    /// The pointer is back at its start before the release, so the final distance is 0 in both
    /// rows. Having been 30 pixels away still costs the click, while 5 pixels do not. The swipe
    /// number is the move since the last update, hence 5 and then -5.
    /// </summary>
    [Theory]
    [InlineData(5, "begin touch swipe5 touch swipe-5 touch click release")]
    [InlineData(30, "begin touch swipe30 touch swipe-30 touch release")]
    public void A_press_is_a_click_unless_it_has_ever_strayed(float stray, string expected)
    {
        var touches = Listen(followsFingers: false);

        Controls.Queue.Press(Start);
        Pump(touches);
        Controls.Queue.MovePointer(Start + new Vector2(stray, 0));
        Pump(touches);
        Controls.Queue.MovePointer(Start);
        Pump(touches);
        Controls.Queue.Release(Start);
        Pump(touches);

        Assert.Equal(expected, string.Join(' ', _heard));
    }

    [Fact]
    public void A_second_finger_does_not_end_the_hold_of_the_first()
    {
        var touches = Listen(followsFingers: true);

        (int, TouchPhase)[] fingers = [(1, TouchPhase.Began), (2, TouchPhase.Began), (1, TouchPhase.Ended), (2, TouchPhase.Ended)];
        // The second finger lands at (200, 200), 100 pixels off on both axes, yet no swipe, second
        // begin or second release may be heard.
        foreach (var (finger, phase) in fingers)
        {
            Controls.Queue.Finger(finger, phase, Start * finger);
            Pump(touches);
        }

        Assert.Equal("begin touch touch click release", string.Join(' ', _heard));
    }

    [Fact]
    public void Nothing_is_heard_while_it_is_switched_off()
    {
        var touches = Listen(followsFingers: false);
        touches.Enable(false);

        Controls.Queue.Click(Start);
        Pump(touches);
        Pump(touches);

        Assert.Empty(_heard);
    }

    private TouchController Listen(bool followsFingers)
    {
        var touches = new TouchController(followsFingers);
        touches.OnTouchBegin += _ => _heard.Add("begin");
        touches.OnTouch += _ => _heard.Add("touch");
        touches.OnSwiped += pixels => _heard.Add($"swipe{pixels}");
        touches.OnTouchEnd += _ => _heard.Add("click");
        touches.OnTouchHoldEnd += _ => _heard.Add("release");
        return touches;
    }

    private void Pump(TouchController touches)
    {
        // The step comes first so that Update sees the input queued just before.
        Step();
        touches.Update();
    }
}
