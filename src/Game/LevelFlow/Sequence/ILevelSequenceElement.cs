namespace Vantors.Game.LevelFlow.Sequence;

/// <summary>One step of a level's start. It is used once, and its waits end with the context's cancellation.</summary>
public interface ILevelSequenceElement
{
    Task Start(SequenceContext context);
}

/// <summary>A step that waits for nothing.</summary>
public abstract class InstantElement : ILevelSequenceElement
{
    public Task Start(SequenceContext context)
    {
        Apply(context);
        return Task.CompletedTask;
    }

    protected abstract void Apply(SequenceContext context);
}
