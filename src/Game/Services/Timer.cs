using System.Runtime.InteropServices;

namespace Vantors.Game.Services;

/// <summary>A level's scheduler: listeners called every frame, and actions called once after a delay in game time.</summary>
public sealed class Timer
{
    private readonly List<Action> _updateActions = [];
    private readonly List<Action> _updateActionsTemp = [];
    private readonly List<DelayAction> _delayActions = [];
    private readonly List<DelayAction> _delayActionsTempAdd = [];
    private readonly Queue<Action> _dueActions = [];

    /// <summary>How many listeners and countdowns the timer holds.</summary>
    public int Count => _updateActions.Count + _delayActions.Count + _delayActionsTempAdd.Count + _dueActions.Count;

    public void AddUpdateListener(Action action) => _updateActions.Add(action);

    public void RemoveUpdateListener(Action action) => _updateActions.Remove(action);

    public void AddDelayListener(Action action, float delay) => _delayActionsTempAdd.Add(new DelayAction(action, delay));

    /// <summary>Cancels the action's first running countdown, and its first one that has not begun to run.</summary>
    public void RemoveDelayListener(Action action)
    {
        RemoveFirst(_delayActions, action);
        RemoveFirst(_delayActionsTempAdd, action);
    }

    /// <summary>An action's exception ends the step; the actions that were due after it are called in the next one.</summary>
    public void Update()
    {
        _updateActionsTemp.Clear();
        _updateActionsTemp.AddRange(_updateActions);
        foreach (var action in _updateActionsTemp)
            action();

        CountDown(Time.Delta);
        while (_dueActions.TryDequeue(out var action))
            action();
    }

    public void DeInit() => _updateActions.Clear();

    private static void RemoveFirst(List<DelayAction> countdowns, Action action)
    {
        var index = countdowns.FindIndex(countdown => countdown.Action == action);
        if (index >= 0)
            countdowns.RemoveAt(index);
    }

    private void CountDown(float seconds)
    {
        _delayActions.AddRange(_delayActionsTempAdd);
        _delayActionsTempAdd.Clear();
        foreach (ref var countdown in CollectionsMarshal.AsSpan(_delayActions))
        {
            countdown.Time -= seconds;
            if (countdown.Time <= 0)
                _dueActions.Enqueue(countdown.Action);
        }

        _delayActions.RemoveAll(static countdown => countdown.Time <= 0);
    }

    private record struct DelayAction(Action Action, float Time);
}
