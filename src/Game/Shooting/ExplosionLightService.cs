using Vantors.Game.Services.Pooling;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Game.Shooting;

/// <summary>For levels with many blasts: it lets only one in a while have its lamp.</summary>
public sealed class ExplosionLightService
{
    private const float SecondsBetweenLamps = 2;

    private float? _lastLightTime;

    public void Init() => _lastLightTime = Time.Now;

    public void DeInit() => _lastLightTime = null;

    /// <summary>The effect to show now for a blast that asks for this one.</summary>
    public PoolItemType GetPrefab(PoolItemType targetType)
    {
        if (_lastLightTime is not { } last || UnlitTwinOf(targetType) is not { } unlit)
            return targetType;
        if (Time.Now < last + SecondsBetweenLamps)
            return unlit;

        _lastLightTime = Time.Now;
        return targetType;
    }

    private static PoolItemType? UnlitTwinOf(PoolItemType effect) => effect switch
    {
        BarrelExplosion => BarrelExplosionNoLight,
        BarrelSmallExplosion => BarrelSmallExplosionNoLight,
        C4Explosion => C4ExplosionNoLight,
        _ => null,
    };
}
