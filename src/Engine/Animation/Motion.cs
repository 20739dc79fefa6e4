namespace Vantors.Engine.Animation;

/// <summary>What a state plays: a still <see cref="Pose"/>, a <see cref="Clip"/> or a <see cref="Blend"/>.</summary>
public abstract class Motion
{
    internal abstract IEnumerable<Pose> Poses { get; }

    public static implicit operator Motion(Pose pose) => new Clip(pose);

    /// <summary>Lays the motion out for the channels and parameters of one controller.</summary>
    internal abstract ISampler Bake(AnimatorController controller, Pose? rest);
}

/// <summary>A motion that is ready to be played. It holds no state, so all animators of a controller share it.</summary>
internal interface ISampler
{
    (float Length, bool Loops) Timing(float[] parameters);

    void Sample(float time, float[] parameters, Span<Vector4> pose);
}
