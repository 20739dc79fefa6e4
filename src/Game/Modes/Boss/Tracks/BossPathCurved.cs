using Vantors.Engine.Cameras.Rails;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Boss.Sequence;

namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>Walks a giant to its goal by a time for each segment of its path. The level is lost if it gets there.</summary>
public sealed class BossPathCurved : BossPathBase
{
    private float _startGameTime;

    public PathCurveTrack Track { get; } = new();

    /// <summary>In the cart's units.</summary>
    public float FinishDistance { get; set; }

    /// <summary>The real seconds between the start of the intro and that of the walk, once it has begun.</summary>
    public float StartMoveOffsetTime { get; private set; }

    public override float Speed => GroundSpeed;

    private CameraPath Path => Cart.Path!;

    public float GetPathPosition() => Cart.Position;

    /// <summary>This cart has no speed of its own, so that is the way that the path runs where the giant is.</summary>
    public Quaternion GetRotationByTime(float seconds) => Path.RotationAt(Cart.Position + Cart.Speed * seconds, Cart.Units);

    /// <summary>The seconds of walking up to a position in the cart's units.</summary>
    public float GetTimeByPositoin(float position) => Track.GetTimeByPosition(Path.Convert(position, Cart.Units, PathUnits.Native));

    /// <param name="time">Seconds since the start of the intro.</param>
    public float GetPathPositionAtTime(float time) => InCartUnits(Track.GetPositionByTime(MathF.Max(0, time - StartMoveOffsetTime)));

    public Vector3 GetPositionAtTime(float time) => Path.PositionAt(GetPathPositionAtTime(time), Cart.Units);

    /// <summary>Where the giant will be in some seconds from now, if nothing holds it.</summary>
    public Vector3 GetPositionOverTime(float seconds) => Path.PositionAt(InCartUnits(Track.EvaluatePositionOverTime(seconds)), Cart.Units);

    protected override void OnStart()
    {
        base.OnStart();
        EventBus.AddListener<StartGameAnimationTriggeredEvent>(_ => _startGameTime = Time.UnscaledNow, Alive);
        EventBus.AddListener<BossStartMoveEvent>(OnStartMove, Alive);
    }

    protected override void Move()
    {
        if (!Resolver.CanMove)
            return;

        Track.Update();
        Cart.Position = InCartUnits(Track.NativePosition);
        if (Cart.Position < FinishDistance)
            return;

        StopBoss();
        EventBus.Dispatch(new BossModeFinishedPath());
    }

    private void OnStartMove(BossStartMoveEvent _)
    {
        StartMoveOffsetTime = Time.UnscaledNow - _startGameTime;
        StartBoss();
    }

    private float InCartUnits(float native) => Path.Convert(native, PathUnits.Native, Cart.Units);
}
