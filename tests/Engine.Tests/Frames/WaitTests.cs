namespace Vantors.Engine.Tests.Frames;

public sealed class WaitTests : RunTest
{
    [Fact]
    public void A_pause_holds_scaled_waits_and_not_unscaled_ones()
    {
        Time.Scale = 0;
        var scaled = Await(Wait.Seconds(0.5f, Run.Alive));
        var unscaled = Await(Wait.Seconds(0.5f, Run.Alive, Clock.Unscaled));
        StepFor(0.6f);

        Assert.False(scaled.IsCompleted);
        Assert.True(unscaled.IsCompletedSuccessfully);
        Assert.True(Await(Wait.Until(() => true, Run.Alive)).IsCompletedSuccessfully);
    }

    [Fact]
    public void A_wait_ends_with_its_owner()
    {
        Catalog.AddTemplate("Next", _ => { });
        var owner = new SceneObject("owner").Add<Idle>();
        CancellationToken[] owners = [owner.WhileActive, owner.Alive, Scene.Alive, Run.Alive];
        var waits = Array.ConvertAll(owners, token => Await(Wait.Seconds(99, token)));
        Action[] endings = [() => owner.Object.SetActive(false), owner.Object.Destroy, () => Scene.LoadAsync("Next").Forget()];

        for (var i = 0; i < endings.Length; i++)
        {
            endings[i]();
            Step();
            Assert.Equal(waits.Take(i + 1), waits.Where(wait => wait.IsCanceled));
        }
    }

    [Fact]
    public void Everyone_who_awaits_a_task_goes_on_in_the_same_frame_on_the_same_thread()
    {
        var shared = Await(Wait.NextFrame(Run.Alive));
        var threads = new List<int>();

        async Task Follow()
        {
            await shared;
            threads.Add(Environment.CurrentManagedThreadId);
        }

        Follow().Forget();
        Follow().Forget();
        Step();

        Assert.Equal([Environment.CurrentManagedThreadId, Environment.CurrentManagedThreadId], threads);
    }

    [Fact]
    public void A_failing_condition_reaches_the_log_through_the_task_that_nobody_awaits()
    {
        Await(Wait.Until(() => Time.FrameCount > 1 ? throw new InvalidOperationException("broken rotor") : false, Run.Alive)).Forget();
        Step(5);

        Assert.Contains("broken rotor", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void Frames_with_updates_and_a_waiting_loop_allocate_nothing()
    {
        var owner = new SceneObject("owner").Add<Idle>();

        async Task Loop()
        {
            while (true)
            {
                await Wait.NextFrame(owner.Alive);
                owner.Object.SetActive(!owner.Object.ActiveSelf);
            }
        }

        Loop().Forget();
        Assert.Equal(0, SteadyAllocation(() => Step(20)));
    }

    [Fact]
    public void A_new_run_starts_with_fresh_clocks_and_the_same_random_numbers()
    {
        var first = Rand.Value;
        Time.Scale = 0.2f;
        Step();
        Restart();

        Assert.Equal((first, 1f, 0), (Rand.Value, Time.Scale, Time.FrameCount));
    }

    [Fact]
    public void A_time_scale_or_step_that_is_no_number_neither_hangs_nor_spoils_the_clocks()
    {
        Time.Scale = float.NaN;
        Time.FixedStep = float.NaN;
        Step();
        Time.Scale = 1;
        Step();

        Assert.Equal(FrameLength, Time.Now);
    }

    [Fact]
    public void What_a_task_makes_while_its_scene_ends_does_not_reach_the_next_scene()
    {
        Catalog.AddTemplate("Next", _ => { });
        Finally(Await(Wait.Seconds(99, Scene.Alive)), () => _ = new SceneObject("leftover")).Forget();

        Finish(Scene.LoadAsync("Next"));

        Assert.Equal("Next", Assert.Single(Scene.Roots).Name);
    }

    [Fact]
    public void A_task_that_ends_with_its_owner_finds_the_whole_branch_dead_and_may_remove_it()
    {
        var squad = new SceneObject("squad");
        var guards = Enumerable.Range(0, 3).Select(_ => squad.AddChild("guard").Add<Idle>()).ToList();
        var living = new List<int>();
        foreach (var guard in guards)
        {
            Finally(new TaskCompletionSource().Task.WaitAsync(guard.Alive), () =>
            {
                living.Add(guards.Count(other => other.Exists));
                guards.ForEach(other => other.Object.DestroyNow());
            }).Forget();
        }

        squad.Destroy();
        Step();

        Assert.Equal([0, 0, 0], living);
    }

    private static async Task Finally(Task task, Action cleanUp)
    {
        try
        {
            await task;
        }
        finally
        {
            cleanUp();
        }
    }

    private static async Task Await(FrameWait wait) => await wait;

    private sealed class Idle : Behaviour
    {
        protected override void OnUpdate() => Object.Rotate(Vector3.Up);
    }
}
