namespace Vantors.Engine.Tweens;

// The ways to start a tween, and what concerns all tweens of the run. A tween that moves an object is bound to it.
public abstract partial class Tween
{
    /// <summary>How many tweens and sequences are under way or paused.</summary>
    public static int ActiveCount => Schedule.ActiveCount;

    public static Tween Value(float from, float to, float seconds, Action<float> apply) => new RampTween(from, to, apply, seconds);

    /// <summary>Takes a value from whatever it is when the tween starts.</summary>
    public static Tween Value(Func<float> from, float to, float seconds, Action<float> apply) =>
        new ValueTween<float>(from, (start, progress) => apply(float.Lerp(start, to, progress)), seconds);

    public static Tween Value(Func<Vector3> from, Vector3 to, float seconds, Action<Vector3> apply) =>
        new ValueTween<Vector3>(from, (start, progress) => apply(Vector3.Lerp(start, to, progress)), seconds);

    public static Tween Move(SceneObject target, Vector3 to, float seconds) =>
        Value(() => target.Position, to, seconds, position => target.Position = position).BindTo(target);

    public static Tween MoveLocal(SceneObject target, Vector3 to, float seconds) =>
        Value(() => target.LocalPosition, to, seconds, position => target.LocalPosition = position).BindTo(target);

    public static Tween Scale(SceneObject target, Vector3 to, float seconds) =>
        Value(() => target.LocalScale, to, seconds, scale => target.LocalScale = scale).BindTo(target);

    public static Tween Scale(SceneObject target, float to, float seconds) => Scale(target, new Vector3(to), seconds);

    /// <summary>Turns to a world rotation by the shortest way.</summary>
    public static Tween Rotate(SceneObject target, Quaternion to, float seconds) => Turn(
        target, () => target.Rotation, (start, progress) => target.Rotation = Quaternion.Slerp(start, to, progress), seconds);

    /// <summary>Adds a turn about the world's axes, which may exceed 180 degrees.</summary>
    public static Tween RotateBy(SceneObject target, Vector3 degrees, float seconds) => Turn(
        target, () => target.Rotation, (start, progress) => target.Rotation = Quaternion.Euler(degrees * progress) * start, seconds);

    /// <summary>Adds a turn about the parent's axes, which may exceed 180 degrees.</summary>
    public static Tween RotateLocalBy(SceneObject target, Vector3 degrees, float seconds) => Turn(
        target,
        () => target.LocalRotation,
        (start, progress) => target.LocalRotation = Quaternion.Euler(degrees * progress) * start,
        seconds);

    /// <summary>Rattles the local position, on top of whatever else moves it, and leaves no trace.</summary>
    /// <param name="vibrato">Swings a second.</param>
    /// <param name="randomness">By how many degrees a swing may miss the opposite of the one before.</param>
    public static Tween Shake(
        SceneObject target, float seconds, float strength, int vibrato = 10, float randomness = 90, bool fadeOut = true)
    {
        var direction = Rand.OnUnitSphere;
        return Wobble(target, seconds, vibrato, (_, remaining) =>
        {
            direction = Quaternion.AngleAxis(Rand.Range(0, randomness), Rand.OnUnitSphere) * -direction;
            return direction * strength * (fadeOut ? remaining : 1);
        });
    }

    /// <summary>Knocks the local position aside and lets it spring back, on top of whatever else moves it.</summary>
    /// <param name="vibrato">Swings a second.</param>
    /// <param name="elasticity">How far it swings past its place: 0 not at all, 1 as far as it was knocked.</param>
    public static Tween Punch(SceneObject target, Vector3 punch, float seconds, int vibrato = 10, float elasticity = 1) =>
        Wobble(target, seconds, vibrato, (swing, remaining) => punch * remaining * (swing % 2 == 0 ? 1 : -elasticity));

    public static Tween DelayedCall(float seconds, Action action, Clock clock = Clock.Scaled) =>
        new Interval(seconds).SetClock(clock).OnComplete(action);

    public static Sequence Sequence() => new();

    /// <summary>Kills the tweens that are bound to an object, also inside sequences.</summary>
    public static void KillAll(SceneObject owner) => Schedule.KillBoundTo(owner);

    public static void KillAll() => Schedule.KillAll();

    /// <summary>Takes this frame's step now. In a frame in which nobody calls this, the engine does after the updates.</summary>
    public static void Step() => Schedule.StepOnce();

    private static Tween Turn(SceneObject target, Func<Quaternion> from, Action<Quaternion, float> apply, float seconds) =>
        new ValueTween<Quaternion>(from, apply, seconds).BindTo(target);

    private static Tween Wobble(SceneObject target, float seconds, int vibrato, Func<int, float, Vector3> swingTo)
    {
        var swings = Math.Max(2, (int)(vibrato * seconds));
        var offsets = new Vector3[swings + 1];
        for (var i = 1; i < swings; i++)
            offsets[i] = swingTo(i - 1, 1 - (i - 1f) / (swings - 1));
        return new WobbleTween(target, offsets, seconds).BindTo(target);
    }
}
