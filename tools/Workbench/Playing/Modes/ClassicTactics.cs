/*
 * Offers the marksman the enemies, explosives and spheres of the chunk being played, and reports
 * kills and the end of the level. Targets surveys a chunk when it becomes the current one, then
 * filters the kept lists by their present state on each call. Living enemies and kills are counted
 * over the whole game root instead, so they do not depend on that survey.
 */
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelFlow;
using Vantors.Game.LiveEvents.Energy;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing.Modes;

/// <summary>Towers, streets and cottages: first a barrel that pays, then whoever is about to shoot, the rest, and the sphere.</summary>
internal sealed class ClassicTactics : Tactics
{
    /// <summary>
    /// The sphere is below zero so that it ranks under even an enemy who is only waiting.
    /// </summary>
    private const int Sphere = -1, Waiting = 0, Aiming = 1, Barrel = 2;

    private readonly GameController _game;
    private readonly List<Enemy> _everyEnemy = Data.SceneLinks.GameRoot.GetAllInChildren<Enemy>(includeInactive: true);
    private GameOverReason? _reason;
    private SceneObject? _chunk;
    private List<Enemy> _enemies = [];
    private List<Hostage> _hostages = [];
    private List<Explosive> _explosives = [];

    public ClassicTactics(GameController game)
    {
        _game = game;
        // The first reason stays, whatever later events bring.
        EventBus.AddListener<KillCameraFinished>(finished => _reason ??= finished.Reason, Scene.Alive);
    }

    public override DirectShooter Shooter => _game.Shooter;

    public override IEnumerable<IKillable> LivingEnemies => _everyEnemy.Where(enemy => enemy is { IsRunning: true, IsAlive: true });

    public override int Kills => Data.SceneLinks.GameRoot.GetAllInChildren<IEnemy>(includeInactive: true).Count(enemy => enemy.IsKilled);

    public override Enum? Reason => _reason;

    public override IEnumerable<Target> Targets()
    {
        // The kept chunk starts as null, so the first call makes the survey on which the lines
        // below rely.
        if (_game.CurrentPattern.Object != _chunk)
            Survey(_game.CurrentPattern.Object);

        return _enemies.Where(enemy => enemy.IsAlive).Select(enemy => Target.Of(enemy, enemy.Marks?.IsActive == true ? Aiming : Waiting))
            .Concat(_explosives.Where(IsWorthIt).Select(explosive => Target.Of(explosive, Barrel)))
            .Concat(_chunk!.GetAllInChildren<EnergySphere>().Where(sphere => !sphere.IsDead).Select(AimAt));
    }

    private static Target AimAt(EnergySphere sphere) => Target.Of(sphere.Object.Require<Collider>(), Sphere);

    /// <summary>
    /// Inactive explosives are taken too, and IsWorthIt passes over them until they run.
    /// </summary>
    private void Survey(SceneObject chunk)
    {
        _chunk = chunk;
        _enemies = chunk.GetAllInChildren<Enemy>();
        _hostages = chunk.GetAllInChildren<Hostage>();
        _explosives = chunk.GetAllInChildren<Explosive>(includeInactive: true);
    }

    /// <summary>A blast is worth a shot when it catches more than a bullet would, and no hostage.</summary>
    private bool IsWorthIt(Explosive explosive)
    {
        // The margins err on the careful side: with a radius of 4, an enemy counts only within
        // 3.7, while a living hostage within 5.5 forbids the shot.
        bool IsCaught(IKillable character, float margin) =>
            character.IsAlive && Vector3.Distance(character.Center, explosive.GetCenter()) < explosive.ExplosionRadius + margin;

        // Two enemies with a health of 1 add up to 2 and pay, but one alone does not.
        return explosive is { IsRunning: true, IsDestroyed: false }
            && _enemies.Sum(enemy => IsCaught(enemy, -0.3f) ? enemy.CurrentHealth : 0) > 1
            && !_hostages.Exists(hostage => IsCaught(hostage, 1.5f));
    }
}
