/*
 * Registers two templates for the live event: its main menu, and the wave label with a row of dots
 * beneath. Each builder lays out areas, images and buttons under the root it is given, then adds a
 * game component whose properties point at those parts. The component is how game code reaches
 * them, so a part that must change at run time has to be handed over there. Where two placements
 * are given, the first serves a wide window and the second a tall one. The motions are static
 * controllers, made once and shared by what the builders make.
 */
using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.LiveEvents.Lobby;
using Vantors.Game.Ui.Currencies;
using Vantors.Game.Ui.Events;
using Vantors.Game.Ui.Menus;

namespace Vantors.Content.Screens.Events;

/// <summary>The menu of the event's lobby, and the wave's row of dots.</summary>
internal static class LobbyScreens
{
    /// <summary>
    /// The poses reach "Head" and "Foot" by name below the animated body, so these strings must
    /// match the areas made in BuildMenu. The fade has no name and so covers the whole body.
    /// </summary>
    private static readonly AnimatorController MenuMotion = ScreenParts.Appearing(
        "EventMenu", new Pose().Alpha(0).Offset(0, 200, "Head").Offset(0, -240, "Foot"), seconds: 0.45f, Ease.OutBack);

    private static readonly AnimatorController DotMotion = MakeDotMotion();

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate("Screens/EventMain", BuildMenu);
        catalog.AddTemplate("Screens/EventProgress", BuildProgress);
    }

    private static void BuildMenu(SceneObject root)
    {
        var body = root.Place(Placement.Fill).AddArea("Body", Placement.Fill);
        var (head, foot) = (body.AddArea("Head", Placement.Fill), body.AddArea("Foot", Placement.Fill));
        var title = head.AddBlankButton("Title", Palette.Rare, Placement.Top(600, 116, 28), Placement.Top(560, 116, 26, -46).Scaled(0.62f));
        // The clock hangs from the title button and shares its scale. In a tall window that gives
        // 0.62 × 1.25 = 0.775, so it shrinks less than the title does.
        var clock = title.Object
            .AddCounter("Clock", Icons.Clock, Placement.Bottom(290, 60, -52, 8), Placement.Bottom(290, 60, -70, 8).Scaled(1.25f))
            .Aligned(TextAlign.Center);

        var play = foot.AddButton("Play", "", Palette.Reward, Placement.Bottom(500, 156, 36), Placement.Bottom(400, 136, 30));
        play.Localised("play").Caption.Place(Placement.Inset(30, 0, 196, 2));
        var price = play.Content.AddCounter("Price", Icons.Energy, Placement.Right(140, 70, 30));
        var promotion = foot.AddArea("Luremark", Placement.Right(200, 200, 30));
        var info = Beside(foot, "Info", Icons.Gift, Palette.Best, side: 1);
        root.Add(new EventMainMenu
        {
            BackButton = Beside(foot, "Back", Icons.Home, Palette.Plain, side: -1),
            PlayButton = play,
            PlayAnimator = play.Object.Animate(Motions.Button),
            EnergyFlight = root.Add(new FlyingMoney
            {
                FlyParticleTemplate = Headers.FlyingIcon(Icons.Energy),
                FlyTarget = price.Object,
                SpawnCurve = AnimationCurve.Linear((0, 0), (1, 0.1f)),
                TotalDuration = 0.3f,
                MoneyPerSpawn = 1,
            }),
            EnergyText = price,
            TimerText = new ClockFace(clock),
            TimerDescriptionText = title.Content.AddText("Text", "", Lettering.On(Palette.Rare, 62), Placement.Inset(24, 0, 24, 8)),
            InfoButton = info,
            TimerButton = title,
            Luremark = promotion.Add(new LuremarkPrefab { Box = promotion.AddCard("Box", Placement.Fill) }),
        });
        body.Animate(MenuMotion);
    }

    /// <summary>
    /// The side is -1 for left or 1 for right, and mirrors the offset from the middle. In a wide
    /// window the play button ends at 250 and this one spans 285 to 415, a gap of 35; in a tall one
    /// the gap is 22.
    /// </summary>
    private static Button Beside(SceneObject foot, string name, Artwork icon, Color color, int side) =>
        foot.AddIconButton(name, icon, color, Placement.Bottom(130, 138, 44, side * 350), Placement.Bottom(112, 120, 38, side * 278));

    private static void BuildProgress(SceneObject root)
    {
        root.Place(Placement.Fill);
        var body = root.AddArea("Body", Placement.Bottom(900, 160, 212), Placement.Bottom(900, 160, 186).Scaled(0.74f));
        body.Animate(Motions.FromBelow);
        var row = body.AddRow("Dots", 0, Placement.BottomStrip(84));
        // The row has one dot more than there are steps, as the steps lie between dots: 4 steps
        // would need 5 dots and 4 links. Slots are 84 wide, so ten fit in the body's 900.
        root.Add(new EventProgress
        {
            WaveText = body.AddText("Wave", "", Lettering.White(58), Placement.TopStrip(68)),
            Points = [.. Enumerable.Range(0, EventSceneController.CountAnimationSteps + 1).Select(index => AddDot(row, index))],
        });
    }

    private static EventMenuPoint AddDot(SceneObject row, int index)
    {
        const float Pitch = 84;
        var slot = row.AddArea($"Dot{index}", Placement.Center(Pitch, Pitch));
        // The link reaches back to the previous dot, so the first has none. It is 40 wide around
        // -42, from -62 to -22, and so just meets the grey discs, whose edges lie at -61 and -23.
        // It stays outside "Face", which keeps it still when the dot is animated.
        if (index > 0)
            slot.AddImage("Link", Panels.Box(Palette.Ink), Placement.Center(Pitch - 44, 14, -Pitch / 2));

        var (face, dot) = (slot.AddArea("Face", Placement.Fill), Placement.Center(64, 64));
        // The skull is a child of the yellow disc, so it pulses and hides along with it.
        var current = face.AddImage("Yellow", Panels.Tag(Palette.Gold), dot).Object;
        current.AddImage("Skull", Icons.Skull, Placement.Inset(8));
        return slot.Add(new EventMenuPoint
        {
            GrayState = face.AddImage("Gray", Panels.Tag(Palette.Slate), Placement.Center(46, 46)).Object,
            YellowState = current.Animate(Motions.Pulse).Object,
            GreenState = face.AddImage("Green", Icons.Done, Placement.Center(70, 70)).Object,
            GearsState = AddPrize(face, "Gears", Icons.Gear),
            MoneyState = AddPrize(face, "Money", Icons.Coins),
            Animator = face.Animate(DotMotion),
        });
    }

    private static SceneObject AddPrize(SceneObject face, string name, Artwork icon)
    {
        // The amount is a child of the icon, so one object switches both. Its negative margin puts
        // it outside: 110 wide at -116 leaves a gap of 6 beyond the icon's right edge.
        var prize = face.AddImage(name, icon, Placement.Center(92, 92, 12)).Object;
        prize.AddText("Amount", "", Lettering.Gold(56), Placement.Right(110, 64, -116)).Aligned(TextAlign.Left);
        return prize;
    }

    private static AnimatorController MakeDotMotion()
    {
        var controller = new AnimatorController("EventDot");
        controller.Base.State(ScreenParts.Idle, new Pose().Scale(1));
        // The burst takes 0.49 seconds and ends at the idle scale of 1, so it needs no step back
        // to the idle state.
        controller.Base.Triggered(
            EventMenuPoint.CompleteTrigger,
            new Clip(new Pose().Scale(0.4f)).To(new Pose().Scale(1.6f), 0.14f).To(new Pose().Scale(1), 0.35f, Ease.OutBack));
        return controller;
    }
}
