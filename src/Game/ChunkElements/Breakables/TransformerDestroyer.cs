/*
 * Counts shots and acts at two totals. The first shows an effect at the intact stage; the second
 * starts BlowUp, which ends that effect, waits for the next one to spawn, swaps the stages and
 * then asks for the explosion.
 */
using Vantors.Game.Services.Pooling;
using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>An electrical transformer, which sparks after some shots and blows up after more. Blasts do not harm it.</summary>
public sealed class TransformerDestroyer : Behaviour, IHitTarget
{
    private readonly StageEffect _effect = new();
    private int _totalShootsCount;
    private bool _isKilled;

    public int ShootToFirstStage { get; init; } = 3;

    public int ShootToSecondStage { get; init; } = 5;

    public required SceneObject FirstStage { get; init; }

    public required SceneObject SecondStage { get; init; }

    public required PoolItemType ActivationFxFirstStage { get; init; }

    public required PoolItemType ActivationFxSecondStage { get; init; }

    public Explosive? FakeExplosion { get; init; }

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction)
    {
        if (_isKilled)
            return;

        _totalShootsCount++;
        // Equality makes each total act once. With 3 and 5, shot 3 sparks, shot 4 only counts and
        // shot 5 blows it up. The second total must be the higher one.
        if (_totalShootsCount == ShootToFirstStage)
            _effect.Show(ActivationFxFirstStage, FirstStage).Forget(this);
        else if (_totalShootsCount == ShootToSecondStage)
            BlowUp().Forget(this);
    }

    private async Task BlowUp()
    {
        // Set before the await, so shots that land during the wait are ignored.
        _isKilled = true;
        // This also hides a first effect that is still spawning, once it arrives.
        _effect.End();
        await SecondStage.SpawnEffect(ActivationFxSecondStage).WaitAsync(Alive);
        FirstStage.SwapFor(SecondStage);
        ShouldExplodeEvent.RaiseFor(FakeExplosion);
    }
}
