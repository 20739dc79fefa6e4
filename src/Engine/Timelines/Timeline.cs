namespace Vantors.Engine.Timelines;

/// <summary>The script of a cut-scene: what happens when, in seconds of game time. Each call adds to it and returns it.</summary>
public sealed class Timeline(float length)
{
    public float Length => length;

    /// <summary>In the order of their times, and at equal times in the order in which they were added.</summary>
    internal List<(float Time, Action<TimelinePlayer> Happen)> Moments { get; } = [];

    internal List<(float From, float To, Action<float> Pose, Ease Ease)> Moves { get; } = [];

    internal List<SceneObject> Shown { get; } = [];

    public Timeline At(float time, Action happen) => Add(time, _ => happen());

    /// <summary>Sends a name to those who listen to <see cref="TimelinePlayer.Signalled"/>.</summary>
    public Timeline Signal(float time, string name) => Add(time, player => player.Send(name));

    /// <summary>Poses something by its progress 0..1 in every frame of a stretch. The last call is with 1.</summary>
    public Timeline During(float from, float to, Action<float> pose, Ease ease = Ease.Linear)
    {
        Moves.Add((from, to, pose, ease));
        return this;
    }

    /// <summary>Keeps an object, such as a camera, switched on for a stretch, and no longer than the timeline plays.</summary>
    public Timeline Show(SceneObject shown, float from, float to = float.PositiveInfinity)
    {
        Shown.Add(shown);
        shown.SetActive(from <= 0);
        return At(from, () => shown.SetActive(true)).At(to, () => shown.SetActive(false));
    }

    private Timeline Add(float time, Action<TimelinePlayer> happen)
    {
        Moments.Insert(Moments.FindLastIndex(moment => moment.Time <= time) + 1, (time, happen));
        return this;
    }
}
