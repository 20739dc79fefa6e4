namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>What a service keeps for each of its clients. Nobody changes place, so clients may come and go during a pass.</summary>
internal sealed class Slots<TOwner, TState> where TOwner : class where TState : struct
{
    private readonly List<(TOwner? Owner, TState State)> _slots = [];

    /// <summary>Counts the empty slots too, which have no owner.</summary>
    public int Count => _slots.Count;

    public (TOwner? Owner, TState State) this[int index]
    {
        get => _slots[index];
        set => _slots[index] = value;
    }

    public void Add(TOwner owner, TState state)
    {
        if (IndexOf(null) is { } empty)
            _slots[empty] = (owner, state);
        else
            _slots.Add((owner, state));
    }

    public void Remove(TOwner owner)
    {
        if (IndexOf(owner) is { } index)
            _slots[index] = default;
    }

    private int? IndexOf(TOwner? owner)
    {
        for (var i = 0; i < _slots.Count; i++)
        {
            if (_slots[i].Owner == owner)
                return i;
        }

        return null;
    }
}
