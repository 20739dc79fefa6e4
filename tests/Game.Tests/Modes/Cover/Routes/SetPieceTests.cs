using Vantors.Content;
using Vantors.Game.ChunkElements.Breakables;

namespace Vantors.Game.Tests.Modes.Cover.Routes;

public sealed class SetPieceTests : ChaseTest
{
    private static readonly string[] Kinds = ["Props/Falling", "Props/Rolling", "Props/Runaway"];

    public static TheoryData<string> SetPieces =>
        [.. GameContent.CreateCatalog().KeysOf<Template>().Where(key => Kinds.Any(key.StartsWith)).Order()];

    [Theory]
    [MemberData(nameof(SetPieces))]
    public void A_set_piece_waits_for_the_hostage_to_pass_and_then_clears_the_road_behind_it(string key)
    {
        var piece = Asset.Require<Template>(key).Instantiate(new Vector3(0, 0, 3), Quaternion.Yaw(-90));
        var crowd = Enumerable.Range(0, 9).Select(i => Chaser(new(i % 3 * 1.5f - 1.5f, 0, -5 - i / 3 * 1.5f))).ToList();
        Assert.Null(piece.GetInChildren<HitHandler>());

        StartRun();
        StepUntil(() => piece.GetInChildren<HitHandler>() is not null);
        piece.GetInChildren<HitHandler>()!.Shoot(0, default, default);
        StepUntil(() => crowd.TrueForAll(chaser => chaser.Enemy.IsKilled));

        Assert.False(Runner.Hostage.IsKilled);
    }
}
