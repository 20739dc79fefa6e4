/*
 * Wrecks the car when its load explodes, by listening to the explosive from creation until
 * destruction; a truck without an explosive skips both subscribing and unsubscribing.
 */
using Vantors.Game.Characters;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>A truck that is wrecked when its load goes off.</summary>
public sealed class DestructibleTruckCar : DestructibleCar
{
    public Explosive? TruckExplosive { get; init; }

    protected override void OnCreate()
    {
        TruckExplosive?.OnExplode += OnLoadExploded;
        base.OnCreate();
    }

    protected override void OnDestroy() => TruckExplosive?.OnExplode -= OnLoadExploded;

    private void OnLoadExploded() => SetFullDamage(DamageCause.Explosion);
}
