using Vantors.Game.Characters;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing.Modes;

/// <summary>A chase with a giant in it: the chasers as ever, and the giant whenever nobody is more pressing.</summary>
internal sealed class DestroyBossTactics(DestroyBossGameController game) : CoverTactics(game)
{
    private readonly DestroyBossEnemy _giant = Scene.FindFirst<DestroyBossEnemy>()!;

    public override IEnumerable<IKillable> LivingEnemies => base.LivingEnemies.Append(_giant.Enemy).Where(enemy => enemy.IsAlive);

    public override Enum? Reason => game.WinReason ?? base.Reason;

    public override string? Boss { get; } = UniversalBossLogic.GetBossSkinName(UniversalBossLogic.GetBossIdByLevel());

    public override IEnumerable<Target> Targets() =>
        _giant.Enemy.IsAlive ? base.Targets().Append(Target.Of(_giant.Enemy, Far)).Where(SparesHostages) : [];
}
