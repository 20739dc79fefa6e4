using System.Buffers;

namespace Vantors.Game.Services;

/// <summary>
/// The event bus. A dispatch calls, at once and in order, the listeners that the named type had when it began. The bus is emptied
/// when a level's services end.
/// </summary>
public sealed class GlobalEventDispatcher
{
    // Not joined delegates: each of a hundred chasers who came or went would copy all the others.
    private readonly Dictionary<Type, List<Subscription>> _delegates = [];

    public static GlobalEventDispatcher Instance => Run.State<GlobalEventDispatcher>();

    public int ListenerCount => _delegates.Values.Sum(listeners => listeners.Count(each => !each.HasEnded));

    /// <summary>Listens until the owner ends, such as a behaviour's <see cref="Behaviour.Alive"/>.</summary>
    public void AddListener<T>(Action<T> listener, CancellationToken owner) where T : GameEvent =>
        ListenersOf<T>().Add(new Subscription(listener, owner));

    public void RemoveListener<T>(Action<T> listener) where T : GameEvent
    {
        var listeners = ListenersOf<T>();
        var index = listeners.Count - 1;
        while (index >= 0 && !listener.Equals(listeners[index].Listener))
            index--;
        if (index >= 0)
            listeners.RemoveAt(index);
    }

    public void Dispatch<T>(T record) where T : GameEvent
    {
        var listeners = ListenersOf<T>();
        var (called, count) = (ArrayPool<Subscription>.Shared.Rent(listeners.Count), listeners.Count);
        listeners.CopyTo(called);
        for (var i = 0; i < count; i++)
            ((Action<T>)called[i].Listener)(record);
        ArrayPool<Subscription>.Shared.Return(called, clearArray: true);
    }

    public void RemoveAllListeners<T>() where T : GameEvent => _delegates.Remove(typeof(T));

    public void Clear() => _delegates.Clear();

    /// <summary>Those whose owners have ended are dropped here: a callback on each owner would cost more than its listener.</summary>
    private List<Subscription> ListenersOf<T>()
    {
        if (!_delegates.TryGetValue(typeof(T), out var listeners))
            return _delegates[typeof(T)] = [];

        listeners.RemoveAll(static each => each.HasEnded);
        return listeners;
    }

    private readonly record struct Subscription(Delegate Listener, CancellationToken Owner)
    {
        public bool HasEnded => Owner.IsCancellationRequested;
    }
}
