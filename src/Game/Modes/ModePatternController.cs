using Vantors.Engine.Cameras;
using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.State;

namespace Vantors.Game.Modes;

/// <summary>The root of a chunk that is a whole level and brings its own cameras.</summary>
public abstract class ModePatternController : Behaviour, ILoggablePattern
{
    public const float UsualGlassDistance = 11;

    private int? _explosivesCountCached;

    /// <summary>The camera set that the level's start puts up.</summary>
    public Template CameraTemplate { get; init; } = null!;

    /// <summary>Rides the level's rail, and carries the helicopter.</summary>
    public VirtualCamera LevelCamera => field ??= Object.GetInChildren<VirtualCamera>()!;

    /// <summary>Comes with the chunk; the rail alone places the camera.</summary>
    public Vector3 CameraOffset { get; init; }

    /// <summary>Glass farther than this from the hostage is switched off.</summary>
    public float DistanceToDisableGlass { get; init; } = UsualGlassDistance;

    public float SqrDistanceToDisableGlass => DistanceToDisableGlass * DistanceToDisableGlass;

    public int KilledEnemies { get; protected set; }

    public int KilledBigEnemies { get; protected set; }

    public string GetName() => Object.Name;

    public int GetExplosivesCount() => _explosivesCountCached ??= Object.GetAllInChildren<Explosive>().Count;

    public abstract int GetEnemiesCount();

    public bool IsInactive() => false;

    /// <summary>Brings the chunk's props into play, once all of them have started.</summary>
    public virtual void Init()
    {
        if (Data.LevelState.World?.IsSimpleFurniture == true || !GlobalSettings.DecorEnabled)
            RemoveSimpleFurniture();

        foreach (var element in Object.GetAllInChildren<IActivatedElement>(includeInactive: true))
        {
            element.Init();
            element.Enable();
        }
    }

    public abstract void StartLevel();

    protected abstract void CountKill(HealthType family);

    protected override void OnCreate() => EventBus.AddListener<EnemyDownEvent>(OnEnemyDown, Alive);

    private void RemoveSimpleFurniture()
    {
        var furniture = Object.GetAllInChildren<WorldLogicObject>(includeInactive: true);
        foreach (var piece in furniture.Where(piece => piece.IsCoverModeSimpleFurniture))
            piece.Object.Destroy();
    }

    /// <summary>The level's giant has a count of its own in the result.</summary>
    private void OnEnemyDown(EnemyDownEvent down)
    {
        if (down.EnemyObj.Get<IEnemy>() is { HealthType.IsGiant: false } enemy)
            CountKill(enemy.HealthType);
    }
}
