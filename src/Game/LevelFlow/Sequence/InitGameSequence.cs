using Vantors.Game.LiveEvents.Sequence;
using Vantors.Game.Modes;
using Vantors.Game.State;

namespace Vantors.Game.LevelFlow.Sequence;

/// <summary>Builds a level by running a list of small steps, strictly one after another.</summary>
public sealed class InitGameSequence(IReadOnlyList<ILevelSequenceElement> elements)
{
    private CancellationTokenSource? _cancellation = new();

    /// <summary>The sequence that the saved state and the run's switches call for.</summary>
    public static InitGameSequence Create()
    {
        Data.Session.IsChunkReady = false;
        return new(Var.IsEventPlayActive ? EventCompositions.Choose() : ModeServicesFabric.GetComposition(Data.LevelState.Mode));
    }

    /// <summary>Answers the game controller that the steps made; null if they made none or the sequence was broken off.</summary>
    public async Task<IGameController?> Start()
    {
        var context = new SequenceContext(_cancellation!.Token);
        try
        {
            foreach (var element in elements)
            {
                var start = Time.RealNow;
                await element.Start(context).WaitAsync(context.Cancellation);
                context.Cancellation.ThrowIfCancellationRequested();
                Log.Info($"Sequence {element.GetType().Name} time: {Time.RealNow - start}");
            }
        }
        catch (OperationCanceledException)
        {
            return null;
        }

        _cancellation = null;
        return (IGameController?)context.GetValueOrDefault(ContextTags.GameController);
    }

    /// <summary>Ends a sequence that is still running, and with it the step under way.</summary>
    public void Break() => _cancellation?.Cancel();
}
