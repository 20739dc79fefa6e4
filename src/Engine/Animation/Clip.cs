namespace Vantors.Engine.Animation;

/// <summary>A row of poses with the time and easing of the way to each. It holds its last pose unless it loops.</summary>
public sealed class Clip(Pose first) : Motion
{
    private readonly List<(float Time, Pose Pose, Ease Ease)> _keys = [(0, first, Ease.Linear)];
    private bool _loops;

    public float Length => _keys[^1].Time;

    internal override IEnumerable<Pose> Poses => _keys.Select(key => key.Pose);

    /// <summary>Records a movement that is given as a function of its progress 0..1.</summary>
    public static Clip Sampled(float seconds, Func<float, Pose> poseAt, float posesPerSecond = 20)
    {
        var steps = Math.Max(1, (int)MathF.Ceiling(seconds * posesPerSecond));
        var clip = new Clip(poseAt(0));
        for (var step = 1; step <= steps; step++)
            clip.To(poseAt((float)step / steps), seconds / steps, Ease.Linear);
        return clip;
    }

    public Clip To(Pose pose, float seconds, Ease ease = Ease.InOutSine)
    {
        _keys.Add((Length + seconds, pose, ease));
        return this;
    }

    public Clip Hold(float seconds) => To(_keys[^1].Pose, seconds);

    /// <summary>Starts again after the last pose, which should equal the first.</summary>
    public Clip Loop()
    {
        _loops = true;
        return this;
    }

    internal override ISampler Bake(AnimatorController controller, Pose? rest) => new Sampler(
        controller.Channels,
        [.. _keys.Select(key => key.Time)],
        [.. _keys.Select(key => new Key(Array.ConvertAll(controller.Channels, channel => key.Pose.ValueOf(channel, rest)), key.Ease))],
        _loops && Length > 0);

    private readonly record struct Key(Vector4[] Values, Ease Ease);

    private sealed class Sampler(Channel[] channels, float[] times, Key[] keys, bool loops) : ISampler
    {
        public (float Length, bool Loops) Timing(float[] parameters) => (times[^1], loops);

        public void Sample(float time, float[] parameters, Span<Vector4> pose)
        {
            time = loops ? Mathx.Repeat(time, times[^1]) : MathF.Max(0, time);
            var next = 1;
            while (next < times.Length && times[next] <= time)
                next++;

            keys[next - 1].Values.CopyTo(pose);
            if (next < times.Length)
                channels.Mix(pose, keys[next].Values, keys[next].Ease.At(Mathx.InverseLerp(times[next - 1], times[next], time)));
        }
    }
}
