/*
 * Builds the gun shop shown in the win screen's reward column, and the separate tutorial screen
 * about gears. Add makes one plate with two guns, one with a single gun and one that says the guns
 * are sold out, all at the same place and hidden, and gives them to a WeaponShop component.
 * AddPlate divides its card into slots, and AddSlot joins a gun's showcase to its buy buttons and
 * its bought state. BuildGearsTutorial fills a screen root with a backdrop and a body, which are
 * animated apart so that the backdrop can outlast the body.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Presentation.Relays;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Results.Shop;

namespace Vantors.Content.Screens.Results;

/// <summary>The gun shop's plates, and the card that explains gears.</summary>
internal static class ShopLook
{
    /// <summary>
    /// Shared by all three plates, which therefore cover one another and are meant to be shown one
    /// at a time.
    /// </summary>
    private static readonly Placement PlatePlace = Placement.TopStrip(456);
    private static readonly AnimatorController TutorialMotion = MakeTutorialMotion();
    private static readonly AnimatorController BackdropMotion = MakeBackdropMotion();

    /// <summary>A turntable, seen a little from above.</summary>
    private static readonly Artwork Turntable = new(
        new ShapeLayer(Shape.Oval(0, -0.08f, 0.92f, 0.2f), Palette.Slate, Palette.Navy) { Outline = 0.03f },
        new ShapeLayer(Shape.Oval(0, 0, 0.92f, 0.2f), Palette.Mist, Color.White) { Outline = 0.02f });

    public static WeaponShop Add(SceneObject column)
    {
        // The plates take the upper 456 of these 618 units, which leaves the foot of the area to
        // the exit button.
        var root = column.AddArea("WeaponShop", Placement.TopStrip(618));
        return root.Add(new WeaponShop
        {
            TwoSlotsPlate = AddPlate(root, "TwoSlots", Palette.Plain, Palette.Rare),
            OneSlotPlate = AddPlate(root, "OneSlot", Palette.Plain),
            ComingSoonPlate = AddComingSoon(root),
            NoThanksButton = AddExit(root).Hidden(),
        }).Hidden();
    }

    public static void BuildGearsTutorial(SceneObject root)
    {
        // Backdrop and body are siblings, so the body can shrink and fade away while the backdrop
        // stays as it is.
        var backdrop = root.Place(Placement.Fill).AddArea("Backdrop", Placement.Fill);
        backdrop.AddLessonBackdrop();
        var body = root.AddArea("Body", Placement.Fill);
        body.AddRibbon("Title", "", Palette.Rare, Placement.Center(520, 120, 0, 450)).Localised("gears_tutor_title");
        body.AddImage("Gear", Icons.Gear, Placement.Center(360, 360, 0, 140)).Object.Animate(Motions.Bob);
        body.AddSparkles(Placement.Center(560, 460, 0, 140));
        var card = body.AddCard("Card", Placement.Center(640, 220, 0, -200));
        // The screen component is added first and then passed to OutliveOnClose, which ties the
        // backdrop's end to that screen's closing.
        backdrop.Animate(BackdropMotion).OutliveOnClose(root.Add(new GearsTutorialScreen
        {
            DescriptionText = card.AddText("Description", "", Lettering.Dark(56), Placement.Inset(36, 16, 36, 32)),
            ContinueButton = body.AddButton("Continue", "", Palette.Reward, Placement.Center(480, 140, 0, -420)).Localised("continue"),
            Animator = body.Animate(TutorialMotion),
            AnimationEventHandler = body.Add<AnimationEventHandler>(),
        }));
    }

    /// <summary>This is the way on after most levels, so it is the screen's one green button.</summary>
    private static ButtonNoThanks AddExit(SceneObject shop)
    {
        var button = shop.AddButton("NoThanks", Icons.Play, "", Palette.Reward, Placement.Bottom(600, 134, 8));
        var small = button.Content.AddText("Small", "", Lettering.On(Palette.Reward, 40), Placement.Fill);
        // Sets the button pulsing from the start, without waiting for other code to switch it on.
        button.Object.Animate(Motions.Button).SetBool(ButtonParameters.IsPump, true);
        return button.Object.Add(new ButtonNoThanks { Button = button, BigLabel = button.Caption, SmallLabel = small });
    }

    /// <summary>
    /// The number of colours is the number of slots. One colour makes a gun stand alone, which
    /// changes the layout of its tile and its buttons.
    /// </summary>
    private static WeaponShopPlate AddPlate(SceneObject shop, string name, params Color[] colors)
    {
        var card = shop.AddCard(name, PlatePlace);
        var (row, animator) = (card.AddArea("Slots", Placement.Inset(24, 24, 24, 38)), card.Animate(Motions.PopUp));
        // Column shares out the gap evenly: with two slots and a gap of 22, each gives up 11 on
        // its inner side, while a single slot keeps the full width. The query is lazy, and its
        // slots are built when the list below is filled. Enumerating it a second time would add
        // them all again.
        var slots = colors.Select((color, i) =>
            AddSlot(row.AddArea($"Slot{i}", ResultParts.Column(i, colors.Length, 22)), color, animator, isAlone: colors.Length == 1));
        return card.Add(new WeaponShopPlate { Slots = [.. slots] }).Hidden();
    }

    /// <summary>A gun alone on its plate has its name beside it, and so the tile's whole height.</summary>
    private static (ModelView Gun, Label Name) AddShowcase(SceneObject slot, Color color, bool isAlone)
    {
        // The tile stops 128 above the foot of the slot, where the price strip of 110 goes.
        var tile = slot.AddImage("Tile", Panels.Tile(color), Placement.Inset(0, 0, 0, 128)).Object;
        var stand = tile.AddArea("Stand", isAlone ? Placement.Inset(240, 0, 10, 0) : Placement.Fill);
        stand.AddRays(Placement.Center(300, 300), color: Color.White.WithAlpha(0.3f));
        stand.AddImage("Turntable", Turntable, Placement.Bottom(250, 250, -76));
        // With two guns the name lies across the top of the tile, so the model starts 52 down
        // instead of 4.
        var view = stand.AddModel("Gun", Placement.Inset(4, isAlone ? 4 : 52, 4, 22));
        view.Yaw = 95;
        view.Pitch = 8;
        view.Zoom = 1.06f;
        view.Object.Add(new ShowingOff { BestSides = 2, SecondsPerTurn = 10 });
        // A lone gun's name gets two placements, one for wide windows and one for tall ones.
        return (view, isAlone
            ? tile.AddText("Name", "", Lettering.On(color, 68), Placement.Left(280, 90, 50), Placement.Left(220, 90, 26))
            : tile.AddText("Name", "", Lettering.On(color, 46), Placement.TopStrip(56, 10, 18)));
    }

    private static WeaponShopSlot AddSlot(SceneObject slot, Color color, Animator plateAnimator, bool isAlone)
    {
        var (view, name) = AddShowcase(slot, color, isAlone);
        // A lone slot is as wide as the whole row, so its button and its done label are drawn in
        // from the sides. Of two slots, each uses its full width.
        var buttonInset = isAlone ? 130 : 0;
        var place = slot.AddArea("Price", Placement.BottomStrip(110, 0, buttonInset));
        var forSale = place.AddArea("ForSale", Placement.Fill);
        // This button and the one with gears fill the same place and both start hidden. The slot
        // component decides which of them a gun needs.
        var buy = forSale.AddButton("Buy", "", Palette.Best, Placement.Fill).Hidden();
        buy.Object.Animate(Motions.Button);
        var buyWithGears = forSale.AddBlankButton("BuyWithGears", Palette.Best, Placement.Fill).Hidden();
        var prices = buyWithGears.Content.AddArea("Prices", Placement.Inset(14, 0, 14, 2));
        var style = Lettering.On(Palette.Best, 46);
        var bought = slot.AddArea("Bought", Placement.Fill);
        bought.AddSparkles(Placement.Inset(0, 0, 0, 128));
        bought.AddDoneLabel("Equipped", "winscreen_equipped", Placement.BottomStrip(88, 12, buttonInset)).Animate(Motions.Swap);
        // The slot starts out for sale. The sparkles and the done label wait in this inactive
        // branch until the gun is bought.
        bought.SetActive(false);
        // The coin price has two labels, one on each button, so both are listed in BuyTextFields.
        // The gear price exists only on the second.
        var offer = slot.Add(new WeaponShopSlot
        {
            DefaultState = forSale,
            BoughtState = bought,
            GunSlot = view.Stage,
            NameText = name,
            BuyButton = buy,
            BuyWithGearsButton = buyWithGears,
            BuyTextFields = [buy.Caption, prices.AddText("Coins", "", style, ResultParts.Column(0, 2, 6))],
            GearsPriceText = prices.AddText("Gears", "", style, ResultParts.Column(1, 2, 6)),
            NotEnoughMoneyTemplate = OfferButtons.Notice,
            PlateAnimator = plateAnimator,
        });
        // These come after the slot component because they ask it, through the lambda, whether the
        // gun is affordable. The answer is read at each call, not fixed now.
        slot.Add(new PriceButton(buy, () => offer.IsAffordable));
        slot.Add(new PriceButton(buyWithGears, () => offer.IsAffordable));
        return offer;
    }

    /// <summary>
    /// Has the type of an ordinary plate but no slots of its own, so it can be shown and hidden
    /// like the others.
    /// </summary>
    private static WeaponShopPlate AddComingSoon(SceneObject shop)
    {
        var card = shop.AddCard("ComingSoon", PlatePlace);
        var tile = card.AddImage("Tile", Panels.Tile(Palette.Best), Placement.Inset(24, 24, 24, 38)).Object;
        tile.AddRays(Placement.Center(420, 420), color: Color.White.WithAlpha(0.4f));
        tile.AddImage("Crown", Icons.Crown, Placement.Center(250, 250, 0, 56)).Object.Animate(Motions.Bob);
        tile.AddText("Text", "", Lettering.On(Palette.Best, 56), Placement.BottomStrip(90, 30, 30)).Localised("winscreen_guns_sold_out");
        card.Animate(Motions.PopUp);
        return card.Add<WeaponShopPlate>().Hidden();
    }

    private static AnimatorController MakeTutorialMotion()
    {
        const float OutSeconds = 0.2f;
        var (hidden, controller) = (new Pose().Alpha(0).Scale(0.7f), new AnimatorController("GearsTutorial"));
        controller.Base.State("In", new Clip(hidden).To(new Pose(), 0.35f, Ease.OutBack));
        // The clip fades the body out in 0.2 seconds and raises its event at that very moment. The
        // hold of 0.1 keeps the clip running past the event, so the event does not sit on the
        // clip's last instant.
        controller.Base.Triggered(GearsTutorialScreen.OutTrigger, new Clip(new Pose()).To(hidden, OutSeconds, Ease.InQuad).Hold(0.1f))
            .Event(OutSeconds, nameof(AnimationEventHandler.OnAnimationEvent));
        return controller;
    }

    /// <summary>The popup that comes next has the same backdrop. This one stays until that has faded in.</summary>
    private static AnimatorController MakeBackdropMotion()
    {
        var controller = new AnimatorController("GearsTutorialBackdrop");
        controller.Base.State("In", new Clip(new Pose().Alpha(0)).To(new Pose(), 0.35f));
        // Closing moves to a plain pose, which is fully opaque, and so the backdrop does not fade
        // with the body.
        controller.Base.Triggered(BaseScreen.TRIGGER_CLOSE_SCREEN, new Pose());
        return controller;
    }
}
