using Vantors.Game.Services;
using static Vantors.Game.Services.TimeController;

namespace Vantors.Game.Tests.Services;

public sealed class TimeControllerTests : RunTest
{
    private readonly TimeController _arbiter;

    public TimeControllerTests() => _arbiter = new TimeController();

    [Fact]
    public void The_highest_priority_drives_then_the_oldest_and_the_last_removal_restores_at_once()
    {
        int[] tokens =
        [
            _arbiter.AddRequest(0, Priority.GamePause),
            _arbiter.AddRequest(0.2f, Priority.KillCamera),
            _arbiter.AddRequest(0.5f, Priority.KillCamera),
        ];

        foreach (var (token, scale, step) in tokens.Zip([0, 0.2f, 0.5f], [0.002f, 0.004f, 0.01f]))
        {
            _arbiter.Update();
            Assert.Equal(scale, Time.Scale);
            Assert.Equal(step, Time.FixedStep, tolerance: 1e-6f);
            _arbiter.RemoveRequest(token);
        }

        Assert.Equal((1, 0.02f), (Time.Scale, Time.FixedStep));
    }

    [Fact]
    public void Smoothing_is_a_rate_but_a_pause_stops_time_at_once()
    {
        Step();
        _arbiter.AddRequest(0.2f, Priority.Default, smoothing: 0.05f);
        _arbiter.Update();
        _arbiter.Update();
        Assert.Equal(0.9f, Time.Scale, tolerance: 1e-5f);

        _arbiter.AddRequest(0, Priority.GamePause);
        _arbiter.Update();
        Assert.Equal(0, Time.Scale);
    }
}
