using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A fragment that, a little after it appears, is frozen where it lies or taken away if it still moves.</summary>
public sealed class DestroyedPiece : Behaviour
{
    private float _sleepTimeout;

    public required RigidBody PieceRigidbody { get; init; }

    protected override void OnEnable() => _sleepTimeout = IActivatedElement.SleepTimeout;

    protected override void OnUpdate()
    {
        if (!Countdown.RunsOut(ref _sleepTimeout, Time.Delta))
            return;

        if (PieceRigidbody.Velocity.Length() > IActivatedElement.RestingSpeed)
            Object.SetActive(false);
        else
            PieceRigidbody.Freeze();
    }
}
