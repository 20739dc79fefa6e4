using Vantors.Engine.Cameras.Rails;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Minions;

/// <summary>Which minions a spawner sends.</summary>
public enum MinionType
{
    Unknown = 0,
    Frog = 1,
    Drone = 2,
}

/// <summary>Sends minions when the camera passes a place on its rail, in a boss or a cover level.</summary>
public abstract class MinionSpawnerBase : Behaviour
{
    /// <summary>A camera that starts or jumps this far past the place, as from a checkpoint, sets nothing off.</summary>
    private const float ActivatePositionThreshold = 2;

    private bool _isActive = true;
    private float _dollyPosition;
    private float _lastDollyPosition;

    public abstract MinionType MinionType { get; }

    /// <summary>Metres along the rail.</summary>
    public float TrackSpawnPosition { get; set; }

    /// <summary>Null in a mode without minions.</summary>
    protected MinionSpawnerBehaviourBase? SpawnerBehaviour { get; private set; }

    /// <summary>A spawner that is switched off lets the camera pass. The level's result switches it off for good.</summary>
    public void SetIsActive(bool isActive) => _isActive = isActive;

    public abstract void Activate();

    protected override void OnStart() => SpawnerBehaviour = Data.LevelState.Mode switch
    {
        GameMode.Cover => new MinionSpawnerBehaviourCover(Alive),
        GameMode.BossMode => new MinionSpawnerBehaviourBoss(Alive),
        _ => null,
    };

    protected override void OnLateUpdate()
    {
        _lastDollyPosition = _dollyPosition;
        if (SpawnerBehaviour is not { IsActive: true, Dolly: { Path: { } path } dolly })
            return;

        var distance = dolly.Units == PathUnits.Native
            ? path.Convert(dolly.PathPosition, PathUnits.Native, PathUnits.Distance)
            : dolly.PathPosition;
        _dollyPosition = distance % path.Length;
        if (HasJustPassed(TrackSpawnPosition) && _dollyPosition < TrackSpawnPosition + ActivatePositionThreshold)
            Activate();
    }

    protected bool HasJustPassed(float position) => _isActive && _lastDollyPosition < position && position <= _dollyPosition;
}
