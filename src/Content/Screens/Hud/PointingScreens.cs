using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Content.Screens.Hud;

/// <summary>The screens that point at things: the two crosshairs, the hint to drag, and a tutorial's message.</summary>
internal static class PointingScreens
{
    private const float SpotSize = 300;
    private const float BoxWidth = 672;

    /// <summary>A round hole whose outline is wide enough to darken any window.</summary>
    private static readonly Artwork Spotlight = new(new BoxLayer(Color.Clear, Color.Clear, Panels.Round) { Outline = 6000 });

    private static readonly AnimatorController Tapping = Motions.Looping("Tapping", new Clip(new Pose().Offset(34, -44))
        .To(new Pose().Scale(0.88f), 0.35f, Ease.InQuad).Hold(0.12f).To(new Pose().Offset(34, -44), 0.45f));

    private static readonly AnimatorController Rippling = Motions.Looping("Rippling", new Clip(new Pose().Scale(1.25f).Alpha(0))
        .To(new Pose(), 0.35f).To(new Pose().Scale(0.8f).Alpha(0), 0.57f));

    private static readonly AnimatorController Dragging = Motions.Looping("Dragging", Clip.Sampled(
        2.4f, progress => new Pose().Offset(Mathx.Sin(progress * 360) * 170, Mathx.Sin(progress * 720) * 42)));

    private static readonly AnimatorController Focusing =
        ScreenParts.Appearing("Focusing", new Pose().Scale(2.2f, "Anchor/Spot").Alpha(0), seconds: 0.35f);

    public static void BuildGameScreen(SceneObject root)
    {
        root.Place(Placement.Fill).Add<FakeGameScreen>();
        root.Add(new PointerCrosshair { Cursor = AddReticle(root, 124) });
    }

    public static void BuildAimCursor(SceneObject root) => root.Add(new AimCursor { Cursor = AddReticle(root.Place(Placement.Fill), 150) });

    public static void BuildDragHint(SceneObject root)
    {
        var hint = root.Place(Placement.Fill).AddArea("Hint", Placement.Bottom(560, 300, 50));
        hint.Animate(ScreenParts.Fade);
        var track = hint.AddImage("Track", Panels.Pill, Placement.Center(480, 76, 0, 90)).Object;
        track.AddImage("Left", Icons.ArrowLeft, Placement.Left(48, 48, 16));
        track.AddImage("Right", Icons.ArrowRight, Placement.Right(48, 48, 16));
        hint.AddImage("Hand", Icons.Hand, Placement.Center(150, 150, 15, 25)).Object.Animate(Dragging);
        hint.AddText("Text", "DRAG TO AIM", Lettering.White(56), Placement.BottomStrip(70)).Localised("aim_hint");
        root.Add(new TutorialAimCursor { TutorialObject = hint });
    }

    public static void BuildTutorialMessage(SceneObject root)
    {
        var body = root.Place(Placement.Fill).AddArea("Body", Placement.Fill);
        var anchor = body.AddArea("Anchor", Placement.Center(0, 0));
        var spot = anchor.AddArea("Spot", Placement.Center(SpotSize, SpotSize));
        spot.AddImage("Shade", Spotlight, Placement.Fill).Alpha = 0.5f;
        spot.AddImage("Rim", Panels.Ring(Color.White, 7), Placement.Fill);
        spot.AddImage("Ripple", Panels.Ring(Palette.Gold, 10), Placement.Fill).Object.Animate(Rippling);

        var hand = anchor.AddArea("Wrist", Placement.Center(0, 0)).Add<TurnedFromEdge>().Object
            .AddImage("Hand", Icons.Hand, Placement.Center(170, 170, 40, -110)).Object;
        hand.Animate(Tapping);
        var message = root.Add(new TutorialMessage
        {
            AimTutorial = hand,
            TutorialPositionAnchor = anchor,
            Texts = Enum.GetValues<TutorialMessage.Align>().ToDictionary(align => align, align => AddBox(anchor, align)),
        });
        body.Animate(Focusing).OutliveOnClose(message);
    }

    /// <summary>Smaller in a tall window, where the enemies are smaller too.</summary>
    private static SceneObject AddReticle(SceneObject root, float size) =>
        root.AddWidget("Cursor", new Reticle(), Placement.Center(size, size), Placement.Center(size, size).Scaled(0.72f)).Object;

    private static Label AddBox(SceneObject anchor, TutorialMessage.Align align)
    {
        var offset = new Vector2((align - TutorialMessage.Align.Center) * BoxWidth / 2, SpotSize / 2 + 120);
        var box = anchor.AddCard($"Box{align}", Placement.Center(BoxWidth, 156));
        box.Add(new KeptInWindow(offset));
        box.SetActive(false);
        return box.AddText("Text", "", Lettering.Dark(50), Placement.Inset(24, 10, 24, 26));
    }

    /// <summary>Mirrors a hand that would reach in from beyond the window's right edge.</summary>
    private sealed class TurnedFromEdge : Behaviour
    {
        private const float Reach = 150;

        protected override int Order => 1;

        protected override void OnLateUpdate() =>
            Object.LocalScale = new Vector3(Object.Position.X + Reach > Canvas.Extent.X / 2 ? -1 : 1, 1, 1);
    }

    /// <summary>
    /// Holds a box above its parent, beside the counters, or below if it would be in the way of those or of the level bar there. It keeps
    /// to its choice, which is the one for when the view has come to rest.
    /// </summary>
    private sealed class KeptInWindow(Vector2 offset) : Behaviour
    {
        private const float Margin = 24;
        private const float LevelBarHeight = 150;

        private (float Height, float RightEnd)? _berth;

        /// <summary>The top-right corner that the wallets and the kill counter take.</summary>
        private static Vector2 Counters => Canvas.IsWide ? new(320, 360) : new(220, 270);

        /// <summary>A message that is closed as soon as it opens fades away on its own.</summary>
        private float Magnification => Object.GetInParents<TutorialMessage>()?.Magnification ?? 1;

        protected override int Order => 1;

        protected override void OnLateUpdate()
        {
            var room = (Canvas.Extent - Object.Require<Widget>().Size) / 2 - new Vector2(Margin);
            var anchor = Object.Parent!.Position.XY;
            var (height, rightEnd) = _berth ??= ChooseBerth(anchor * Magnification, room);

            // The window may be narrower by now.
            var farthest = room with { X = MathF.Min(rightEnd, room.X) };
            Object.Position = new Vector3(Vector2.Clamp(anchor + offset with { Y = height }, -room, farthest), 0);
        }

        private (float Height, float RightEnd) ChooseBerth(Vector2 anchor, Vector2 room)
        {
            var (place, besideCounters) = (anchor + offset, room.X - Counters.X);
            if (place.Y <= room.Y - Counters.Y)
                return (offset.Y, room.X);

            var isFreeBeside = besideCounters >= -room.X && place.X - besideCounters < BoxWidth / 2;
            return isFreeBeside && place.Y <= room.Y - LevelBarHeight ? (offset.Y, besideCounters) : (-offset.Y - 60, room.X);
        }
    }
}
