using Timer = Vantors.Game.Services.Timer;

namespace Vantors.Game.Tests.Services;

public sealed class TimerTests : RunTest
{
    private readonly Timer _timer = new();
    private readonly List<string> _calls = [];

    [Fact]
    public void Delays_count_game_time_while_listeners_are_called_in_a_pause_too()
    {
        _timer.AddUpdateListener(() => _calls.Add("tick"));
        _timer.AddDelayListener(Ring, 0.15f);

        Time.Scale = 0;
        Pump(2);
        Time.Scale = 1;
        Pump(3);

        Assert.Equal(["tick", "tick", "tick", "tick", "ring", "tick"], _calls);
    }

    [Fact]
    public void A_due_action_can_cancel_a_running_countdown_and_its_own_new_delay_waits_for_the_next_step()
    {
        _timer.AddDelayListener(Ring, 0.15f);
        _timer.AddDelayListener(() =>
        {
            _timer.RemoveDelayListener(Ring);
            _timer.AddDelayListener(() => _calls.Add("again"), 0);
        }, 0);

        Pump(1);
        Assert.Empty(_calls);
        Pump(3);
        Assert.Equal(["again"], _calls);
    }

    [Fact]
    public void After_an_exception_nothing_is_called_twice_and_nothing_is_lost()
    {
        _timer.AddUpdateListener(() => _calls.Add("tick"));
        _timer.AddDelayListener(Ring, 0);
        _timer.AddDelayListener(() => throw new InvalidOperationException(), 0);
        _timer.AddDelayListener(() => _calls.Add("after"), 0);

        Assert.Throws<InvalidOperationException>(() => Pump(1));
        Pump(2);

        Assert.Equal(["tick", "ring", "tick", "after", "tick"], _calls);
    }

    private void Ring() => _calls.Add("ring");

    private void Pump(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            CurrentRun.Step(0.1f);
            _timer.Update();
        }
    }
}
