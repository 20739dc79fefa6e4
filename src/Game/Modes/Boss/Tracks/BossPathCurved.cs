using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Modes.Boss.Sequence;

namespace Vantors.Game.Modes.Boss.Tracks;

/// <summary>Walks a giant to its goal by a time for each segment of its path. The level is lost if it gets there.</summary>
public sealed class BossPathCurved : BossPathBase
{
    public PathCurveTrack Track { get; } = new();

    /// <summary>In the cart's units.</summary>
    public float FinishDistance { get; set; }

    public override float Speed => GroundSpeed;

    /// <summary>The way that the path runs where the giant is.</summary>
    public Quaternion Heading => Cart.Path!.RotationAt(Cart.Position, Cart.Units);

    protected override void OnStart()
    {
        base.OnStart();
        Bus.AddListener<BossStartMoveEvent>(_ => StartBoss(), Alive);
    }

    protected override void Move()
    {
        if (!Resolver.CanMove)
            return;

        Track.Update();
        Cart.Position = Cart.Path!.Convert(Track.NativePosition, PathUnits.Native, Cart.Units);
        if (Cart.Position < FinishDistance)
            return;

        StopBoss();
        Bus.Dispatch(new BossModeFinishedPath());
    }
}
