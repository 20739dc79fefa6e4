/*
 * Tests the overlays that lie over the whole game, the loading screens and the rewarded card, for
 * coverage in windows of several shapes and for the card's two outcomes. The card is driven
 * through LocalAds, which reports true or false to a callback.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Engine.Screens;
using Vantors.Game.Publisher;
using Vantors.Game.Startup;
using Vantors.Game.Ui;

namespace Vantors.Game.Tests.Ui;

public sealed class CommonScreenTests : GameTest
{
    [Theory]
    [InlineData(RewardedCard.TemplateKey)]
    [InlineData(SceneLoader.TemplateKey)]
    [InlineData(SceneLoaderWithProgress.TemplateKey)]
    public void An_overlay_covers_every_window_and_cuts_off_no_text(string key)
    {
        var overlay = Asset.Require<Template>(key).Instantiate();
        foreach (var (width, height) in new[] { (1280, 720), (720, 1280), (2560, 1080), (900, 900) })
        {
            Display.Resize(width, height);
            StepFor(0.5f);

            Assert.Empty(Label.FindCutOff());
            // A hit near the very corner of the window shows that the overlay reaches the edge and
            // takes the pointer there.
            Assert.True(ScreenPointer.HitAt(Vector2.One)?.IsAtOrBelow(overlay));
        }
    }

    [Fact]
    public void The_cross_of_the_rewarded_card_gives_the_reward_up_and_makes_way_at_once()
    {
        var (ads, results) = (new LocalAds(), new List<bool>());
        // The card has to run and answer while the game is paused.
        Time.Scale = 0;
        ads.ShowRewarded("place", results.Add);
        StepFor(1);

        Controls.Queue.Click(Assert.Single(ScreenPointer.PressableButtons()).Point);
        Step(3);
        Assert.Equal([false], results);
        // The card's canvas still exists at this point but no longer catches the pointer, so play
        // is not blocked while it goes away.
        Assert.NotNull(Scene.FindFirst<Canvas>());
        Assert.Null(ScreenPointer.HitAt(Display.Size / 2));

        ads.ShowRewarded("place", results.Add);
        StepFor(RewardedCard.Duration + 1);
        Assert.Equal([false, true], results);
        Assert.Null(Scene.FindFirst<Canvas>());
    }
}
