using Vantors.Engine.Collision;
using Vantors.Game.Modes.Boss.Debris;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Modes.Boss.Minions.Frog;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing.Modes;

/// <summary>The debris, drones and frogs of a level.</summary>
internal sealed class Missiles
{
    private readonly List<DebrisBase> _present = [];

    public Missiles()
    {
        EventBus.AddListener<BossModeDebrisCreate>(made => _present.Add((DebrisBase)made.Debris), Scene.Alive);
        EventBus.AddListener<BossModeDebrisDestoy>(gone => _present.RemoveAll(piece => piece == gone.Debris), Scene.Alive);
    }

    /// <summary>A frog that only sits is left for its leap, as a player who is busy elsewhere would leave it.</summary>
    public IEnumerable<Target> Targets(int urgency) => _present
        .Where(piece => piece is { Exists: true } and not MinionFrogBase { IsInitialized: false })
        .Select(piece => Target.Of(piece.Object.Require<Collider>(), urgency));
}
