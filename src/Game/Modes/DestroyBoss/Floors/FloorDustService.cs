/*
 * Remembers the latest falls of street parts in a ring of fixed size, and derives the dust from
 * those that are recent enough. The fall event fills the ring, and the update turns its recent
 * entries into an emission rate and a mean height.
 */
using Vantors.Engine.Drawing.Effects;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>Carries a cloud of dust before the giant, as thick as the street has lately been falling.</summary>
public sealed class FloorDustService : FloorService
{
    /// <summary>
    /// At least one slot is kept, because the length is a divisor in both the rate and the cursor's
    /// wrap.
    /// </summary>
    private readonly (float Time, float Height)[] _falls = new (float, float)[Math.Max(1, Config.FloorDustMaxPartsCount)];
    private int _cursor;
    private ParticleSystem? _dust;

    public override void Init()
    {
        // Marks the slots as infinitely old, so that unused ones are not counted as falls at time
        // zero.
        Array.Fill(_falls, (float.NegativeInfinity, 0));
        EventBus.AddListener<FloorPartFallEvent>(OnFloorPartFall, Scene.Alive);
    }

    public override void RegisterBoss(DestroyBossEnemy boss)
    {
        base.RegisterBoss(boss);
        _dust = Config.FloorDustPrefab?.Instantiate().Require<ParticleSystem>();
    }

    public override void Update()
    {
        var (count, heights) = (0, 0f);
        foreach (var (time, height) in _falls)
        {
            if (time > Time.Now - Config.FloorDustCheckPeriod)
            {
                count++;
                heights += height;
            }
        }

        // With 20 slots, 5 recent falls give a rate of 0.25. Without a giant the rate is 0.
        _dust?.RateScale = Target is null ? 0 : (float)count / _falls.Length;
        if (Target is { } boss && count > 0)
            _dust?.Object.SetPose((boss.Position + boss.Forward * Config.FloorDustDistance) with { Y = heights / count }, boss.Rotation);
    }

    private void OnFloorPartFall(FloorPartFallEvent fall)
    {
        _falls[_cursor] = (Time.Now, fall.Position.Y);
        _cursor = (_cursor + 1) % _falls.Length;
    }
}
