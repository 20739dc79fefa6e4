using System.Reflection;

namespace Vantors.Engine.Objects;

/// <summary>The callbacks that come round with every frame or physics step.</summary>
internal enum Phase
{
    PhysicsStep,
    Update,
    Animate,
    LateUpdate,
}

/// <summary>Calls the running behaviours, by order number and then in the order in which they were enabled.</summary>
internal sealed class BehaviourSchedule
{
    private static readonly string[] Callbacks = [.. Enum.GetNames<Phase>().Select(name => "On" + name)];
    private static readonly Dictionary<Type, int> PhasesByType = [];

    private readonly List<Behaviour> _unstarted = [];
    private readonly PhaseList[] _lists = [.. Enum.GetValues<Phase>().Select(phase => new PhaseList(phase))];

    public static string CallbackOf(Phase phase) => Callbacks[(int)phase];

    public void Enlist(Behaviour behaviour)
    {
        if (!behaviour.IsStarted)
            InsertByOrder(_unstarted, behaviour);

        var missing = PhasesOf(behaviour.GetType()) & ~behaviour.ListedPhases;
        behaviour.ListedPhases |= missing;
        foreach (var list in _lists)
        {
            if ((missing & list.Bit) != 0)
                list.Newcomers.Add(behaviour);
        }
    }

    /// <summary>Starts the behaviours that wait for it, and those that their starts bring about.</summary>
    public void StartNewcomers()
    {
        while (_unstarted.Count > 0)
        {
            var next = _unstarted[0];
            _unstarted.RemoveAt(0);
            next.StartOnce();
        }
    }

    public void Call(Phase phase) => _lists[(int)phase].Call();

    /// <summary>One bit for each phase whose callback the type overrides, so that the others cost nothing.</summary>
    private static int PhasesOf(Type type)
    {
        if (PhasesByType.TryGetValue(type, out var phases))
            return phases;

        for (var i = 0; i < Callbacks.Length; i++)
        {
            var method = type.GetMethod(Callbacks[i], BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes);
            if (method?.DeclaringType != typeof(Behaviour))
                phases |= 1 << i;
        }

        return PhasesByType[type] = phases;
    }

    private static void InsertByOrder(List<Behaviour> list, Behaviour behaviour)
    {
        var index = list.Count;
        while (index > 0 && list[index - 1].Order > behaviour.Order)
            index--;
        list.Insert(index, behaviour);
    }

    private sealed class PhaseList(Phase phase)
    {
        private readonly List<Behaviour> _members = [];

        public int Bit { get; } = 1 << (int)phase;

        public List<Behaviour> Newcomers { get; } = [];

        public void Call()
        {
            DropStopped();
            foreach (var newcomer in Newcomers)
                InsertByOrder(_members, newcomer);
            Newcomers.Clear();

            foreach (var member in _members)
            {
                if (member is { IsRunning: true, IsStarted: true, Exists: true })
                    member.Call(phase);
            }
        }

        private void DropStopped()
        {
            var kept = 0;
            for (var i = 0; i < _members.Count; i++)
            {
                if (_members[i].IsRunning)
                    _members[kept++] = _members[i];
                else
                    _members[i].ListedPhases &= ~Bit;
            }

            _members.RemoveRange(kept, _members.Count - kept);
        }
    }
}
