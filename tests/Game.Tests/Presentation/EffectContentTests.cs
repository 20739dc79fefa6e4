using Vantors.Engine.Drawing;
using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Tests.Presentation;

public sealed class EffectContentTests : GameTest
{
    private static readonly Vector3 Place = new(40, 10, 0);

    private readonly DrawList _list = new();

    [Fact]
    public void Every_pooled_effect_shows_at_its_place_returns_and_plays_again()
    {
        var config = Asset.Require<PoolConfig>(PoolConfig.Key);
        Finish(PoolManager.SetPoolConfig(config));
        _ = new PoolManager();

        var kinds = Enum.GetValues<PoolItemType>().Where(kind => Catalog.Contains($"Effects/{kind}")).ToList();
        Assert.NotEmpty(kinds);
        Assert.All(kinds, kind =>
        {
            var first = SpawnAndWatch(kind);
            first.LocalScale = new Vector3(50);
            Assert.Same(first, SpawnAndWatch(kind));
        });
    }

    private SceneObject SpawnAndWatch(PoolItemType kind)
    {
        var effect = Finish(PoolManager.SpawnObject(kind, Place, Quaternion.Yaw(70)))!;
        Step(2);
        _list.CollectWorld(new View(Place + Vector3.Back * 30, Quaternion.Identity, 50, 1));
        var seen = _list.Bounds;
        Assert.True(!seen.IsEmpty && Bounds.Around(Place, new Vector3(10)).Contains(seen.Min) && seen.Size.Length() < 25, $"{seen}");

        StepUntil(() => !effect.ActiveSelf, atMostSeconds: 6);
        return effect;
    }
}
