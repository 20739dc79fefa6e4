namespace Vantors.Engine.Animation;

/// <summary>A named state of a layer. Without a motion it holds the pose that it finds, or on an upper layer adds nothing.</summary>
public sealed class AnimatorState
{
    private readonly AnimatorController _controller;
    private float _speed = 1;
    private int? _speedParameter;

    internal AnimatorState(AnimatorController controller, string name, Motion? motion) =>
        (_controller, Name, Motion) = (controller, name, motion);

    public string Name { get; }

    /// <summary>Dropped once it is baked: its poses take three times the room of the sampler.</summary>
    internal Motion? Motion { get; private set; }

    internal ISampler? Sampler { get; private set; }

    internal bool IsStaggered { get; private set; }

    internal List<Transition> Transitions { get; } = [];

    internal List<(float Time, string Name, float Argument)> Events { get; } = [];

    internal List<Func<AnimatorStateBehaviour>> Behaviours { get; } = [];

    /// <summary>Adds a way to another state, whose pose fades in over the given seconds.</summary>
    public Transition To(string state, float fade = 0, Ease ease = Ease.InOutSine)
    {
        Transitions.Add(new Transition(_controller, state, fade, ease));
        return Transitions[^1];
    }

    /// <summary>Goes on to another state when this one has played.</summary>
    public AnimatorState Then(string state, float fade = 0, Ease ease = Ease.InOutSine)
    {
        To(state, fade, ease).AtEnd();
        return this;
    }

    /// <summary>Multiplies the motion's speed by a factor, and by a parameter that starts at 1.</summary>
    public AnimatorState Speed(float factor, string? parameter = null)
    {
        _speed = factor;
        _speedParameter = parameter is null ? null : _controller.Declare(parameter, 1);
        return this;
    }

    /// <summary>Lets each animator start a loop at another point, so that a crowd does not move as one.</summary>
    public AnimatorState Staggered()
    {
        IsStaggered = true;
        return this;
    }

    /// <summary>Calls those who <see cref="Animator.Listen"/> for a name whenever the motion passes a time.</summary>
    public AnimatorState Event(float time, string name, float argument = 0)
    {
        Events.Add((time, name, argument));
        return this;
    }

    public AnimatorState With<T>() where T : AnimatorStateBehaviour, new()
    {
        Behaviours.Add(static () => new T());
        return this;
    }

    internal void Bake(Pose? rest)
    {
        Sampler = Motion?.Bake(_controller, rest);
        Motion = null;
    }

    internal float SpeedAt(float[] parameters) => _speedParameter is { } index ? _speed * parameters[index] : _speed;
}
