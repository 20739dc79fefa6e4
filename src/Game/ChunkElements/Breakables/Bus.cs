/*
 * Counts the hits that reach ApplyDamage and acts when the total equals one of three thresholds.
 * The first two show an effect on the intact bus through the shared StageEffect; the third ends
 * that effect, spawns the last one, swaps the models and raises the explosion event.
 */
using Vantors.Engine.Collision;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>A bus that smokes, burns and blows up at three totals of hits.</summary>
public sealed class Bus : HitCounter
{
    private readonly StageEffect _effect = new();
    private int _shootCount;
    private bool _isDestroyed;

    public int ShootToFirstStage { get; init; } = 1;

    public int ShootToSecondStage { get; init; } = 1;

    public int ShootToThirdStage { get; init; } = 1;

    public required SceneObject FirstStage { get; init; }

    public required SceneObject SecondStage { get; init; }

    public required PoolItemType ActivationFxFirstStage { get; init; }

    public required PoolItemType ActivationFxSecondStage { get; init; }

    public required PoolItemType ActivationFxThirdStage { get; init; }

    public Explosive? FakeExplosion { get; init; }

    protected override void ApplyDamage()
    {
        if (_isDestroyed)
            return;

        _shootCount++;
        // The thresholds are running totals, not steps, and need to rise: with 3, 6 and 10 the bus
        // blows up on the tenth hit. Of equal thresholds only the first branch runs.
        if (_shootCount == ShootToFirstStage)
            _effect.Show(ActivationFxFirstStage, FirstStage).Forget(this);
        else if (_shootCount == ShootToSecondStage)
            _effect.Show(ActivationFxSecondStage, FirstStage).Forget(this);
        else if (_shootCount == ShootToThirdStage)
            BlowUp().Forget(this);
    }

    private async Task BlowUp()
    {
        // Set before the wait, so hits that land while the effect spawns are no longer counted.
        _isDestroyed = true;
        _effect.End();
        await SecondStage.SpawnEffect(ActivationFxThirdStage).WaitAsync(Alive);
        Object.Get<Collider>()?.Enabled = false;
        FirstStage.SwapFor(SecondStage);
        ShouldExplodeEvent.RaiseFor(FakeExplosion);
    }
}
