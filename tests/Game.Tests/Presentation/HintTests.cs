using Vantors.Engine.Collision;
using Vantors.Engine.Screens;
using Vantors.Game.ChunkElements.Killing;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.State;

namespace Vantors.Game.Tests.Presentation;

public sealed class HintTests : FightTest
{
    private static GameHintCollector Collector => Scene.FindFirst<GameHintCollector>()!;

    private static string Banner => Collector.GlobalHint.Animator.IsInState(GameHint.FinishedState) ? "" : Collector.GlobalHint.Text.Text;

    [Theory]
    [InlineData(GameHintType.Kill, "", "DOUBLE KILL!", "TRIPLE KILL!", "KILLING SPREE!")]
    [InlineData(GameHintType.Explode, "", "", "RAMPAGE!")]
    [InlineData(GameHintType.Hostage, "DON'T SHOOT HOSTAGES!")]
    [InlineData(GameHintType.CoverTrapKill, "")]
    public void A_chain_earns_its_banners_and_starts_again_after_a_gap(GameHintType report, params string[] banners)
    {
        StartFight();
        foreach (var banner in banners.Concat(banners))
        {
            GameHintCollector.ShowHint(report, Guard.Center);
            Step(3);
            Assert.Equal(banner, Banner);
            if (banner == banners[^1] && banner != "")
                StepUntil(() => Banner == "", 3);
        }
    }

    [Fact]
    public void A_blast_that_earns_two_banners_shows_only_the_second()
    {
        StartFight();
        GameHintType[] reports = [GameHintType.Kill, GameHintType.Kill, GameHintType.Explode, GameHintType.Explode, GameHintType.Explode];
        Array.ForEach(reports, report => GameHintCollector.ShowHint(report, Guard.Center));
        Step();
        Assert.True(Collector.GlobalHint.Animator.IsInState(GameHint.Show2Trigger));
    }

    [Fact]
    public void A_head_shot_floats_over_its_place_and_smiles_replace_all_words()
    {
        StartFight();
        GameHintCollector.ShowHint(GameHintType.HeadShot, Guard.Center);
        var floating = Assert.Single(Collector.SingeHintRoot.Children);
        Assert.True(Vector2.Distance(View.WorldToScreen(Guard.Center).XY, Canvas.ToScreen(floating.Position.XY)) < 1);
        GameHintCollector.DestroyHintsByType(GameHint.HintType.HeadShot);

        GlobalSettings.UseSmileHints = true;
        foreach (var report in new[] { GameHintType.HeadShot, GameHintType.Kill, GameHintType.Kill })
            GameHintCollector.ShowHint(report, Guard.Center);
        StepFor(0.6f);
        Assert.Equal("", Banner);
        Assert.Equal([true, true], Collector.SingeHintRoot.GetAllInChildren<GameHint>().Select(hint => hint.Face.Artwork is not null));

        StepFor(10);
        Assert.Empty(Collector.SingeHintRoot.Children);
    }

    [Fact]
    public void A_prop_earns_its_banner_for_enough_kills_in_its_first_window_only()
    {
        StartFight();
        var rule = new SingleHint(KillingObjectType.Trap, 2, GameHintType.Hostage);
        new SceneObject("Hints").Add(new KillingObjectsHintLogic { HintsSettings = [rule] });
        var (first, second) = (AddTrap(), AddTrap());
        Step();
        foreach (var (trap, kills, isPraised) in new[] { (first, 1, false), (first, 2, false), (second, 2, true) })
        {
            for (var i = 0; i < kills; i++)
                EventBus.Dispatch(new KillingObject.CharacterAffectedByKillingObjectEvent(Guard, trap, false));
            StepFor(0.5f);
            Assert.Equal(isPraised, Banner != "");
        }

        static KillingObject AddTrap() => new SceneObject("Trap").Add(new StillTrap { ObjectType = KillingObjectType.Trap });
    }

    private sealed class StillTrap : KillingObject
    {
        protected override bool CanHandleTrigger() => false;

        protected override Vector3 GetKillImpulseDirection(Collider other) => Vector3.Up;
    }
}
