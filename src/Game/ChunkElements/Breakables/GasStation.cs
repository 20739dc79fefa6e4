/*
 * Answers the first shot or blast, which HitCounter routes alike to ApplyDamage, by switching the
 * colliders off, swapping the stages and asking for the explosion.
 */
using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>A fuel station, which the first hit blows up.</summary>
public sealed class GasStation : HitCounter
{
    private bool _isKilled;

    public required SceneObject FirstStage { get; init; }

    public required SceneObject SecondStage { get; init; }

    public IReadOnlyList<Collider> Colliders { get; init; } = [];

    public Explosive? FakeExplosion { get; init; }

    protected override void ApplyDamage()
    {
        if (_isKilled)
            return;

        // Set before the explosion is asked for, so its blast cannot start this again.
        _isKilled = true;
        Colliders.SwitchOff();
        FirstStage.SwapFor(SecondStage);
        ShouldExplodeEvent.RaiseFor(FakeExplosion);
    }
}
