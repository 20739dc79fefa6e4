using Vantors.Game.Characters;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Shooting.Weapons;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing.Modes;

/// <summary>All that the scripted player knows of a mode. One is made when a fight begins.</summary>
internal abstract class Tactics
{
    public abstract DirectShooter Shooter { get; }

    /// <summary>The enemies that are in play and not yet killed.</summary>
    public abstract IEnumerable<IKillable> LivingEnemies { get; }

    /// <summary>Those of them who run after a hostage.</summary>
    public virtual IEnumerable<IKillable> LivingChasers => [];

    public abstract int Kills { get; }

    /// <summary>Why the level was lost; in a mode with several ways to win, also how it was won.</summary>
    public abstract Enum? Reason { get; }

    /// <summary>The skin of the level's giant.</summary>
    public virtual string? Boss => null;

    /// <summary>Whether the picture shows what it must; null in a cut-scene, and in a mode without such a thing.</summary>
    public virtual bool? IsSubjectSeen => null;

    /// <summary>The checkpoint at which the attempt began; null in a classic level.</summary>
    public virtual int? Checkpoint => null;

    /// <param name="isPatient">The player springs a trap only once the hostages are clear of it.</param>
    public static Tactics For(IGameController game, bool isPatient) => game switch
    {
        GameController classic => new ClassicTactics(classic),
        CoverModeGameController cover => new CoverTactics(cover, isPatient),
        DestroyBossGameController chase => new DestroyBossTactics(chase, isPatient),
        BossModeGameController boss => new BossTactics(boss),
        _ => throw new InvalidOperationException($"The scripted player has no tactics for the {game.GetType().Name}."),
    };

    /// <summary>What is worth a shot now, whether or not it can be seen.</summary>
    public abstract IEnumerable<Target> Targets();
}
