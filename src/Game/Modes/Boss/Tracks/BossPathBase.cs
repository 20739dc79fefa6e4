using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Characters.Enemies;

namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>The cart that carries a giant along its path. A hold pauses it, and the level's end stops it for good.</summary>
public abstract class BossPathBase : Behaviour, ISpeedTrack
{
    private bool _isStopped;
    private Vector3 _oldPosition;

    public required PathCart Cart { get; init; }

    /// <summary>The metres a second at which the giant's walk plays at its own pace.</summary>
    public required float AverageSpeed { get; init; }

    public abstract float Speed { get; }

    protected override int Order => CameraDirector.LateOrder - 3;

    protected AccelerationResolveContainer Resolver { get; private set; } = null!;

    protected bool IsMoving { get; private set; }

    /// <summary>In metres a second, over the last frame.</summary>
    protected float GroundSpeed { get; private set; }

    private BossEnemy Boss => field ??= Object.GetInParents<BossPatternController>()!.Boss;

    protected override void OnStart()
    {
        Cart.Speed = 0;
        Cart.Place();
        _oldPosition = Cart.Object.Position;
        Boss.Object.SetParent(Cart.Object, keepWorldPose: false);
        Boss.Object.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        Resolver = new AccelerationResolveContainer(this, Alive);
        EventBus.AddListener<BossHelicopterDownEvent>(_ => StopBoss(), Alive);
        EventBus.AddListener<BossDownEvent>(_ => StopBoss(), Alive);
        EventBus.AddListener<BossLevelTimeOutEvent>(_ => StopBoss(), Alive);
        EventBus.AddListener<BossDamageTimeOutEvent>(_ => StopBoss(), Alive);
    }

    protected override void OnLateUpdate()
    {
        if (IsMoving)
            Move();
        if (Time.Delta == 0)
            return;

        GroundSpeed = Vector3.Distance(Cart.Object.Position, _oldPosition) / Time.Delta;
        _oldPosition = Cart.Object.Position;
        if (Boss.IsAlive)
            Boss.GetSkinAnimator()?.SetSpeed(GroundSpeed / AverageSpeed);
    }

    protected abstract void Move();

    protected void StartBoss() => IsMoving = !_isStopped;

    protected void StopBoss()
    {
        IsMoving = false;
        _isStopped = true;
        Cart.Speed = 0;
    }
}
