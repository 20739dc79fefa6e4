namespace Vantors.Game.Modes.Classic;

/// <summary>Says which stretch of a street a chunk covers. It is set along the chunk's own x axis, and answers in world x.</summary>
public sealed class StraightPatternBounds : Behaviour
{
    public float MinX { get; init; }

    public float MaxX { get; init; }

    /// <summary>How far along the stretch the play begins.</summary>
    public float StartFraction { get; init; }

    public float PatternMinBound => Object.TransformPoint(Vector3.Right * MinX).X;

    public float PatternMaxBound => Object.TransformPoint(Vector3.Right * MaxX).X;

    public float PatternStart => Mathx.Lerp(PatternMinBound, PatternMaxBound, StartFraction);
}
