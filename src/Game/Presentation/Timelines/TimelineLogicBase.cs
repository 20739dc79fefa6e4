namespace Vantors.Game.Presentation.Timelines;

/// <summary>The win cut-scenes of a destroy-boss level.</summary>
public enum TimelineType
{
    JumpToHelicopter = 1,
    HostageDance = 2,
}

/// <summary>Starts a win cut-scene and tells when it is over.</summary>
public abstract class TimelineLogicBase : Behaviour
{
    public event Action? Finished;

    public abstract void Begin();

    protected void Finish() => Finished?.Invoke();
}
