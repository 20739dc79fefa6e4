/*
 * Ranks the targets of a chase by how close each chaser is to the hostages, and reports on the
 * run. Targets joins chasers, traps, buttons and missiles, and only then drops those with a
 * hostage near the line of fire, so the check covers all four kinds. The chasers are read anew
 * from the chunk's reach logic each time, while the obstacles are gathered once in the
 * constructor.
 */
using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Playing.Modes;

/// <summary>A chase: whoever is about to catch a hostage, a trap that pays, the button ahead, and then the crowd from its front.</summary>
internal class CoverTactics : Tactics
{
    /// <summary>
    /// A chaser who is merely near yields to a button or a trap, but a close one goes before both
    /// and after a missile.
    /// </summary>
    protected const int Far = 0, Near = 1, Button = 2, Trap = 3, Close = 4, Missile = 5;
    private const float NearDistance = 7;
    private const float CloseDistance = 3;

    /// <summary>From this far a button is plainly the next thing in the hostage's way.</summary>
    private const float ButtonDistance = 10;

    /// <summary>The room that a careful player leaves between a bullet and a hostage.</summary>
    private const float Clearance = 0.2f;

    private readonly ChaseGameController _game;
    private readonly CoverPatternController _chunk = CoverPatternController.Current;
    private readonly List<ObstacleLogicBase> _obstacles;
    private readonly Traps _traps;
    private readonly Missiles _missiles = new();
    private bool _isIntro;

    public CoverTactics(ChaseGameController game, bool isPatient)
    {
        _game = game;
        _obstacles = _chunk.Object.GetAllInChildren<ObstacleLogicBase>();
        _traps = new Traps(_chunk, isPatient);
        // Only a run from checkpoint 0 waits for the intro's event; from any other, the view of
        // the hostage can be judged as soon as the game has started.
        _isIntro = Checkpoint == 0;
        EventBus.AddListener<CoverStartAnimationFinishedEvent>(_ => _isIntro = false, Scene.Alive);
    }

    public override DirectShooter Shooter => _game.Shooter!;

    public override IEnumerable<IKillable> LivingEnemies => LivingChasers;

    public override IEnumerable<IKillable> LivingChasers => Chasers.Select(chaser => chaser.Enemy);

    public override int Kills => _chunk.KilledEnemies + _chunk.KilledStrongEnemies + _chunk.KilledBigEnemies;

    public override Enum? Reason => _game.LoseReason;

    public override int? Checkpoint { get; } = SavedRun.Checkpoint;

    /// <summary>
    /// Null means that there is nothing to judge, as during the intro or a kill animation; false
    /// means that the hostage is out of the picture.
    /// </summary>
    public override bool? IsSubjectSeen => _isIntro || !_game.IsStarted || KillEnemyCameraAnimator.IsAnimation
        ? null
        : Data.SceneLinks.MainCamera.Sees(_chunk.Agent.Hostage.Center);

    private IEnumerable<EnemyRunnerController> Chasers =>
        _chunk.ReachLogic.Enemies.Where(chaser => chaser is { Exists: true, Enemy.IsAlive: true });

    public override IEnumerable<Target> Targets() => Chasers.Select(chaser => Target.Of(chaser.Enemy, UrgencyOf(chaser)))
        .Concat(_traps.ThatPay([.. Chasers.Select(chaser => chaser.Enemy)], Trap))
        .Concat(_obstacles.Where(IsInTheWay).Select(obstacle => Target.Of(obstacle.Button.Object.Require<Collider>(), Button)))
        .Concat(_missiles.Targets(Missile))
        .Where(SparesHostages);

    /// <summary>Also one who stands a little behind the target, since the shot may miss.</summary>
    protected static bool SparesHostages(Target target)
    {
        var eye = Data.SceneLinks.MainCameraTransform.Position;
        var way = target.Point - eye;
        // For a target 10 away the sweep goes on to 12. It heeds the hostage layer alone, so a
        // hostage behind a wall also rules the shot out.
        return !Physics.SphereCast(new Ray(eye, way), Clearance, out _, way.Length() + 2, LayerMaskCustom.Hostage);
    }

    /// <summary>
    /// The bounds are exclusive: 2.9 is Close, 3 is Near, and 7 is already Far.
    /// </summary>
    private int UrgencyOf(EnemyRunnerController chaser) => _chunk.ReachLogic.GetDistanceToClosestAgent(chaser) switch
    {
        < CloseDistance => Close,
        < NearDistance => Near,
        _ => Far,
    };

    /// <summary>
    /// The distance runs from the agent to the obstacle's trigger, though the shot goes to its
    /// button.
    /// </summary>
    private bool IsInTheWay(ObstacleLogicBase obstacle) =>
        !obstacle.IsFinished && Vector3.Distance(obstacle.Trigger.Object.Position, _chunk.Agent.Object.Position) < ButtonDistance;
}
