using Vantors.Game.Services.Pooling;
using Vantors.Game.State;
using Vantors.Game.Tests.LevelFlow;

namespace Vantors.Game.Tests.Characters;

public sealed class BloodTests : LevelTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_killed_gunner_bleeds_like_anybody_unless_blood_is_off(bool isOn)
    {
        Play("default", "guard");
        GlobalSettings.BloodEnabled = isOn;
        Data.SceneLinks.Player.Kill(Vector3.Forward);
        Step(3);

        Assert.Equal(isOn, Scene.FindAll<PoolItemTime>().Any(effect => effect.PoolItemType == PoolItemType.EnemyBlood));
    }

    [Theory]
    [InlineData("alien", true)]
    [InlineData("robot", true)]
    [InlineData("snowman", false)]
    public void A_bonus_level_whose_enemies_have_hit_effects_of_their_own_shows_them(string bonusLevel, bool isShown)
    {
        AcceptBonusLevel(bonusLevel);
        LoadConfiguration();
        Assert.Equal(isShown, GlobalSettings.CanInstantiateBlood());
    }
}
