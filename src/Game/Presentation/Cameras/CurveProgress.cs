using Vantors.Game.Modes.Classic.Chunks;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>How far the camera has come through the current chunk, from 0 at its start to 1 at its end.</summary>
public abstract class CurveProgress
{
    public PatternController? CurrentPattern
    {
        get;
        set
        {
            field = value;
            if (value is not null)
                RecalculateBounds(value.Object);
        }
    }

    public float PatternPercent { get; private set; }

    /// <summary>The camera is on its way to the next chunk. Setting this, either way, puts the progress back to 0.</summary>
    public bool InTransition
    {
        get;
        set
        {
            field = value;
            PatternPercent = 0;
        }
    }

    public void Update()
    {
        if (!InTransition && CurrentPattern is { IsInactivePattern: false })
            PatternPercent = GetPatternPercent();
    }

    protected virtual void RecalculateBounds(SceneObject chunk) { }

    protected abstract float GetPatternPercent();
}
