using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>
/// Moves the level camera along its rail at a steady speed, and steps the director and the helicopter with it. The metres that it has
/// gone are the clock of a boss level.
/// </summary>
public class CameraPathTrack : Behaviour, ISpeedTrack
{
    private AccelerationResolveContainer? _resolveContainer;
    private SceneLinks.ModeSceneLinks? _rig;

    /// <summary>In metres a second.</summary>
    public float Speed { get; private set; }

    public float CurrSpeed => _resolveContainer?.CurrSpeed ?? Speed;

    public TrackedDolly Dolly => field ??= Object.Parent!.GetInChildren<VirtualCamera>(includeInactive: true)!.Dolly!;

    public CameraPath Path => Dolly.Path!;

    /// <summary>The metres of the present lap. The dolly's own position goes on growing.</summary>
    public float LapPosition => Dolly.PathPosition % Path.Length;

    protected override int Order => CameraDirector.LateOrder;

    protected bool IsDollyMoving { get; private set; }

    public void SetSpeed(float speed)
    {
        Speed = speed;
        _resolveContainer?.Update();
    }

    public void StartMove()
    {
        _rig = Data.SceneLinks.Rig!;
        IsDollyMoving = true;
        _rig.CameraSpring!.OnStart();
        _rig.CameraDirector.IsManual = true;
    }

    public void StopMove() => IsDollyMoving = false;

    /// <summary>The seconds from the rail's start to so many metres along it.</summary>
    public virtual float GetTimeByPosition(float position) => position / CurrSpeed;

    /// <summary>The metres along the rail after so many seconds from its start.</summary>
    public virtual float GetPositionByTime(float time) => CurrSpeed * time;

    /// <summary>The dolly's position in some seconds from now.</summary>
    public virtual float EvaluatePositionOverTime(float seconds) =>
        Dolly.PathPosition + (IsDollyMoving && _resolveContainer!.CanMove ? CurrSpeed * seconds : 0);

    protected override void OnCreate()
    {
        if (Data.Preferences.DebugUseBossStartDolly)
            JumpTo(Data.Preferences.DebugBossModeStartDolly % Path.Length);
        _resolveContainer = new AccelerationResolveContainer(this, Alive);
        EventBus.AddListener<BossDownEvent>(_ => StopMove(), Alive);
        EventBus.AddListener<BossHelicopterDownEvent>(_ => StopMove(), Alive);
    }

    protected override void OnLateUpdate()
    {
        if (_rig is null)
            return;

        _rig.CameraDirector.ManualUpdate();
        if (IsDollyMoving)
            Advance();
        _rig.CameraSpring!.OnUpdate();
    }

    protected virtual void JumpTo(float position) => Dolly.PathPosition = position;

    protected virtual void Advance() => Dolly.PathPosition += CurrSpeed * Time.Delta;
}
