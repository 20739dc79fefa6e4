namespace Vantors.Engine.Maths;

/// <summary>Which of a key's tangent weights count.</summary>
[Flags]
public enum WeightMode
{
    None = 0,
    In = 1,
    Out = 2,
    Both = In | Out,
}

/// <summary>What a curve does before its first key and after its last. The numbers are stored in files.</summary>
public enum WrapMode
{
    Default = 0,
    Once = 1,
    Loop = 2,
    PingPong = 4,
    ClampForever = 8,
}

/// <summary>
/// A point of an <see cref="AnimationCurve"/>. Tangents are slopes, and an infinite one makes a step; a weight is how far its
/// tangent reaches, as a share of the way to the neighbouring key.
/// </summary>
public readonly record struct Keyframe(
    float Time,
    float Value,
    float InTangent = 0,
    float OutTangent = 0,
    float InWeight = 0,
    float OutWeight = 0,
    WeightMode WeightMode = WeightMode.None);
