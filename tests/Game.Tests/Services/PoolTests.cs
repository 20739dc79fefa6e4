using Vantors.Game.Services.Pooling;

namespace Vantors.Game.Tests.Services;

public sealed class PoolTests : RunTest
{
    private const PoolItemType Kind = PoolItemType.Dust;

    private readonly PoolManager _pool;

    public PoolTests()
    {
        Catalog.AddTemplate("Puff", root => root.Add(new PoolItemTime { LifeTime = 0.1f }));
        Finish(PoolManager.SetPoolConfig(new PoolConfig { PoolItemInfos = [new PoolItemInfo { Type = Kind, Prefab = new("Puff") }] }));
        _pool = new PoolManager();
    }

    [Fact]
    public void An_item_hands_itself_back_outlives_its_parent_and_is_used_again()
    {
        var parent = new SceneObject("parent");
        var first = Finish(PoolManager.SpawnObject(Kind, parent))!;
        StepFor(0.2f);
        Assert.False(first.ActiveSelf);

        parent.DestroyNow();
        Assert.Same(first, Finish(PoolManager.SpawnObject(Kind, Vector3.Up, Quaternion.Identity)));
        Assert.Equal((true, Vector3.Up), (first.ActiveInScene, first.Position));
    }

    [Fact]
    public void An_item_returned_twice_is_handed_to_one_user_only()
    {
        var item = Finish(PoolManager.SpawnObject(Kind))!.Require<IPoolItem>();
        item.ReturnToPool();
        item.ReturnToPool();

        Assert.NotSame(Finish(PoolManager.SpawnObject(Kind)), Finish(PoolManager.SpawnObject(Kind)));
    }

    [Fact]
    public void A_spawn_gives_nothing_for_no_kind_for_a_kind_without_a_template_and_after_the_level()
    {
        Assert.Null(Finish(PoolManager.SpawnObject(PoolItemType.None)));
        Assert.Null(Finish(PoolManager.SpawnObject(PoolItemType.Papers)));
        Assert.Contains("PoolManager can't instantiate Papers: ", Assert.Single(TakeErrors()));

        _pool.DeInit();
        Assert.Null(Finish(PoolManager.SpawnObject(Kind)));
    }
}
