/*
 * Steps tweens frame by frame, 60 frames to a second, and compares positions, turns and the words
 * that Say adds to a shared list when a callback runs. The list shows both the order of callbacks
 * and those that must stay silent. Tweens advance with the run's Step, so building or chaining
 * them has no audible effect until a frame passes.
 */
using Vantors.Engine.Tweens;

namespace Vantors.Engine.Tests.Tweens;

public sealed class TweenTests : RunTest
{
    private readonly SceneObject _thing;
    private readonly List<string> _heard = [];

    /// <summary>
    /// Field initialisers run before the base constructor, so the object is created here, after
    /// RunTest's own constructor.
    /// </summary>
    public TweenTests() => _thing = new SceneObject("thing");

    [Fact]
    public void Eases_out_from_where_the_object_stands_after_the_delay()
    {
        var tween = Tween.MoveLocal(_thing, new Vector3(6, 0, 0), 1).SetDelay(0.5f).OnComplete(Say("end"));
        Step(20);
        // Frame 20 lies within the 30 frames of delay, so the tween must start from 2. At frame 60
        // it is halfway, where the default ease has covered three quarters: 2 + 4 * 0.75 = 5.
        _thing.LocalPosition = new Vector3(2, 0, 0);

        Step(40);
        Near.Equal(new Vector3(5, 0, 0), _thing.LocalPosition);
        Step(30);
        Assert.Equal(["end"], _heard);
        Assert.False(tween.IsActive);
        Assert.Equal(0, Tween.ActiveCount);
    }

    /// <summary>
    /// After 75 frames the second round is a quarter done: Restart gives 30, Yoyo comes back from
    /// 120 to 90, and Incremental adds 30 to 120.
    /// </summary>
    [Theory]
    [InlineData(LoopKind.Restart, 30)]
    [InlineData(LoopKind.Yoyo, 90)]
    [InlineData(LoopKind.Incremental, 150)]
    public void Each_kind_of_loop_goes_on_in_its_own_way(LoopKind kind, float yaw)
    {
        Tween.RotateBy(_thing, new Vector3(0, 120, 0), 1).SetEase(Ease.Linear).SetLoops(Tween.Endless, kind);

        Step(75);
        Near.Equal(Quaternion.Yaw(yaw), _thing.Rotation);
    }

    /// <summary>
    /// The scale tween loses its object or is killed after one frame, but its second still counts:
    /// "nested" comes at half a second and "last" at frame 60, not earlier.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_sequence_keeps_its_order_and_outlives_a_member(bool isDestroyed)
    {
        var doomed = new SceneObject("doomed");
        Tween.Sequence()
            .AppendCallback(Say("first"))
            .Append(Tween.Scale(doomed, 2, 1).OnComplete(Say("never")))
            .Join(Tween.Sequence().AppendInterval(0.5f).AppendCallback(Say("nested")))
            .AppendCallback(Say("last"))
            .OnComplete(Say("end"));
        Assert.Empty(_heard);

        Step();
        if (isDestroyed)
            doomed.Destroy();
        else
            Tween.KillAll(doomed);
        Step(58);
        Assert.Equal(["first", "nested"], _heard);
        Step();
        Assert.Equal(["first", "nested", "last", "end"], _heard);
    }

    /// <summary>
    /// At 1.25 s Restart is halfway through the first move again, at 0.5, and has called back
    /// twice. Yoyo runs backwards and is halfway between 3 and 1, at 2, without having reached the
    /// callback again.
    /// </summary>
    [Theory]
    [InlineData(LoopKind.Restart, 0.5f, 2)]
    [InlineData(LoopKind.Yoyo, 2, 1)]
    public void A_sequence_loops(LoopKind kind, float x, int callbacks)
    {
        Tween.Sequence()
            .AppendCallback(Say("round"))
            .Append(Tween.MoveLocal(_thing, Vector3.Right, 0.5f).SetEase(Ease.Linear))
            .Append(Tween.MoveLocal(_thing, Vector3.Right * 3, 0.5f).SetEase(Ease.Linear))
            .SetLoops(Tween.Endless, kind);

        Step(75);
        Near.Equal(Vector3.Right * x, _thing.LocalPosition);
        Assert.Equal(callbacks, _heard.Count);
    }

    [Fact]
    public void Completing_runs_only_the_end_action_and_killing_runs_nothing()
    {
        Sequence Make(string name) => Tween.Sequence().Append(Tween.Scale(_thing, 3, 1)).AppendCallback(Say("inner")).OnComplete(Say(name));

        Make("killed").Kill();
        Make("completed").Complete();
        // KillAll runs inside a sequence and must also stop the rest of that sequence and the
        // neighbour due in the same frame.
        Tween.Sequence().AppendCallback(Tween.KillAll).AppendCallback(Say("after the kill"));
        Tween.DelayedCall(0, Say("neighbour"));
        StepFor(2);

        Assert.Equal(["completed"], _heard);
        Near.Equal(new Vector3(3), _thing.LocalScale);
    }

    [Fact]
    public void Follows_its_clock_and_its_pause_and_steps_once_a_frame()
    {
        Time.Scale = 0;
        Tween.DelayedCall(0, Say("scaled"));
        var paused = Tween.DelayedCall(0.1f, Say("unscaled"), Clock.Unscaled).Pause();
        Step(10);
        paused.Play();
        for (var frame = 0; frame < 5; frame++)
        {
            Step();
            // This extra call in the same frame must not count. The 0.1 s last six frames, so
            // after five nothing is heard, and the sixth brings the word.
            Tween.Step();
        }

        Assert.Empty(_heard);
        Step();
        Assert.Equal(["unscaled"], _heard);
    }

    [Fact]
    public void Shakes_ride_on_a_moving_object_and_leave_no_trace()
    {
        Tween.Shake(_thing, 0.9f, 0.1f);
        Step(5);
        var killed = Tween.Punch(_thing, Vector3.Up * 0.1f, 2);
        Step(5);
        _thing.LocalPosition = Vector3.Right;
        Step();
        // Two amplitudes of 0.1 add up to at most 0.2 around the new position; the lower bound
        // proves that the object still shakes.
        Assert.InRange(Vector3.Distance(Vector3.Right, _thing.LocalPosition), 0.001f, 0.2f);

        StepFor(1);
        // The shake has ended after 0.9 s, but the punch is still running, so the kill has to take
        // back its offset exactly.
        killed.Kill();
        Assert.Equal(Vector3.Right, _thing.LocalPosition);
    }

    [Fact]
    public void A_failing_tween_is_logged_and_stops_no_other()
    {
        Tween.Value(0, 1, 1, _ => throw new InvalidOperationException()).BindTo(_thing);
        Tween.Sequence().AppendCallback(() => throw new FormatException()).AppendCallback(Say("went on"));
        Step(3);

        // One error per failing callback over three frames: the value tween does not log again in
        // each frame.
        Assert.Equal(2, TakeErrors().Count);
        Assert.Equal(["went on"], _heard);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        Tween.Sequence().Append(Tween.Scale(_thing, 2, 0.1f)).AppendInterval(0.1f).SetLoops(Tween.Endless, LoopKind.Yoyo);
        Tween.Shake(_thing, 10, 1);

        Assert.Equal(0, SteadyAllocation(() => Step(60)));
    }

    private Action Say(string word) => () => _heard.Add(word);
}
