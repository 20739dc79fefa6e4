namespace Vantors.Engine.Animation;

/// <summary>
/// Plays an <see cref="AnimatorController"/> on its object and those below. Switched off, it freezes the pose and still takes
/// parameters. When its object is deactivated, it drops its triggers and goes back to its first states, unless it <see cref="KeepsState"/>.
/// </summary>
public sealed class Animator : Behaviour
{
    private Dictionary<string, Action<float>>? _listeners;
    private LayerPlayer[] _layers = [];
    private Binding?[] _bindings = [];
    private ulong _triggers;
    private float? _headStart;

    /// <summary>Setting it starts afresh, as <see cref="Rebind"/> does.</summary>
    public AnimatorController? Controller
    {
        get;
        set
        {
            value?.Bake();
            field = value;
            Rebind();
        }
    }

    public float Speed { get; set; } = 1;

    public Clock Clock { get; set; }

    /// <summary>Goes on from where it was once its object is active again.</summary>
    public bool KeepsState { get; set; }

    internal float[] Parameters { get; private set; } = [];

    /// <summary>The share of a staggered loop by which this animator is ahead.</summary>
    internal float HeadStart => _headStart ??= Run.State<HeadStarts>().Next();

    /// <summary>Sets a trigger, which stays set until a transition uses it or it is reset.</summary>
    public void SetTrigger(string name) => _triggers |= BitOf(name);

    public void ResetTrigger(string name) => _triggers &= ~BitOf(name);

    public void SetBool(string name, bool value) => SetFloat(name, value ? 1 : 0);

    public void SetInteger(string name, int value) => SetFloat(name, value);

    public void SetFloat(string name, float value)
    {
        if (IndexOf(name) is >= 0 and var index)
            Parameters[index] = value;
    }

    public bool GetBool(string name) => GetFloat(name) != 0;

    public float GetFloat(string name) => IndexOf(name) is >= 0 and var index ? Parameters[index] : 0;

    public void SetLayerWeight(int layer, float weight)
    {
        if (layer < _layers.Length)
            _layers[layer].Weight = Mathx.Clamp01(weight);
        else
            ReportMissing($"layer {layer}");
    }

    /// <summary>True from the frame in which the state begins to fade in.</summary>
    public bool IsInState(string name, int layer = 0) => layer < _layers.Length && _layers[layer].State.Name == name;

    /// <summary>Jumps to the beginning of a state, or to a later moment of its motion. The events up to there are not heard.</summary>
    public void Play(string state, int layer = 0, float fromSecond = 0)
    {
        if (layer >= _layers.Length || !_layers[layer].TryPlay(state, fromSecond))
            ReportMissing($"state \"{state}\"");
    }

    /// <summary>Calls a handler with the argument of every event of this name.</summary>
    public void Listen(string eventName, Action<float> handler) =>
        (_listeners ??= [])[eventName] = _listeners.GetValueOrDefault(eventName) + handler;

    /// <summary>Goes back to the starting values and first states, and looks for the animated objects again.</summary>
    public void Rebind()
    {
        _triggers = 0;
        Parameters = Controller?.NewParameters() ?? [];
        _layers = Controller is null ? [] : [.. Controller.Layers.Select(layer => new LayerPlayer(this, Controller, layer))];
        if (IsRunning)
            BindAndWrite();
    }

    /// <summary>Plays on by some seconds and writes the pose, as happens by itself once a frame.</summary>
    public void Advance(float seconds)
    {
        // Layers that wait for the same trigger all get it.
        var used = 0ul;
        foreach (var layer in _layers)
            used |= layer.Decide(_triggers);
        _triggers &= ~used;

        foreach (var layer in _layers)
            layer.Advance(seconds);
        if (IsRunning)
            WritePose();
    }

    internal void Raise(string name, float argument) => _listeners?.GetValueOrDefault(name)?.Invoke(argument);

    // The pose is written at once, so that nothing is drawn unposed for a frame.
    protected override void OnEnable() => BindAndWrite();

    protected override void OnStart()
    {
        BindAndWrite();
        if (Array.IndexOf(_bindings, null) is >= 0 and var unbound)
            ReportMissing($"object \"{Controller!.Channels[unbound].Path}\"");
    }

    protected override void OnAnimate() => Advance(Time.DeltaOf(Clock) * Speed);

    protected override void OnDisable()
    {
        if (Object.ActiveInScene || KeepsState)
            return;

        _triggers = 0;
        foreach (var layer in _layers)
            layer.Restart();
    }

    private void BindAndWrite()
    {
        foreach (var binding in _bindings)
            binding?.Release();

        var channels = Controller?.Channels ?? [];
        Array.Resize(ref _bindings, channels.Length);
        for (var i = 0; i < channels.Length; i++)
            _bindings[i] = Bind(channels[i], _bindings[i]);
        WritePose();
    }

    private Binding? Bind(Channel channel, Binding? former)
    {
        if ((channel.Path == "" ? Object : Object.Find(channel.Path)) is not { } target)
            return null;

        return former?.StillServes(channel.Property, target) == true ? former : new Binding(channel.Property, target);
    }

    private void WritePose()
    {
        if (Controller is not { Channels: var channels })
            return;

        Span<Vector4> pose = stackalloc Vector4[channels.Length];
        _layers[0].Sample();
        _layers[0].Pose.CopyTo(pose);
        foreach (var layer in _layers.AsSpan(1))
        {
            layer.Sample();
            if (!layer.IsIdle)
                channels.Add(pose, layer.Pose, layer.Weight);
        }

        for (var i = 0; i < _bindings.Length; i++)
            _bindings[i]?.Write(pose[i]);
    }

    private ulong BitOf(string trigger) => IndexOf(trigger) is >= 0 and var index ? 1ul << index : 0;

    private int IndexOf(string parameter)
    {
        var index = Controller?.IndexOf(parameter) ?? -1;
        if (index < 0)
            ReportMissing($"parameter \"{parameter}\"");
        return index;
    }

    private void ReportMissing(string what) => Log.Once(LogLevel.Error, $"The animator of \"{Controller?.Name}\" has no {what}.");

    private sealed class HeadStarts
    {
        /// <summary>Multiples of this number spread evenly over 0..1, each far from the one before.</summary>
        private const float GoldenRatio = 0.618034f;

        private float _last;

        public float Next() => _last = (_last + GoldenRatio) % 1;
    }
}
