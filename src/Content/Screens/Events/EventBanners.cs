/*
 * Builds the main menu's banners for live events: one with a current and a next face, and one that
 * announces an event still locked. The current face is a button, while the next is a plain picture
 * laid over the same place. Clicks on the art that sticks out are caught by separate triggers and
 * passed to the button. Both banners are handed back hidden, with blank mascots and counters for
 * their components to fill.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Events;

namespace Vantors.Content.Screens.Events;

/// <summary>The live events' banners on the main menu.</summary>
internal static class EventBanners
{
    private static readonly Placement Size = Placement.Center(400, 150);

    /// <summary>How far the pictures on a banner stick out. A click there must not start the level behind it.</summary>
    private static readonly Placement Overhang = Placement.Inset(-26, -22, -20, 0);

    extension(SceneObject column)
    {
        public EventBanner AddEventBanner()
        {
            var root = column.AddArea("Event", Size);
            // Added before the two faces, so it lies beneath them and gets only the clicks that
            // land outside.
            var fringe = root.AddArea("Fringe", Overhang).Add<PointerTrigger>();
            var button = root.AddBlankButton("Current", Palette.Rare, Placement.Fill);
            fringe.Clicked += () => ClickIfShown(button);
            var next = root.AddImage("Next", Panels.Button(Palette.Slate), Placement.Fill);
            // Without this, a click on the next event's face would fall through to what lies
            // behind it.
            next.BlocksPointer = true;
            var current = AddFace(button.Object, "event_banner_live");
            var hand = button.Object.AddImage("Hand", artwork: null, Placement.BottomRight(110, 110, 10, -84));
            // The hand hangs 84 below the banner, where the fringe does not reach, so it needs its
            // own trigger. It is the button's child and goes inactive with it, so no check is
            // needed here.
            hand.Object.Add<PointerTrigger>().Clicked += button.Click;
            return root.Add(new EventBanner
            {
                ButtonShow = button,
                TutorialHand = hand.Object.Animate(Motions.Bob).Object,
                IconCursor = hand,
                CurrentEventData = current,
                NextEventBannerData = AddFace(next.Object, "event_banner_next"),
            }).Hidden();
        }

        public AnnounceEventBanner AddAnnounceBanner()
        {
            var button = column.AddBlankButton("Announcement", Palette.Rare, Size).Hidden();
            AddHeading(button.Object, "event_banner_soon");
            var counter = AddCounter(button.Object, Icons.Lock);
            return button.Object.Add(new AnnounceEventBanner { LabelText = counter, Icon = AddMascot(button.Object), Button = button });
        }
    }

    /// <summary>
    /// The fringe belongs to the root and stays active when the button is switched off, so it has
    /// to ask before it passes a click on.
    /// </summary>
    private static void ClickIfShown(Button button)
    {
        if (button.Object.ActiveSelf)
            button.Click();
    }

    private static EventBannerData AddFace(SceneObject face, string headingKey)
    {
        AddHeading(face, headingKey);
        // Coin and gear share the corner, so one shows at a time. The mascot's -26 and the
        // corner's -20 and -22 match Overhang; move them farther out and it must grow too.
        var (clock, mascot, corner) = (AddCounter(face, Icons.Clock), AddMascot(face), Placement.TopRight(64, 64, -20, -22));
        return face.Add(new EventBannerData
        {
            IconType = mascot,
            TimerText = new ClockFace(clock),
            Icons = new EventIcons(face.AddImage("Money", Icons.Coin, corner).Object, face.AddImage("Gears", Icons.Gear, corner).Object),
        });
    }

    private static void AddHeading(SceneObject face, string key) =>
        face.AddText("Heading", "", Lettering.Gold(42), Placement.TopRight(208, 52, 50, 12)).Localised(key);

    private static Label AddCounter(SceneObject face, Artwork icon) =>
        face.AddCounter("Counter", icon, Placement.BottomRight(240, 48, 16, 28)).Aligned(TextAlign.Center);

    private static Image AddMascot(SceneObject face)
    {
        var mascot = face.AddImage("Mascot", artwork: null, Placement.Left(160, 160, -26, 12));
        mascot.Object.Animate(Motions.Pulse);
        return mascot;
    }
}
