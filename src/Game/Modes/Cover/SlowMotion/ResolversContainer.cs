using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Services;
using Vantors.Game.Shooting;

namespace Vantors.Game.Modes.Cover.SlowMotion;

/// <summary>Turns the dramatic moments of a level into resolvers, and keeps each until it has run out.</summary>
public sealed class ResolversContainer
{
    private readonly List<ITimescaleResolver> _resolvers = [];

    public ResolversContainer(CancellationToken owner)
    {
        var bus = GlobalEventDispatcher.Instance;
        bus.AddListener<BulletCollideObjectEvent>(OnBulletCollide, owner);
        owner.Register(() => _resolvers.ForEach(resolver => resolver.Stop()));
    }

    public bool IsEmpty => _resolvers.Count == 0;

    public float LowestTimescale => Lowest(static resolver => resolver.Resolve());

    public float LowestTimescaleForCamera => Lowest(static resolver => resolver.GetTimescaleForCamera());

    public void Add(ITimescaleResolver resolver) => _resolvers.Add(resolver);

    public void Update()
    {
        for (var i = _resolvers.Count - 1; i >= 0; i--)
        {
            _resolvers[i].Update();
            if (!_resolvers[i].IsCompleted)
                continue;

            _resolvers[i].Stop();
            _resolvers.RemoveAt(i);
        }
    }

    private float Lowest(Func<ITimescaleResolver, float> scaleOf)
    {
        var lowest = 1f;
        foreach (var resolver in _resolvers)
            lowest = MathF.Min(lowest, scaleOf(resolver));
        return lowest;
    }

    private void OnBulletCollide(BulletCollideObjectEvent hit)
    {
        if (hit.Other.Get<Explosive>() is { } explosive)
            OnExplosion(explosive.SlowTime, explosive.CoverModeTimescaleCurve);
    }

    private void OnExplosion(bool slowsTime, AnimationCurve curve)
    {
        if (slowsTime && RemoteConfigWrapper.CoverModeExplosionSlowdown)
            Add(new CurveResolver(curve));
    }
}
