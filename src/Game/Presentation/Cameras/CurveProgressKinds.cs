using Vantors.Game.Modes.Classic;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>The share of a lap that the camera has circled since the chunk's start direction. It begins anew with every lap.</summary>
public sealed class AroundTowerCurveProgress : CurveProgress
{
    /// <summary>A camera that rounding has left this few degrees short of the start is at the start, not at the end of a lap.</summary>
    private const float StartTolerance = 0.01f;

    private RoundPatternBounds _bounds = null!;

    protected override void RecalculateBounds(SceneObject chunk) => _bounds = chunk.Require<RoundPatternBounds>();

    protected override float GetPatternPercent()
    {
        var angle = (-Data.SceneLinks.CameraPivot.Forward).Flat.SignedAngleTo(_bounds.PatternStartDirection.Flat, Vector3.Up);
        return (angle < -StartTolerance ? angle + 360 : MathF.Max(0, angle)) / 360;
    }
}

/// <summary>The share of a chunk's stretch of the street that the camera has passed.</summary>
public sealed class BetweenBuildingsCurveProgress : CurveProgress
{
    private StraightPatternBounds _bounds = null!;

    protected override void RecalculateBounds(SceneObject chunk) => _bounds = chunk.Require<StraightPatternBounds>();

    protected override float GetPatternPercent() =>
        Mathx.InverseLerp(_bounds.PatternStart, _bounds.PatternMaxBound, Data.SceneLinks.CameraPivot.Position.X);
}
