/*
 * Adds a giant and the current chunk's explosive traps to the cover tactics. Both are looked up
 * once, at construction, while their state is read afresh on each enumeration. The giant's death
 * empties the target list, even if chasers remain.
 */
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Gameplay;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.State;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing.Modes;

/// <summary>A chase with a giant in it: a trap as the giant passes it, the chasers as ever, and else the giant itself.</summary>
internal sealed class DestroyBossTactics(DestroyBossGameController game, bool isPatient) : CoverTactics(game, isPatient)
{
    private readonly DestroyBossEnemy _giant = Scene.FindFirst<DestroyBossEnemy>()!;
    private readonly List<ExplosionListener> _traps = CoverPatternController.Current.Object.GetAllInChildren<ExplosionListener>();

    public override IEnumerable<IKillable> LivingEnemies => base.LivingEnemies.Append(_giant.Enemy).Where(enemy => enemy.IsAlive);

    public override Enum? Reason => game.WinReason ?? base.Reason;

    public override string? Boss { get; } = UniversalBossLogic.GetBossSkinName(UniversalBossLogic.GetBossIdByLevel());

    /// <summary>
    /// A null from the base passes through; otherwise the giant must be in view as well, so a false
    /// from the base stays false.
    /// </summary>
    public override bool? IsSubjectSeen =>
        base.IsSubjectSeen is { } isHostageSeen ? isHostageSeen && Data.SceneLinks.MainCamera.Sees(_giant.Enemy.Center) : null;

    private IEnumerable<Target> Fuses => _traps.Select(trap => trap.Explosive)
        .Where(fuse => fuse is { IsRunning: true, IsDestroyed: false })
        .Select(fuse => Target.Of(fuse, Close + 1));

    /// <summary>
    /// The hostage filter covers only the fuses and the giant, as the base targets are joined on
    /// outside it.
    /// </summary>
    public override IEnumerable<Target> Targets() =>
        _giant.Enemy.IsAlive ? base.Targets().Concat(Fuses.Append(Target.Of(_giant.Enemy, Far - 1)).Where(SparesHostages)) : [];
}
