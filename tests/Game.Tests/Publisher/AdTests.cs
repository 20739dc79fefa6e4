/*
 * Checks that ad requests answer their callers the right number of times with the right result.
 * FakeAds stands in for the ad backend and holds back the close callback, so a test decides when
 * an interstitial ends. Rewarded videos are shown as a RewardedCard, whose answers gather in
 * _results in the order they arrive.
 */
using Vantors.Game.Publisher;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Menus;

namespace Vantors.Game.Tests.Publisher;

public sealed class AdTests : RunTest
{
    private readonly List<bool> _results = [];

    /// <summary>
    /// The premium case reports success although no ad is available or asked for: the caller may go
    /// on as if one had been shown.
    /// </summary>
    [Theory]
    [InlineData(true, true, true, true)]
    [InlineData(false, false, true, false)]
    [InlineData(false, true, false, false)]
    [InlineData(false, true, true, true)]
    public void An_interstitial_closes_exactly_once(bool premium, bool available, bool shows, bool expected)
    {
        var ads = new FakeAds { IsAvailable = available, Shows = shows };
        Orvane.Ads = ads;
        if (premium)
            Orvane.enablePremium();
        var closed = 0;

        Assert.Equal(expected, OrvaneWrapper.ShowInterstitial(OrvaneApp.AD_INTERSTITIAL_LEVEL_COMPLETED, () => closed++));
        // A callback is pending only if an ad is really on show. In the other cases the wrapper
        // must have closed by itself, so the count is 1 either way.
        Assert.Equal(!premium && available && shows, ads.Pending is not null);
        ads.Pending?.Invoke();
        Assert.Equal(1, closed);
    }

    [Fact]
    public void The_card_rewards_after_three_seconds_even_in_a_pause_and_refuses_a_second_card()
    {
        var card = ShowCard();
        Time.Scale = 0;
        // The second request is refused at once and adds the first false; the card's own answer
        // comes later.
        OrvaneWrapper.ShowRewarded(OrvaneApp.AD_VIDEO_ENERGY, _results.Add);
        // Game time stands still, so the card has to count real time: 2.9 s is too early, 3.1 s is
        // enough.
        StepFor(2.9f);
        Assert.Equal([false], _results);

        StepFor(0.2f);
        card.Close();
        Step();
        Assert.Equal([false, true], _results);
        Assert.False(card.Exists);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_card_that_goes_early_rewards_nothing(bool withItsScene)
    {
        var card = ShowCard();
        StepFor(1);

        if (withItsScene)
            LeaveScene();
        else
            card.Close();
        // Runs well past the three seconds, so a reward that was still under way would show up in
        // the results.
        StepFor(4);

        Assert.Equal([false], _results);
    }

    [Fact]
    public void An_unavailable_place_never_calls_back()
    {
        // ShowCard has not registered the card's template here, so nothing can be shown, and not
        // even a false is reported.
        OrvaneWrapper.ShowRewarded(OrvaneApp.AD_VIDEO_ENERGY, _results.Add);
        StepFor(4);

        Assert.Empty(_results);
    }

    [Fact]
    public void The_promotion_box_shows_only_when_a_video_is_ready()
    {
        var root = SceneObject.Build("Promotion", null, root => root.Add(new LuremarkPrefab { Box = root.AddChild("Box") }));
        var widget = root.Require<LuremarkPrefab>();
        widget.Show();
        Step(2);
        Assert.False(widget.Box.ActiveSelf);

        // This backend reports the promotion as prepared at once, whereas the one before it left
        // the box hidden.
        Orvane.Ads = new FakeAds();
        widget.Show();
        Step(2);
        Assert.True(widget.Box.ActiveSelf);
    }

    private RewardedCard ShowCard()
    {
        // The template has to be in the catalog before the request, which builds the card from it.
        Catalog.AddTemplate(RewardedCard.TemplateKey, root => root.Add<RewardedCard>());
        OrvaneWrapper.ShowRewarded(OrvaneApp.AD_VIDEO_SKIPLEVEL, _results.Add);
        return Scene.FindFirst<RewardedCard>()!;
    }

    private sealed class FakeAds : LocalAds
    {
        public bool IsAvailable { get; init; }

        public bool Shows { get; init; }

        public Action? Pending { get; private set; }

        public override bool IsInterstitialAvailable(string place, int countdown) => IsAvailable;

        public override bool ShowInterstitial(string place, Action? onClose, int countdown)
        {
            // If the ad does not show, the callback is dropped, and closing is left to the
            // wrapper.
            Pending = Shows ? onClose : null;
            return Shows;
        }

        public override void PlayPromotion(Action onPrepared, Action onError) => onPrepared();
    }
}
