namespace Vantors.Engine.Sound;

/// <summary>A branch of an <see cref="AudioMixer"/>. Down the tree, decibels add and pitches multiply.</summary>
public sealed class MixerGroup
{
    private readonly MixerGroup? _parent;
    private readonly MixerParameter _volume;
    private readonly MixerParameter _pitch;

    internal MixerGroup(MixerGroup? parent, MixerParameter volume, MixerParameter pitch) =>
        (_parent, _volume, _pitch) = (parent, volume, pitch);

    /// <summary>The power to which the pitch parameter is raised. Below 1 the group slows less than asked, and still stands at 0.</summary>
    public float PitchResponse { get; set; } = 1;

    /// <summary>The factor on the samples of the sounds in this group.</summary>
    public float Gain => Decibels.ToGain(_volume.Value) * (_parent?.Gain ?? 1);

    /// <summary>The factor on the speed of the sounds in this group.</summary>
    public float Pitch => MathF.Pow(MathF.Max(0, _pitch.Value), PitchResponse) * (_parent?.Pitch ?? 1);
}
