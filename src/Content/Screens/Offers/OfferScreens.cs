/*
 * Registers the screens for the offers before a level and for a shortage of gears or energy, and
 * holds the builder of each. Register hands the catalog to OfferStages, which adds the pictures
 * and models for the offers, and then adds its own builders under fixed keys. The two offers start
 * from AddFrame, which makes the sheet, stage, title, refusal button and entrance, while the two
 * popups start from AddPopup and fill its card. Each builder ends by adding a screen component
 * that is given the objects just made, so the visible parts are laid out here and that component
 * receives the handles to drive them.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Offers;

namespace Vantors.Content.Screens.Offers;

/// <summary>The offers before a level, and the popups for a player who is short of gears or energy.</summary>
internal static class OfferScreens
{
    /// <summary>
    /// The counted, video and free buttons of an offer all take this one place, so they cover one
    /// another exactly and only one can usefully be visible at a time.
    /// </summary>
    private static readonly Placement AnswerPlace = Placement.Bottom(560, 150, 136);

    /// <summary>
    /// The fade has no path and so applies to the sheet that carries the animator, while the growth
    /// from 0.7 names the child "Body". The dim and the rays therefore fade in at full size and
    /// only the content springs up.
    /// </summary>
    private static readonly AnimatorController Entrance =
        ScreenParts.Appearing("Offer", new Pose().Alpha(0).Scale(0.7f, "Body"), seconds: 0.3f, Ease.OutBack);

    public static void Register(AssetCatalog catalog)
    {
        OfferStages.Register(catalog);
        catalog.AddTemplate("Screens/BuyBooster", BuildBooster);
        catalog.AddTemplate("Screens/BonusLevel", BuildBonusLevel);
        catalog.AddTemplate("Screens/NotEnoughGears", BuildNotEnoughGears);
        catalog.AddTemplate("Screens/NotEnoughEnergy", BuildNotEnoughEnergy);
    }

    /// <summary>
    /// The title and the stage are left empty here and handed over as BoosterName and
    /// BoosterTemplateParent, so the screen component has to fill both for the booster on offer.
    /// </summary>
    private static void BuildBooster(SceneObject root)
    {
        var frame = AddFrame(root, Palette.Title);
        // The caption starts empty because the same label is passed on below as AdsCounterText.
        var counted = frame.Body.AddRewardedButton("Counted", "", Palette.Reward, AnswerPlace);
        counted.Button.Content.AddImage("Shield", Icons.Shield, Placement.Right(96, 96, 36));
        // The shield reaches about 132 units in from the right edge (36 margin + 96 width).
        // Insetting the caption by 130 on both sides, not just the right, keeps it off the icon
        // and still centred on the button.
        counted.Button.Caption.Place(Placement.Inset(130, 0, 130, 2));
        // The frame's animator is joined to the screen through OutliveOnClose, where the popups
        // below hand theirs over as the Animator property.
        frame.Animator.OutliveOnClose(root.Add(new BuyBoosterScreen
        {
            BoosterName = frame.Title,
            BoosterTemplateParent = frame.Stage,
            AdsButton = AddVideoButton(frame.Body, "booster_try"),
            AdsWithNumbersButton = counted,
            AdsCounterText = counted.Button.Caption,
            FreeButton = AddFreeButton(frame.Body, "booster_try_free"),
            NoThanksButton = frame.NoThanks,
        }));
    }

    private static void BuildBonusLevel(SceneObject root)
    {
        var frame = AddFrame(root, Palette.Rare);
        frame.Title.Localised("bonus_level");
        var card = frame.Stage.AddCard("Card", Placement.Center(1060, 690, 0, 6), Placement.Center(660, 660));
        // The picture stops 170 above the card's bottom edge. The reward strip fills 28 to 128
        // there, and the mission tag fills 138 to 222, so the tag deliberately straddles the
        // picture's lower edge by 52.
        var picture = card.AddArea("Picture", Placement.Inset(26, 26, 26, 170));
        var title = card.AddTag("Mission", "", Palette.Title, Placement.Bottom(560, 84, 138));
        var reward = card.AddRow("Reward", 14, Placement.BottomStrip(100, 28));
        reward.AddImage("Coins", Icons.Coins, Placement.Center(96, 96));
        frame.Animator.OutliveOnClose(root.Add(new BonusLevelOffer
        {
            MissionImage = picture,
            TitleText = title,
            RewardText = reward.AddText("Text", "", Lettering.Gold(88), Placement.Center(260, 100)),
            RewardButton = AddVideoButton(frame.Body, "play"),
            FreeButton = AddFreeButton(frame.Body, "play"),
            NoThanksButton = frame.NoThanks,
        }));
    }

    /// <summary>
    /// Title and texts are fixed and localised here, so the screen component only has the timer and
    /// the choice of button left to drive.
    /// </summary>
    private static void BuildNotEnoughGears(SceneObject root)
    {
        var popup = root.AddPopup("", height: 780, Palette.Rare, isLesson: true);
        popup.Title.Localised("gears_short_title");
        var tile = popup.Card.AddImage("Tile", Panels.Tile(Palette.Plain), Placement.TopStrip(300, 90, 40)).Object;
        tile.AddRays(Placement.Center(300, 300), color: Color.White.WithAlpha(0.4f));
        tile.AddImage("Energy", Icons.Energy, Placement.Center(170, 170, -170, -20));
        tile.AddImage("Chest", Icons.Chest, Placement.Center(170, 170, 170, -20));
        tile.AddImage("Gear", Icons.Gear, Placement.Center(210, 210, 0, 10)).Object.Animate(Motions.Bob);
        tile.AddSparkles(Placement.Inset(40));
        popup.Card.AddText("Hint", "", Lettering.Dark(44), Placement.TopStrip(170, 410, 84)).Localised("gears_short_hint");
        // The caption and the clock sit inside one area, which is handed over whole as Timer, so
        // they can be shown or hidden together.
        var timer = popup.Card.AddArea("Timer", Placement.BottomStrip(140, 50));
        timer.AddText("Caption", "", Lettering.Dark(38), Placement.TopStrip(52, 0, 40)).Localised("gears_short_next");
        // Both answers share this place, and it lies within the timer's area: 52 to 182 above the
        // card's bottom against 50 to 190. Only one of the three can show without overlapping
        // another.
        var answer = Placement.Bottom(420, 130, 52);
        root.Add(new NotEnoughGearsScreen
        {
            CloseButton = popup.Close,
            Animator = popup.Animator,
            Timer = timer,
            TimerText = new ClockFace(timer.AddCounter("Clock", Icons.Clock, Placement.Bottom(340, 76, 0, 12)).Aligned(TextAlign.Center)),
            PlayEventButton = popup.Card.AddButton("PlayEvent", "", Palette.Reward, answer).Localised("gears_short_play"),
            TutorialButton = popup.Card.AddButton("Okay", "", Palette.Reward, answer).Localised("gears_short_okay"),
        });
    }

    /// <summary>
    /// Unlike the gears popup, the title and the hint stay empty and are passed on as HeaderText
    /// and DescriptionText, so the wording is up to the screen component.
    /// </summary>
    private static void BuildNotEnoughEnergy(SceneObject root)
    {
        var popup = root.AddPopup("", height: 890, Palette.Rare);
        var tile = popup.Card.AddImage("Tile", Panels.Tile(Palette.Plain), Placement.TopStrip(280, 90, 40)).Object;
        tile.AddRays(Placement.Center(280, 280), color: Color.White.WithAlpha(0.4f));
        tile.AddImage("Energy", Icons.Energy, Placement.Center(210, 210)).Object.Animate(Motions.Bob);
        // This button fills 194 to 330 above the card's bottom and the regular one 52 to 164. The
        // gap of 30 lets both be visible at once, which the stacked buttons of the offers can't
        // be.
        var video = popup.Card.AddRewardedButton("FreeEnergy", "", Palette.Reward, Placement.Bottom(480, 136, 194));
        root.Add(new NotEnoughEnergyScreen
        {
            CloseButton = popup.Close,
            Animator = popup.Animator,
            HeaderText = popup.Title,
            DescriptionText = popup.Card.AddText("Hint", "", Lettering.Dark(46), Placement.TopStrip(150, 388, 44)),
            FreeEnergyButton = video,
            FreeEnergyText = video.Button.Caption,
            PlayRegularLevelsButton =
                popup.Card.AddButton("Regular", "", Palette.Plain, Placement.Bottom(480, 112, 52)).Localised("event_regular_levels"),
        });
    }

    /// <summary>
    /// Makes the parts that both offers share. The title is returned without text, so each caller
    /// must localise it or hand it to its screen. The caller also adds its answer buttons to Body,
    /// so that they grow with the rest during the entrance.
    /// </summary>
    private static Frame AddFrame(SceneObject root, Color titleColor)
    {
        // The sheet is a child that fills the root, and the entrance animator goes on it, so the
        // fade takes in the dim, the rays and the body together.
        var sheet = root.Place(Placement.Fill).AddArea("Sheet", Placement.Fill);
        sheet.AddDim();
        sheet.AddRays(Placement.Center(1700, 1700, 0, 60), Placement.Center(1300, 1300, 0, 40));
        // Entrance finds this object by its name. If the name here changes without the path there,
        // the growing part of the entrance loses its target.
        var body = sheet.AddArea("Body", Placement.Fill);
        return new Frame(
            body,
            body.AddArea("Stage", Placement.Center(1100, 720, 0, 34), Placement.Center(720, 720, 0, 14)),
            body.AddRibbon("Title", "", titleColor, Placement.Top(900, 160, 26), Placement.Top(675, 160, 110).Scaled(0.8f)),
            body.AddNoThanks("NoThanks", Placement.Bottom(480, 100, 22)),
            sheet.Animate(Entrance));
    }

    private static SimpleRewardedButtonHandler AddVideoButton(SceneObject body, string textKey) =>
        body.AddRewardedButton("Video", "", Palette.Reward, AnswerPlace).Localised(textKey);

    /// <summary>
    /// The button is kept in a variable because Animate gives back an animator, while the callers
    /// need the button itself.
    /// </summary>
    private static Button AddFreeButton(SceneObject body, string textKey)
    {
        var button = body.AddButton("Free", "", Palette.Reward, AnswerPlace).Localised(textKey);
        button.Object.Animate(Motions.Pulse);
        return button;
    }

    /// <summary>
    /// Body is where a caller adds its buttons, and Stage, a smaller area inside Body, is where the
    /// thing on offer is shown.
    /// </summary>
    private sealed record Frame(SceneObject Body, SceneObject Stage, Label Title, ButtonNoThanks NoThanks, Animator Animator);
}
