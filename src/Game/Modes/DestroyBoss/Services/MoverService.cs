/*
 * Keeps a start pose, a finish pose and the elapsed time for each registered mover, and sets its
 * pose anew in every Update. The mover supplies the duration and the curve, and is called back
 * through Finish.
 */
using Vantors.Game.Modes.DestroyBoss.Gameplay;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Carries each mover from one local pose to another. One that has arrived is told so in every frame until it leaves.</summary>
public sealed class MoverService : IDestroyBossService
{
    private readonly Slots<Mover, Move> _datas = new();

    /// <summary>
    /// The start pose is read here, so the object must already stand where its move begins.
    /// </summary>
    public void Register(Mover owner, Vector3 finishPosition, Quaternion finishRotation) =>
        _datas.Add(owner, new Move(owner.Object.LocalPosition, owner.Object.LocalRotation, finishPosition, finishRotation));

    public void Unregister(Mover owner) => _datas.Remove(owner);

    public void Update()
    {
        for (var i = 0; i < _datas.Count; i++)
        {
            if (_datas[i] is not ({ } mover, var move))
                continue;

            // Written back before Finish is called, so that a mover that unregisters there stays
            // out.
            _datas[i] = (mover, move = move with { Elapsed = move.Elapsed + Time.Delta });
            var hasArrived = move.Elapsed >= mover.Time;
            // On arrival the share is exactly 1, whatever the curve says, and a Time of 0 arrives
            // at once without a division. With a Time of 2, the curve is read at 0.25 after 0.5.
            var share = hasArrived ? 1 : mover.Curve.Evaluate(move.Elapsed / mover.Time);
            mover.Object.LocalPosition = Vector3.Lerp(move.StartPosition, move.FinishPosition, share);
            mover.Object.LocalRotation = Quaternion.Slerp(move.StartRotation, move.FinishRotation, share);
            if (hasArrived)
                mover.Finish();
        }
    }

    private readonly record struct Move(
        Vector3 StartPosition, Quaternion StartRotation, Vector3 FinishPosition, Quaternion FinishRotation, float Elapsed = 0);
}
