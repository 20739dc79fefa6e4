namespace Vantors.Engine.Sound;

/// <summary>A tree of groups whose volumes (in decibels) and pitches (as factors) are exposed as named parameters.</summary>
public sealed class AudioMixer
{
    private readonly Dictionary<string, MixerGroup> _groups = [];
    private readonly Dictionary<string, MixerParameter> _parameters = [];

    /// <summary>Adds a group, and exposes its volume and its pitch under the names given.</summary>
    public MixerGroup AddGroup(string name, MixerGroup? parent = null, string? volume = null, string? pitch = null) =>
        _groups[name] = new MixerGroup(parent, Expose(volume, initial: 0), Expose(pitch, initial: 1));

    public MixerGroup Group(string name) =>
        _groups.GetValueOrDefault(name) ?? throw new ArgumentException($"The mixer has no group \"{name}\".");

    public float GetFloat(string name) => Parameter(name).Value;

    /// <summary>Sets a parameter at once, and ends its fade.</summary>
    public void SetFloat(string name, float value) => FadeFloat(name, value, seconds: 0);

    /// <summary>Eases a parameter out to a value, in place of its earlier fade. It takes real time, so it goes on in a pause.</summary>
    public void FadeFloat(string name, float value, float seconds) => Parameter(name).MoveTo(value, seconds);

    private MixerParameter Parameter(string name) =>
        _parameters.GetValueOrDefault(name) ?? throw new ArgumentException($"The mixer exposes no parameter \"{name}\".");

    private MixerParameter Expose(string? name, float initial)
    {
        var parameter = new MixerParameter(initial);
        if (name is not null)
            _parameters.Add(name, parameter);
        return parameter;
    }
}
