/*
 * Carries an animation curve between the engine's object and the bytes of a chunk file. Loading
 * goes through LoadData to ToAnimationCurve, saving through FromAnimationCurve to SaveData. The
 * bytes carry no field names, so each LoadData must read in the exact order its SaveData writes.
 */
namespace Vantors.Game.LevelContent.Chunks;

/// <summary>A curve as a chunk file stores it.</summary>
public sealed record AnimationCurveData(WrapMode PostWrapMode, WrapMode PreWrapMode, IReadOnlyList<KeyframeData> Keyframes)
    : IChunkRecord<AnimationCurveData>
{
    /// <summary>
    /// Arguments run left to right, so the post wrap mode is read first. A negative key count fails
    /// the load instead of giving an empty curve.
    /// </summary>
    public static AnimationCurveData LoadData(ChunkReader reader) =>
        new((WrapMode)reader.ReadInt32(), (WrapMode)reader.ReadInt32(), reader.ReadArray(KeyframeData.LoadData));

    public void SaveData(ChunkWriter writer)
    {
        writer.Write((int)PostWrapMode);
        writer.Write((int)PreWrapMode);
        // Writes a four-byte count, then 28 bytes a key, so a curve with two keys takes 8 + 4 + 56
        // = 68 bytes.
        writer.WriteList(Keyframes);
    }

    public static AnimationCurveData FromAnimationCurve(AnimationCurve curve) =>
        new(curve.PostWrapMode, curve.PreWrapMode, [.. curve.Keys.Select(KeyframeData.FromKeyframe)]);

    public AnimationCurve ToAnimationCurve() =>
        new([.. Keyframes.Select(key => key.ToKeyframe())]) { PreWrapMode = PreWrapMode, PostWrapMode = PostWrapMode };
}

/// <summary>One key of a stored curve.</summary>
public readonly record struct KeyframeData(
    float InTangent, float InWeight, float OutTangent, float OutWeight, WeightMode WeightMode, float Time, float Value)
    : IChunkRecord<KeyframeData>
{
    public static KeyframeData LoadData(ChunkReader reader) => new(
        reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(),
        (WeightMode)reader.ReadInt32(), reader.ReadSingle(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(InTangent);
        writer.Write(InWeight);
        writer.Write(OutTangent);
        writer.Write(OutWeight);
        writer.Write((int)WeightMode);
        writer.Write(Time);
        writer.Write(Value);
    }

    public static KeyframeData FromKeyframe(Keyframe key) =>
        new(key.InTangent, key.InWeight, key.OutTangent, key.OutWeight, key.WeightMode, key.Time, key.Value);

    /// <summary>
    /// Keyframe takes its floats in another order than this record, and a swapped pair would still
    /// compile.
    /// </summary>
    public Keyframe ToKeyframe() => new(Time, Value, InTangent, OutTangent, InWeight, OutWeight, WeightMode);
}
