namespace Vantors.Game.Services;

/// <summary>
/// The event bus. A dispatch calls, at once and in order, the listeners that the named type had when it began. The bus is emptied
/// when a level's services end.
/// </summary>
public sealed class GlobalEventDispatcher
{
    // Delegates are immutable, so a dispatch under way keeps its listeners whatever they add or remove.
    private readonly Dictionary<Type, Delegate> _delegates = [];

    public static GlobalEventDispatcher Instance => Run.State<GlobalEventDispatcher>();

    public int ListenerCount => _delegates.Values.Sum(listeners => listeners.GetInvocationList().Length);

    public void AddListener<T>(Action<T> listener) where T : GameEvent => Store(ListenersOf<T>() + listener);

    /// <summary>Listens until the owner ends, such as a behaviour's <see cref="Behaviour.Alive"/>.</summary>
    public void AddListener<T>(Action<T> listener, CancellationToken owner) where T : GameEvent
    {
        AddListener(listener);
        owner.Register(() => RemoveListener(listener));
    }

    public void RemoveListener<T>(Action<T> listener) where T : GameEvent => Store(ListenersOf<T>() - listener);

    public void Dispatch<T>(T record) where T : GameEvent => ListenersOf<T>()?.Invoke(record);

    public void RemoveAllListeners<T>() where T : GameEvent => _delegates.Remove(typeof(T));

    public void Clear() => _delegates.Clear();

    private Action<T>? ListenersOf<T>() => (Action<T>?)_delegates.GetValueOrDefault(typeof(T));

    private void Store<T>(Action<T>? listeners) where T : GameEvent
    {
        if (listeners is null)
            RemoveAllListeners<T>();
        else
            _delegates[typeof(T)] = listeners;
    }
}
