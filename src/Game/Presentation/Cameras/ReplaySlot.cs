namespace Vantors.Game.Presentation.Cameras;

/// <summary>Holds the one replay of a kind that loads or runs. A failed load, a cancellation or the scene's end leaves it free.</summary>
internal sealed class ReplaySlot<T> where T : Behaviour
{
    private CancellationTokenSource? _attempt;

    public T? Running { get => field is { Exists: true } ? field : null; private set; }

    public bool IsLoading => _attempt is { IsCancellationRequested: false };

    public void CancelLoad() => _attempt?.Cancel();

    /// <summary>The new replay, or null if it came to nothing.</summary>
    public async Task<T?> Load(string key)
    {
        using var attempt = _attempt = CancellationTokenSource.CreateLinkedTokenSource(Scene.Alive);
        try
        {
            var template = await Asset.LoadAsync<Template>(key);
            return attempt.IsCancellationRequested ? null : Running = template.Instantiate().Require<T>();
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Log.Error($"The kill camera \"{key}\" could not be made; the shot is not replayed.", exception);
            return null;
        }
        finally
        {
            if (_attempt == attempt)
                _attempt = null;
        }
    }
}
