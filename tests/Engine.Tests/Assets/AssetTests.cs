namespace Vantors.Engine.Tests.Assets;

public sealed class AssetTests : RunTest
{
    [Theory]
    [InlineData("../secret.json", true)]
    [InlineData("Configs/../../secret.json", true)]
    [InlineData("/etc/passwd", true)]
    [InlineData("C:/secret.json", true)]
    [InlineData("Configs\\levels.json", true)]
    [InlineData("Configs/missing.json", false)]
    public void A_key_without_an_asset_is_refused_by_name(string key, bool leadsOutside)
    {
        Assert.Contains(key, Assert.Throws<AssetException>(() => Finish(Asset.LoadAsync<TextAsset>(key))).Message);
        Assert.Null(Asset.Load<TextAsset>(key));
        Assert.Equal(leadsOutside ? 1 : 0, TakeErrors().Count(error => error.Contains(key)));
    }

    [Fact]
    public void An_owned_load_ends_with_its_owner()
    {
        Catalog.Add("Slow", () => new TextAsset("Slow", []));
        Catalog.Latency = _ => 3;
        using var owner = new CancellationTokenSource();
        var load = Asset.LoadAsync<TextAsset>("Slow", owner.Token);

        owner.Cancel();
        Step(5);

        Assert.True(load.IsCanceled);
    }

    [Fact]
    public void A_key_gives_the_same_object_at_once_until_it_is_released()
    {
        Catalog.Add("note.txt", () => new TextAsset("note", "hello"));
        var load = Asset.LoadAsync<TextAsset>("note.txt");

        Assert.True(load.IsCompletedSuccessfully);
        Assert.Same(Finish(load), Asset.Load<TextAsset>("note.txt"));
        Asset.Release("note.txt");
        Assert.NotSame(Finish(load), Asset.Load<TextAsset>("note.txt"));
    }

    [Fact]
    public void A_template_that_arrives_after_its_parent_has_gone_makes_nothing()
    {
        var made = 0;
        Catalog.AddTemplate("Crate", _ => made++);
        Catalog.Latency = _ => 3;
        var parent = new SceneObject("parent");
        var load = Asset.InstantiateAsync("Crate", parent);

        parent.Destroy();
        Step(5);

        Assert.True(load.IsCanceled);
        Assert.Equal(0, made);
    }
}
