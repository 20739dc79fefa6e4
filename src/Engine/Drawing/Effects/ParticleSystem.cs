using System.Runtime.InteropServices;

namespace Vantors.Engine.Drawing.Effects;

/// <summary>
/// Plays the layers of an effect at its object. It only notes when particles were born, so a game without a picture pays next to
/// nothing, and its chance is its own, so effects never change how the game goes.
/// </summary>
public sealed class ParticleSystem(params Emitter[] emitters) : Behaviour, IDrawable
{
    private readonly List<Emission> _emissions = [];
    private readonly float _emittingTime = emitters.Max(emitter => emitter.Rate > 0 ? emitter.Delay + emitter.Duration : 0);
    private float _elapsed;
    private uint _born;
    private Vector3? _lastPosition;

    /// <summary>Raised when the effect has ended by itself or after <see cref="Stop"/>: nothing more is born and nothing is left.</summary>
    public event Action? Stopped;

    /// <summary>Whether it plays by itself whenever its object is activated.</summary>
    public bool PlayOnEnable { get; init; } = true;

    public IReadOnlyList<Emitter> Emitters => emitters;

    public Clock Clock { get; init; }

    /// <summary>Takes the place of the colours of every layer but for fire and meshes.</summary>
    public Color? StartColor { get; set; }

    /// <summary>How fast the layers that go on emit, as a share of their rates. Their durations stretch accordingly.</summary>
    public float RateScale { get; set; } = 1;

    public bool IsEmitting { get; private set; }

    public bool IsPlaying => IsEmitting || _emissions.Count > 0;

    /// <summary>Seconds from the start until the last particle is gone; infinite for an effect that goes on.</summary>
    public float Duration => emitters.Max(emitter => emitter.Delay + (emitter.Rate > 0 ? emitter.Duration : 0) + emitter.Life.Max);

    /// <summary>After everything that may move its object.</summary>
    protected internal override int Order => int.MaxValue;

    /// <summary>Starts the layers, unless they are still emitting. Particles of an earlier start live on.</summary>
    public void Play()
    {
        if (IsEmitting)
            return;

        IsEmitting = true;
        _elapsed = 0;
        _lastPosition = null;
        foreach (var emitter in emitters)
            Add(emitter, emitter.Burst, age: -emitter.Delay);
    }

    /// <summary>Ends the emitting, and lets the particles live out their time.</summary>
    public void Stop() => IsEmitting = false;

    /// <summary>Adds this many particles of every layer.</summary>
    public void Emit(int count)
    {
        foreach (var emitter in emitters)
            Add(emitter, count, age: 0);
    }

    /// <summary>Ends the emitting and removes every particle.</summary>
    public void Clear()
    {
        IsEmitting = false;
        _emissions.Clear();
    }

    public void Draw(DrawList list)
    {
        var here = Placement.Of(Object);
        foreach (ref readonly var emission in CollectionsMarshal.AsSpan(_emissions))
        {
            var isAttached = emission.Emitter.Space == ParticleSpace.Attached;
            var origin = isAttached ? here : emission.Origin ?? here;
            var stride = isAttached ? Vector3.Zero : emission.Way / emission.Count;
            for (var i = 0; i < emission.Count && emission.Age >= 0; i++)
            {
                var birthplace = origin with { Position = origin.Position - stride * i };
                new Particle(emission.Emitter, emission.Seed + (uint)i, emission.Age, birthplace).Draw(list, StartColor);
            }
        }
    }

    protected override void OnEnable()
    {
        if (PlayOnEnable)
            Play();
    }

    protected override void OnLateUpdate()
    {
        if (!IsPlaying)
            return;

        var seconds = Time.DeltaOf(Clock);
        Age(seconds);
        if (IsEmitting)
            EmitSteadily(seconds * RateScale);
        if (!IsPlaying)
            Stopped?.Invoke();
    }

    protected override void OnDisable() => Clear();

    private void Age(float seconds)
    {
        foreach (ref var emission in CollectionsMarshal.AsSpan(_emissions))
        {
            emission.Age += seconds;
            if (emission.Age >= 0)
                emission.Origin ??= Placement.Of(Object);
        }

        _emissions.RemoveAll(static emission => emission.Age >= emission.Emitter.Life.Max);
    }

    private void EmitSteadily(float seconds)
    {
        var here = Placement.Of(Object);
        var way = here.Position - (_lastPosition ?? here.Position);
        foreach (var emitter in emitters)
            Add(emitter, BornUntil(emitter, _elapsed + seconds) - BornUntil(emitter, _elapsed), age: 0, here, way);

        _elapsed += seconds;
        _lastPosition = here.Position;
        IsEmitting = _elapsed < _emittingTime;
    }

    private static int BornUntil(Emitter emitter, float time) =>
        (int)MathF.Ceiling(emitter.Rate * Math.Clamp(time - emitter.Delay, 0, emitter.Duration));

    private void Add(Emitter emitter, int count, float age, Placement? origin = null, Vector3 way = default)
    {
        if (count <= 0)
            return;

        _emissions.Add(new Emission(emitter, count, Seed: ((uint)Object.Id << 16) + _born, age) { Origin = origin, Way = way });
        _born += (uint)count;
    }
}
