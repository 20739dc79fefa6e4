using Vantors.Engine.Collision;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.Modes.Cover;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing.Modes;

/// <summary>The barrels, switches and glass floors of a chase. A player judges them by eye: a crowd is there.</summary>
/// <param name="isPatient">The player also lets the hostages get clear of a blast or a machine first.</param>
internal sealed class Traps(CoverPatternController chunk, bool isPatient)
{
    /// <summary>The health that a trap must take to be worth more than a bullet.</summary>
    private const int Worth = 3;

    /// <summary>How far from its switch a machine seems to reach.</summary>
    private const float SwitchReach = 9;

    private const float SwitchLead = 4;
    private const float Margin = 1.5f;

    private readonly List<Explosive> _explosives = chunk.Object.GetAllInChildren<Explosive>(includeInactive: true);
    private readonly List<HitHandler> _switches = chunk.Object.GetAllInChildren<HitHandler>(includeInactive: true);
    private readonly List<GlassDestroyer> _panes = chunk.Object.GetAllInChildren<GlassDestroyer>();

    public IEnumerable<Target> ThatPay(List<IKillable> chasers, int urgency) =>
    [
        .. _explosives.Where(explosive => Pays(explosive, chasers)).Select(explosive => Target.Of(explosive, urgency)),
        .. _switches.Where(trap => Pays(trap, chasers)).Select(trap => Target.Of(trap.Object.Require<Collider>(), urgency)),
        .. _panes.Where(pane => Pays(pane, chasers)).Select(pane => Target.Of(pane.HitCollider, urgency)),
    ];

    private static bool IsCrowded(Vector3 place, float reach, List<IKillable> chasers) =>
        chasers.Sum(chaser => Vector3.Distance(chaser.Center, place) < reach ? chaser.CurrentHealth : 0) >= Worth;

    private bool Pays(Explosive explosive, List<IKillable> chasers) => explosive is { IsRunning: true, IsDestroyed: false }
        && IsCrowded(explosive.GetCenter(), explosive.ExplosionRadius, chasers)
        && (!isPatient || IsLeftBehind(explosive.GetCenter(), explosive.RunningAgentExplosionRadius + Margin));

    private bool Pays(HitHandler trap, List<IKillable> chasers) => trap is { IsRunning: true, IsUsed: false }
        && IsCrowded(trap.Object.Position, SwitchReach, chasers)
        && (!isPatient || IsLeftBehind(trap.Object.Position, SwitchLead));

    private bool Pays(GlassDestroyer pane, List<IKillable> chasers)
    {
        if (pane.IsBroken || pane.HitCollider.Bounds.Size is not { Y: < 0.5f } size)
            return false;

        var reach = MathF.Max(size.X, size.Z) / 2;
        return IsCrowded(pane.GetCenter(), reach + Margin, chasers) && IsLeftBehind(pane.GetCenter(), reach + Margin);
    }

    /// <summary>A hostage who waits has turned to the helicopter, so it is the distance that counts then.</summary>
    private bool IsLeftBehind(Vector3 place, float lead) => chunk.ReachLogic.Agents.All(hostage =>
    {
        var away = (hostage.Object.Position - place).Flat;
        return away.Length() > lead && (hostage.NavMeshAgent.IsStopped || Vector3.Dot(away, hostage.Object.Forward) > 0);
    });
}
