using System.Buffers;

namespace Vantors.Game.Services;

/// <summary>
/// The event bus. A dispatch calls, at once and in order, the listeners that the named type had when it began. The bus is emptied
/// when a level's services end.
/// </summary>
public sealed class GlobalEventDispatcher
{
    // Not joined delegates: each of a hundred chasers who came or went would copy all the others.
    private readonly Dictionary<Type, List<Delegate>> _delegates = [];

    public static GlobalEventDispatcher Instance => Run.State<GlobalEventDispatcher>();

    public int ListenerCount => _delegates.Values.Sum(listeners => listeners.Count);

    public void AddListener<T>(Action<T> listener) where T : GameEvent => ListenersOf<T>().Add(listener);

    /// <summary>Listens until the owner ends, such as a behaviour's <see cref="Behaviour.Alive"/>.</summary>
    public void AddListener<T>(Action<T> listener, CancellationToken owner) where T : GameEvent
    {
        AddListener(listener);
        owner.Register(() => RemoveListener(listener));
    }

    public void RemoveListener<T>(Action<T> listener) where T : GameEvent
    {
        var listeners = ListenersOf<T>();
        if (listeners.LastIndexOf(listener) is >= 0 and var index)
            listeners.RemoveAt(index);
    }

    public void Dispatch<T>(T record) where T : GameEvent
    {
        var listeners = ListenersOf<T>();
        var (called, count) = (ArrayPool<Delegate>.Shared.Rent(listeners.Count), listeners.Count);
        listeners.CopyTo(called);
        for (var i = 0; i < count; i++)
            ((Action<T>)called[i])(record);
        ArrayPool<Delegate>.Shared.Return(called, clearArray: true);
    }

    public void RemoveAllListeners<T>() where T : GameEvent => _delegates.Remove(typeof(T));

    public void Clear() => _delegates.Clear();

    private List<Delegate> ListenersOf<T>() =>
        _delegates.TryGetValue(typeof(T), out var listeners) ? listeners : _delegates[typeof(T)] = [];
}
