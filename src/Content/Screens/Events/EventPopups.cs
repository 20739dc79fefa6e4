/*
 * Builds the event popup, its announcement and the screen that hands over a wave's prize, and
 * registers them as templates. The two popups share a frame and a poster place, while the prize
 * screen lays its own layers over the whole window. Each builder ends by giving its widgets to a
 * game component. Several widgets are stacked in one place as alternatives, such as money and
 * gears, so the component has to choose what is shown.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Wardrobe.Previews;

namespace Vantors.Content.Screens.Events;

/// <summary>The popups that announce and present an event, and the screen of a wave's prize.</summary>
internal static class EventPopups
{
    private static readonly Placement PosterPlace = Placement.TopStrip(420, 84, 32);

    /// <summary>Where the pieces of a heap lie, from the back; a higher tier has more of them.</summary>
    private static readonly Vector2[] Heap = [new(-78, 54), new(78, 54), new(0, 84), new(-62, -4), new(62, -4), new(0, -20)];

    /// <summary>
    /// Fades in the whole prize but grows only the child named "Body", so the dimming and rays do
    /// not scale. The name has to match the area made in BuildReward. OutBack carries the scale a
    /// little past full size before it settles.
    /// </summary>
    private static readonly AnimatorController PrizeMotion =
        ScreenParts.Appearing("WavePrize", new Pose().Alpha(0).Scale(0.6f, "Body"), seconds: 0.35f, Ease.OutBack);

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Screens/EventPopup", BuildPopup);
        catalog.AddTemplate("Screens/EventAnnouncePopup", BuildAnnouncement);
        catalog.AddTemplate("Screens/EventReward", BuildReward);
    }

    private static void BuildPopup(SceneObject root)
    {
        var popup = root.AddPopup("", height: 1000, Palette.Rare);
        var poster = popup.Card.AddImage("Poster", artwork: null, PosterPlace);
        var figure = poster.Object.AddModel("Outfit", Placement.Inset(110, 6, 110, 14));
        figure.Zoom = 1.06f;
        figure.Object.Add<ShowingOff>();
        var clock = popup.Card.AddCounter("Clock", Icons.Clock, Placement.Top(310, 64, 478, 10)).Aligned(TextAlign.Center);
        popup.Card.AddText("Description", "", Lettering.Dark(44), Placement.TopStrip(110, 562, 70)).Localised("event_description");

        var prize = popup.Card.AddImage("Prize", Panels.Well, Placement.TopStrip(92, 694, 110)).Object;
        // Money and gears use the same place at the left of the prize row, so one of them has to
        // be hidden.
        var iconPlace = Placement.Left(110, 110, 6);
        var cash = prize.AddArea("Money", iconPlace);
        // Sits in the same band as the button below, 124 high and about 50 up, so the hint and the
        // button are alternatives.
        var hint = popup.Card.AddText("Hint", "", Lettering.Dark(38), Placement.BottomStrip(124, 52, 40));
        var button = popup.Card.AddButton("Continue", "", Palette.Reward, Placement.Bottom(420, 124, 50));
        // Covers the clock's place, 468 to 544 against 478 to 542, and starts hidden, so the clock
        // shows first.
        var timeIsUp = popup.Card.AddTag("LastChance", "", Palette.Title, Placement.Top(380, 76, 468));
        // Containers are passed where a whole piece is switched: the parents of the clock and of
        // the last chance label carry their plates. The figure's template is required while the
        // popup is being built, so it must be available by then.
        root.Add(new EventPopup
        {
            ButtonClose = popup.Close,
            ButtonCloseAnimator = popup.Close.Object.Animate(Motions.Button),
            ContinueButton = button,
            ContinueButtonText = button.Caption,
            InfoText = hint.Localised("event_hint").Object,
            HeaderText = popup.Title,
            TimerIcon = clock.Object.Parent!,
            TimerText = new ClockFace(clock),
            LastChanceObject = timeIsUp.Localised("event_last_chance").Object.Parent!.Hidden(),
            EventOverRibbon = AddFarewell(popup.Card),
            DummyParent = figure.Stage,
            DummyTemplate = Asset.Require<Template>(CharacterSkinDummy.TemplateKey),
            MoneyObjects =
            [
                poster.Object.AddImage("Coins", Icons.OpenChest, Placement.Center(230, 230, 0, -30)).Object.Hidden(),
                cash.AddImage("Coin", Icons.Coin, Placement.Inset(8)).Object,
                cash.AddImage("Coins", Icons.Coins, Placement.Fill).Object,
            ],
            RewardTypeText = prize.AddText("Text", "", Lettering.Dark(54), Placement.Inset(120, 0, 24, 0)),
            Icon = poster,
            GearsRewardGo = prize.AddImage("Gears", Icons.Gear, iconPlace).Object,
            MoneyRewardGo = cash,
        }).RegisterScreenAnimator(popup.Animator);
    }

    /// <summary>Lies over the call to play and the prize, which no longer hold.</summary>
    private static SceneObject AddFarewell(SceneObject card)
    {
        // Spans 564 to 800 from the card's top, over the description and the prize row, which ends
        // at 786. The button on a card of 1000 starts at 826 and stays clear.
        var sheet = card.AddImage("Over", Panels.Well, Placement.TopStrip(236, 564, 32)).Object;
        sheet.AddText("Text", "", Lettering.Dark(50), Placement.Inset(24)).Localised("event_over");
        return sheet.Hidden();
    }

    private static void BuildAnnouncement(SceneObject root)
    {
        var popup = root.AddPopup("", height: 720, Palette.Rare);
        var poster = popup.Card.AddImage("Poster", artwork: null, PosterPlace);
        poster.Object.AddImage("Gift", Icons.Gift, Placement.Center(190, 190, 0, 10)).Object.Animate(Motions.Bob);
        poster.Object.AddSparkles(Placement.Inset(40));
        root.Add(new EventAnnouncePopup
        {
            Image = poster,
            Header = popup.Title,
            Description = popup.Card.AddText("Description", "", Lettering.Dark(56), Placement.BottomStrip(150, 46, 44)),
            ButtonClose = popup.Close,
        }).RegisterScreenAnimator(popup.Animator);
    }

    private static void BuildReward(SceneObject root)
    {
        // Everything visible goes under this one area, because the opening motion plays on it. The
        // layers are added from back to front, with the body last so that rays and confetti stay
        // behind it.
        var prize = root.Place(Placement.Fill).AddArea("Prize", Placement.Fill);
        prize.AddDim();
        prize.AddRays(Placement.Center(1700, 1700, 0, 20), Placement.Center(1300, 1300, 0, 20));
        prize.AddConfetti();
        var body = prize.AddArea("Body", Placement.Fill);

        // Side by side in a wide window: the part spans -480 to 40 and the amount 80 to 480. In a
        // tall one they stack, from -30 up to 370 and from -345 up to -55.
        var part = AddShelf(body, "Part", Palette.Rare, Placement.Center(520, 500, -220, 0), Placement.Center(520, 400, 0, 170));
        var amount = AddShelf(body, "Amount", Palette.Plain, Placement.Center(400, 500, 280, 0), Placement.Center(520, 290, 0, -200));
        var view = part.AddModel("Model", Placement.Inset(40));
        view.Object.Add<ShowingOff>();
        part.AddSparkles(Placement.Inset(30));
        var completed = body.AddTag("Completed", "", Palette.Rare, Placement.Top(560, 70, 206), Placement.Top(560, 62, 180));
        // Money has a heap on both shelves. The one on the part's shelf stands where the model
        // would be, so it and the model are alternatives.
        prize.Animate(PrizeMotion).OutliveOnClose(root.Add(new EventRewardScreen
        {
            WaveText = body.AddRibbon("Title", "", Palette.Reward, Placement.Top(800, 150, 46), Placement.Top(625, 150, 46).Scaled(0.8f)),
            DescriptionText = body.AddText("Description", "", Lettering.White(54), Placement.Bottom(680, 70, 200)),
            ContinueButton = body.AddButton("Continue", "", Palette.Reward, Placement.Bottom(480, 136, 46)).Localised("winscreen_continue"),
            EventCompletedRibbon = completed.Localised("event_completed").Object.Parent!,
            RewardSlot = view.Stage,
            MoneyIcon = AddHeaps(amount, "Money", Icons.Coin),
            GearsIcon = AddHeaps(amount, "Gears", Icons.Gear),
            MoneyInsteadSkinIcon = AddHeaps(part, "Money", Icons.Coin),
        }));
    }

    private static SceneObject AddShelf(SceneObject body, string name, Color color, Placement place, Placement tall) =>
        body.AddImage(name, Panels.Tile(color, radius: 44), place, tall).Object;

    /// <summary>
    /// Builds three heaps of 1, 3 and 6 pieces in the same spot, ordered from the smallest, with
    /// one count beneath them. The whole is returned hidden, and the component gets the heaps as a
    /// list to pick from.
    /// </summary>
    private static EventRewardScreenIcon AddHeaps(SceneObject shelf, string name, Artwork piece)
    {
        var root = shelf.AddArea(name, Placement.Center(360, 400), Placement.Center(360, 400).Scaled(0.72f));
        return root.Add(new EventRewardScreenIcon
        {
            RewardIcons = [AddHeap(1), AddHeap(3), AddHeap(Heap.Length)],
            RewardCountText = root.AddText("Count", "", Lettering.Gold(110), Placement.BottomStrip(120, 6)),
        }).Hidden();

        SceneObject AddHeap(int count)
        {
            var heap = root.AddArea($"Heap{count}", Placement.Fill).Animate(Motions.Bob).Object;
            // Takes pieces from the end of the list, so small heaps keep the front ones: a count
            // of 1 gives (0, -20), and 3 adds the pair at -62 and 62. A count above Heap.Length
            // would throw. The 30 lifts the pieces clear of the count's text.
            foreach (var spot in Heap[^count..])
                heap.AddImage("Piece", piece, Placement.Center(160, 160, spot.X, spot.Y + 30));
            return heap;
        }
    }
}
