/*
 * Plays one layer's state machine for one animator and writes the result into a pose buffer that
 * is reused. Decide picks a transition, Advance moves the clocks, runs behaviours and raises
 * events, and Sample turns the clocks into values. Each state change ends in Begin, which resets
 * the clocks. OnEnter is held back until the next Decide or Advance, so a state replaced before
 * then gets neither OnEnter nor OnExit.
 */
using System.Runtime.InteropServices;

namespace Vantors.Engine.Animation;

/// <summary>Where one animator stands in one layer. A change of state fades from the pose that was shown last, so it never jumps.</summary>
internal sealed class LayerPlayer
{
    private readonly Animator _animator;
    private readonly AnimatorController _controller;
    private readonly AnimatorLayer _layer;
    private Vector4[]? _leftPose;
    private Dictionary<AnimatorState, AnimatorStateBehaviour[]>? _behaviours;
    private Transition? _arrival;
    /// <summary>
    /// Counts plain seconds and drives the fade, while the motion time below is scaled by the
    /// state's speed and drives sampling, end and events.
    /// </summary>
    private float _timeInState;
    private float _motionTime;
    private float _eventsHeardUntil;
    private bool _isAnnounced;

    public LayerPlayer(Animator animator, AnimatorController controller, AnimatorLayer layer)
    {
        _animator = animator;
        _controller = controller;
        _layer = layer;
        Weight = layer.Weight;
        // Needs the controller and layer fields set first, because IsBase compares them. A base
        // state without a motion keeps showing these values.
        Pose = Array.ConvertAll(controller.Channels, channel => (IsBase ? controller.Rest?.ValueOf(channel) : null) ?? channel.Neutral);
        State = layer.States.GetAt(0).Value;
        Restart();
    }

    public AnimatorState State { get; private set; }

    public Vector4[] Pose { get; }

    public float Weight { get; set; }

    /// <summary>True when the layer adds nothing to those below.</summary>
    public bool IsIdle => Weight == 0 || (State.Sampler is null && !IsFading);

    private bool IsBase => _layer == _controller.Base;

    /// <summary>
    /// Without an arrival the comparison is with null and so false.
    /// </summary>
    private bool IsFading => _timeInState < _arrival?.Fade;

    private (float Length, bool Loops) Timing => State.Sampler?.Timing(_animator.Parameters) ?? default;

    /// <summary>Those of a state are made when it is first entered.</summary>
    private AnimatorStateBehaviour[] Behaviours => State.Behaviours.Count == 0
        ? []
        : CollectionsMarshal.GetValueRefOrAddDefault(_behaviours ??= [], State, out _) ??= [.. State.Behaviours.Select(create => create())];

    /// <summary>Goes back to the first state without telling anybody.</summary>
    public void Restart() => Begin(_layer.States.GetAt(0).Value, arrival: null);

    public bool TryPlay(string name, float fromSecond)
    {
        if (!_layer.States.TryGetValue(name, out var state))
            return false;

        // A null arrival means a cut without a fade. Events up to and including fromSecond then
        // count as heard.
        Change(state, arrival: null);
        if (fromSecond > 0)
        {
            _motionTime = fromSecond;
            _eventsHeardUntil = fromSecond;
        }

        return true;
    }

    /// <summary>Takes the first open way, if there is one, and returns the triggers that it used.</summary>
    public ulong Decide(ulong triggers)
    {
        Announce();
        if ((FirstOpen(_layer.FromAnyState, triggers) ?? FirstOpen(State.Transitions, triggers)) is not { } way)
            return 0;

        Change(_layer.States[way.Target], way);
        return way.Triggers;
    }

    public void Advance(float seconds)
    {
        Announce();
        _timeInState += seconds;
        _motionTime += seconds * State.SpeedAt(_animator.Parameters);
        foreach (var behaviour in Behaviours)
            behaviour.OnUpdate(_animator);
        RaiseEvents();
    }

    public void Sample()
    {
        if (State.Sampler is { } sampler)
            sampler.Sample(_motionTime + Stagger(), _animator.Parameters, Pose);
        else if (!IsBase)
            _controller.Channels.Clear(Pose);

        // The left pose's share falls from 1 to 0: with a linear ease and a fade of 0.4 s, it is
        // 0.75 after 0.1 s.
        if (IsFading)
            _controller.Channels.Mix(Pose, _leftPose, 1 - _arrival!.Ease.At(_timeInState / _arrival.Fade));
    }

    /// <summary>
    /// Shifts only the sampled time, so events and the end of the motion ignore it.
    /// </summary>
    private float Stagger() => State.IsStaggered && Timing is (var length, true) ? _animator.HeadStart * length : 0;

    private Transition? FirstOpen(List<Transition> ways, ulong triggers)
    {
        // A state without a motion has length 0 and so ends once its fade is over.
        var hasEnded = !IsFading && _motionTime >= Timing.Length;
        foreach (var way in ways)
        {
            // Without this, a way from any state that needs no trigger would restart its own
            // target for as long as its conditions held.
            var leadsNowhere = ways == _layer.FromAnyState && way.Triggers == 0 && way.Target == State.Name;
            if (!leadsNowhere && way.IsOpen(_animator.Parameters, triggers, hasEnded))
                return way;
        }

        return null;
    }

    /// <summary>
    /// OnExit must come before Begin, since Behaviours follows State. The pose is copied because
    /// Sample overwrites it in place; during a fade the copy is the mix shown so far.
    /// </summary>
    private void Change(AnimatorState state, Transition? arrival)
    {
        foreach (var behaviour in _isAnnounced ? Behaviours : [])
            behaviour.OnExit(_animator);
        if (arrival?.Fade > 0)
            Pose.CopyTo(_leftPose ??= new Vector4[Pose.Length], 0);
        Begin(state, arrival);
    }

    private void Begin(AnimatorState state, Transition? arrival)
    {
        State = state;
        _arrival = arrival;
        _timeInState = 0;
        _motionTime = 0;
        // Just below zero, so that an event at second 0 still lies after it.
        _eventsHeardUntil = -1e-6f;
        _isAnnounced = false;
    }

    private void Announce()
    {
        if (_isAnnounced)
            return;

        _isAnnounced = true;
        foreach (var behaviour in Behaviours)
            behaviour.OnEnter(_animator);
    }

    private void RaiseEvents()
    {
        var (from, to, (length, loops)) = (_eventsHeardUntil, _motionTime, Timing);
        // Stored before raising, so that a state change during Raise keeps the value that Begin
        // sets.
        _eventsHeardUntil = to;
        foreach (var (time, name, argument) in State.Events)
        {
            // The first repeat after from: with length 2, time 0.5 and from 2.4 it is 2.5. An
            // event is raised at most once per call, however many loops have passed.
            var next = loops ? time + length * (MathF.Floor((from - time) / length) + 1) : time;
            if (next > from && next <= to)
                _animator.Raise(name, argument);
        }
    }
}
