namespace Vantors.Engine.Animation;

/// <summary>A set of states of which one plays at a time. It starts in the state that was declared first.</summary>
public sealed class AnimatorLayer
{
    private readonly AnimatorController _controller;

    internal AnimatorLayer(AnimatorController controller, float weight) => (_controller, Weight) = (controller, weight);

    internal float Weight { get; }

    internal OrderedDictionary<string, AnimatorState> States { get; } = [];

    internal List<Transition> FromAnyState { get; } = [];

    public AnimatorState State(string name, Motion? motion = null)
    {
        States.Add(name, new AnimatorState(_controller, name, motion));
        return States[name];
    }

    /// <summary>Adds a way from every state, tried before their own. Only with a trigger does it restart its own target.</summary>
    public Transition AnyTo(string state, float fade = 0, Ease ease = Ease.InOutSine)
    {
        FromAnyState.Add(new Transition(_controller, state, fade, ease));
        return FromAnyState[^1];
    }

    /// <summary>
    /// Adds a state that the trigger of the same name leads to from anywhere. With a still pose, that is a move from wherever
    /// things stand to the pose in the given time.
    /// </summary>
    public AnimatorState Triggered(string name, Motion? motion, float fade = 0, Ease ease = Ease.InOutSine)
    {
        AnyTo(name, fade, ease).On(name);
        return State(name, motion);
    }

    internal void Bake(Pose? rest)
    {
        foreach (var transition in States.Values.SelectMany(state => state.Transitions).Concat(FromAnyState))
        {
            if (!States.ContainsKey(transition.Target))
                throw new InvalidOperationException($"The controller \"{_controller.Name}\" has no state \"{transition.Target}\".");
        }

        foreach (var state in States.Values)
            state.Bake(rest);
    }
}
