using Vantors.Game.Utilities;

namespace Vantors.Game.Tests.Utilities;

public sealed class UtilityTests : RunTest
{
    [Theory]
    [InlineData(0, "0", "")]
    [InlineData(1234, "1230", "1 234")]
    [InlineData(12_345, "12.3K", "12 345")]
    [InlineData(999_999, "999K", "999 999")]
    [InlineData(1_000_000, "1M", "1 000 000")]
    [InlineData(int.MaxValue, "2.14B", "2 147 483 647")]
    public void Amounts_are_shortened_or_grouped(int amount, string shortened, string grouped) =>
        Assert.Equal((shortened, grouped), (amount.ToShortNumberString(), amount.ToMoneyString()));

    [Fact]
    public void Shifting_keeps_repeated_values() => Assert.Equal([2, 1, 1], ArrayExtensions.ShiftLeft([1, 2, 1], 1));

    [Fact]
    public void A_full_path_drops_the_instance_suffix_of_ancestors_only() =>
        Assert.Equal("Level/Enemy/Hand(Clone)", new SceneObject("Level").AddChild("Enemy(Clone)").AddChild("Hand(Clone)").GetFullPath());
}
