namespace Vantors.Game.Modes.Cover.Prediction;

/// <summary>One leg of the way that the hostage is expected to take.</summary>
public abstract class PathBase
{
    /// <summary>In seconds.</summary>
    public abstract float Duration { get; }

    /// <summary>The points that the leg passes, from its start to its end.</summary>
    public abstract Vector3[] GetWaypoints();

    /// <summary>Where the hostage is, some seconds after it has begun the leg.</summary>
    public abstract Vector3 GetPositionOverTime(float time);
}
