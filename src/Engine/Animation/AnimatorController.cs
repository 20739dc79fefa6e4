namespace Vantors.Engine.Animation;

/// <summary>
/// The states, ways and parameters that any number of <see cref="Animator"/>s play by. A parameter exists once something names it.
/// A controller is complete before its first use and does not change afterwards.
/// </summary>
public sealed class AnimatorController
{
    /// <summary>Triggers are kept as the bits of one number.</summary>
    private const int MostParameters = 64;

    private readonly OrderedDictionary<string, float> _parameters = [];
    private bool _isBaked;

    public AnimatorController(string name)
    {
        Name = name;
        Layers.Add(new AnimatorLayer(this, weight: 1));
    }

    public string Name { get; }

    /// <summary>Fills in what the poses of the base layer leave out. Beyond that, positions are zero, and scale and alpha one.</summary>
    public Pose? Rest { get; init; }

    public AnimatorLayer Base => Layers[0];

    internal List<AnimatorLayer> Layers { get; } = [];

    internal Channel[] Channels { get; private set; } = [];

    /// <summary>Adds a layer whose poses are added on top of those below it.</summary>
    public AnimatorLayer AddLayer(float weight = 1)
    {
        Layers.Add(new AnimatorLayer(this, weight));
        return Layers[^1];
    }

    /// <summary>Declares a parameter that has a starting value, or that may be set although nothing here depends on it.</summary>
    public AnimatorController Parameter(string name, float value = 0)
    {
        _parameters.SetAt(Declare(name), value);
        return this;
    }

    internal int IndexOf(string parameter) => _parameters.IndexOf(parameter);

    internal int Declare(string parameter, float value = 0)
    {
        _parameters.TryAdd(parameter, value);
        return _parameters.Count <= MostParameters
            ? IndexOf(parameter)
            : throw new InvalidOperationException($"The controller \"{Name}\" has more than {MostParameters} parameters.");
    }

    internal float[] NewParameters() => [.. _parameters.Values];

    internal void Bake()
    {
        if (_isBaked)
            return;

        var poses = Layers.SelectMany(layer => layer.States.Values).SelectMany(state => state.Motion?.Poses ?? []).Append(Rest);
        Channels = [.. poses.OfType<Pose>().SelectMany(pose => pose.Values.Keys).Distinct()];
        foreach (var layer in Layers)
            layer.Bake(layer == Base ? Rest : null);
        _isBaked = true;
    }
}
