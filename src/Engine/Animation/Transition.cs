namespace Vantors.Engine.Animation;

/// <summary>A way into a state, taken as soon as all its conditions hold. Of several open ways the first declared wins.</summary>
public sealed class Transition
{
    private readonly AnimatorController _controller;
    private readonly List<(int Parameter, float Value)> _conditions = [];
    private bool _waitsForEnd;

    internal Transition(AnimatorController controller, string target, float fade, Ease ease) =>
        (_controller, Target, Fade, Ease) = (controller, target, fade, ease);

    internal string Target { get; }

    internal float Fade { get; }

    internal Ease Ease { get; }

    /// <summary>One bit for each trigger that taking this way uses up.</summary>
    internal ulong Triggers { get; private set; }

    public Transition On(string trigger)
    {
        Triggers |= 1ul << _controller.Declare(trigger);
        return this;
    }

    public Transition If(string parameter, bool value = true) => If(parameter, value ? 1 : 0);

    public Transition If(string parameter, int value)
    {
        _conditions.Add((_controller.Declare(parameter), value));
        return this;
    }

    /// <summary>Waits until the present state has faded in and played its motion once.</summary>
    public Transition AtEnd()
    {
        _waitsForEnd = true;
        return this;
    }

    internal bool IsOpen(float[] parameters, ulong triggers, bool hasEnded)
    {
        if ((triggers & Triggers) != Triggers || (_waitsForEnd && !hasEnded))
            return false;

        foreach (var (parameter, value) in _conditions)
        {
            if (parameters[parameter] != value)
                return false;
        }

        return true;
    }
}
