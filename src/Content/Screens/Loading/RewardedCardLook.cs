/*
 * Builds the rewarded card and then mirrors its state on the screen. The static Build puts the
 * card on the root and everything visible on a child, and last adds this behaviour to the root
 * with the widgets that it changes. From then on, each late update copies progress, place and
 * seconds from the card, which owns the countdown; nothing is written back to it.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Publisher;
using Vantors.Game.Ui;

namespace Vantors.Content.Screens.Loading;

/// <summary>The card of a rewarded place: the reward, which shakes harder while a ring and a number count down.</summary>
internal sealed class RewardedCardLook(RewardedCard card, Image ring, Image gift, Label seconds) : Behaviour
{
    /// <summary>Above every screen.</summary>
    private const int SortOrder = 100;

    /// <summary>
    /// A thin band of the same size as the groove, which it covers as it fills.
    /// </summary>
    private static readonly Artwork Countdown = new(new ShapeLayer(Shape.Disc(0, 0, 0.87f).Edge(0.09f), Color.Hex(0xFFF27A), Palette.Best));

    /// <summary>
    /// Zero stands for the empty tag: no number is written until SecondsLeft differs from it.
    /// </summary>
    private int _shownSeconds;

    public static void Build(SceneObject root)
    {
        var card = root.Add<RewardedCard>();
        // A child and not the root itself, so that it can be moved out and outlive the root.
        var screen = root.AddChild("Screen");
        screen.Add(new Canvas { SortOrder = SortOrder });
        var popup = screen.AddPopup("SUPPLY DROP", height: 800, Palette.Rare);
        // Index 1 puts the rays between the dim at 0 and the popup's body, which would otherwise
        // lie beneath them.
        screen.AddRays(Placement.Center(1900, 1900)).Object.SiblingIndex = 1;
        popup.Title.Localised("rewarded_title");
        popup.Close.Clicked += card.Close;
        // Moves the whole child, canvas included, up beside the root to play its farewell.
        card.Closing += () => popup.Animator.Outlive(root);

        var window = popup.Card.AddImage("Window", Panels.Tile(Palette.Plain), Placement.TopStrip(520, 96, 36)).Object;
        window.AddRays(Placement.Center(520, 520), color: Color.White.WithAlpha(0.35f));
        window.AddImage("Groove", Icons.Ring, Placement.Center(420, 420)).Color = Palette.Navy;
        var ring = window.AddWidget("Ring", new Image { Artwork = Countdown }, Placement.Center(420, 420));
        ring.FillDirection = FillDirection.Clockwise;
        ring.FillAmount = 0;
        var gift = window.AddImage("Gift", Icons.Gift, Placement.Center(240, 240, 0, 6));
        window.AddSparkles(Placement.Inset(40));

        var seconds = window.AddTag("Seconds", "", Palette.Best, Placement.Bottom(116, 116, -44));
        popup.Card.AddText("Hint", "Your reward is on its way!", Lettering.Dark(46), Placement.BottomStrip(70, 48, 36))
            .Localised("rewarded_hint");
        root.Add(new RewardedCardLook(card, ring, gift, seconds));
    }

    protected override void OnLateUpdate()
    {
        ring.FillAmount = card.Progress;
        // Looked up every frame, so the place need not be known when the card is built.
        gift.Artwork = RewardAt(card.Place);
        // Grows from 0.85 to 1.1 of its size as progress goes from 0 to 1.
        gift.Object.LocalScale = new Vector3(0.85f + 0.25f * card.Progress);
        // Squaring the progress quickens the swings: 2.5 are done at half way, 10 at the end,
        // where the gift is upright again. The reach grows too, to 5 degrees at half way and
        // towards 10.
        gift.Object.LocalEulerAngles = new Vector3(0, 0, Mathx.Sin(card.Progress * card.Progress * 3600) * 10 * card.Progress);
        // Spares a new string in frames where the number stands. What must move every frame
        // belongs above this.
        if (card.SecondsLeft == _shownSeconds)
            return;

        _shownSeconds = card.SecondsLeft;
        seconds.Text = $"{_shownSeconds}";
    }

    /// <summary>The wardrobes ask for outfits and helicopters from one place, so theirs stays wrapped.</summary>
    private static Artwork RewardAt(string place) => place switch
    {
        OrvaneApp.AD_VIDEO_SKIPLEVEL => Icons.ArrowRight,
        OrvaneApp.AD_VIDEO_MAINMENU_BOOSTER_SHIELD => Icons.Shield,
        OrvaneApp.AD_VIDEO_MAINMENU_BOOSTER_WEAPON => Icons.Gun,
        OrvaneApp.AD_VIDEO_WINSCREEN_GET_CLOTHES => Icons.Shirt,
        OrvaneApp.AD_VIDEO_WINSCREEN_GET_HELICOPTER => Icons.Helicopter,
        OrvaneApp.AD_VIDEO_WINSCREEN_CHEST or OrvaneApp.AD_VIDEO_WINSCREEN_BOSS_CHEST => Icons.Chest,
        OrvaneApp.AD_VIDEO_WINSCREEN_X3 => Icons.Coins,
        OrvaneApp.AD_VIDEO_WINSCREEN_EXTRA_GEARS => Icons.Gear,
        OrvaneApp.AD_VIDEO_BONUSLEVEL => Icons.Star,
        OrvaneApp.AD_VIDEO_ENERGY => Icons.Energy,
        _ => Icons.Gift,
    };
}
