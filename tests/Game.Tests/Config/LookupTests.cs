using Vantors.Engine.Navigation;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Config.Events;
using Vantors.Game.Config.Tuning;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Config;

public sealed class LookupTests : GameTest
{
    [Fact]
    public void An_unknown_gun_or_helicopter_heals_the_saved_values()
    {
        var guns = new WeaponCustomizationConfig { SkinInfos = [new() { Id = 4 }, new() { Id = 19 }] };
        var helicopters = new HelicopterCustomizationConfig { SkinInfos = [new() { Id = 1 }, new() { Id = 2 }], DefaultSkinId = 2 };

        Assert.Equal((4, 1), (guns.GetSkinInfo(4)!.Id, helicopters.GetSkinInfo(1)!.Id));
        Assert.Null(Var.GetOwnedWeapons());

        for (var i = 0; i < 2; i++)
            Assert.Equal((19, 2), (guns.GetSkinInfo(77)!.Id, helicopters.GetSkinInfo(77)!.Id));

        Assert.Equal([19], Var.GetOwnedWeapons()!);
        Assert.Equal([2], Var.GetOwnedHelicopters());
        Assert.Equal((-1, 2), (Var.WeaponSkinInfoId, Var.HelicopterSkinInfoId));
    }

    [Fact]
    public void Only_a_lookup_by_id_and_type_puts_the_default_outfit_part_on()
    {
        var outfits = DataFile.Read<CharacterCustomizationConfig>("""
            { "skinInfos": [
              { "id": 9, "type": "Head", "material": "Outfits/Pirate.mat" },
              { "id": 2, "type": "Body", "material": "Outfits/Plain.mat" },
              { "id": 1, "type": "Head", "material": "Outfits/Plain.mat" } ] }
            """);

        Assert.Equal(["Pirate", "Plain"], outfits.GetSkinSetsNames());
        Assert.Equal((9, 2), (outfits.GetSkinInfo(SkinType.Head, "Pirate")!.Id, outfits.GetSkinInfo(SkinType.Body, "Pirate")!.Id));
        Assert.Null(outfits.GetRandomSkinInfo(SkinType.Legs));
        Assert.Null(outfits.GetSkinInfo(77));
        Assert.Null(Var.GetOwnedCharacters());

        Assert.True(outfits.GetSkinInfo(77, SkinType.Body)!.IsSelected());
        Assert.Equal((-1, 2), (Var.CharacterHeadSkinInfoId, Var.CharacterBodySkinInfoId));
        Assert.Equal([2], Var.GetOwnedCharacters()!);
    }

    [Fact]
    public void The_first_record_stands_in_for_an_unknown_one()
    {
        var events = new EventTypeConfig { Types = [new() { Type = "neon", Title = "first" }, new() { Type = "toys", Title = "second" }] };
        var bosses = new EventTypeBossConfig { Types = [new() { BossId = "a", Icon = "first" }, new() { BossId = "b", Icon = "second" }] };
        var cottages = new CottagesConfig { Points = [new() { Position = Vector3.One }, new()] };

        Assert.Equal(("second", "second", "first"), (events.GetTitle("toys"), bosses.GetIcon("b"), bosses.GetIcon("c")));
        Assert.Empty(TakeErrors());

        Assert.Equal(("first", Vector3.One), (events.GetTitle("robots"), cottages.GetPosition(2)));
        Assert.Collection(
            TakeErrors(),
            error => Assert.Contains("robots", error),
            error => Assert.Contains("Unknown cottage points by index: 2", error));
    }

    [Theory]
    [InlineData(new[] { 1, 2, 3 }, 4)]
    [InlineData(new[] { 0, 1, 2 }, 4)]
    [InlineData(new[] { 4, 5 }, 3)]
    [InlineData(new[] { 3, 4 }, 5)]
    public void New_navigation_data_gets_a_free_number_and_keeps_it(int[] taken, int expected)
    {
        var links = new CoverModeLinks();
        links.NavMeshLinks.AddRange(taken.Select(id => new CoverModeLinks.NavMeshDataLink { Id = id, NavMeshData = new() }));
        var data = new NavMeshSettings { AgentRadius = 1 };

        Assert.Equal((expected, expected), (links.GetNavMeshDataId(data), links.GetNavMeshDataId(data)));
        Assert.Same(data, links.GetNavMeshData(expected));
    }

    [Fact]
    public void Links_are_equal_by_kind_and_path_and_load_by_their_key()
    {
        const string Path = "Assets/DynamicContent/ChunksData/roof.bytes";
        Catalog.Add("ChunksData/roof.bytes", () => new TextAsset("roof", ""));
        var link = new TextAssetLink(Path);

        Assert.Single(new HashSet<object> { link, new TextAssetLink(Path) });
        Assert.False(link.Equals(new MaterialLink(Path)));
        Assert.Equal("roof", link.GetName());
        Assert.Same(Finish(link.LoadAsync()), new TextAssetLink("ChunksData/roof.bytes").Load());

        Assert.Null(new TextAssetLink().Load());
        Assert.Null(new TextAssetLink("ChunksData/absent.bytes").Load());
        Assert.Throws<AssetException>(() => Finish(new TextAssetLink().LoadAsync()));
    }
}
