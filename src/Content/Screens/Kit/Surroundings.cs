using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Elements;

namespace Vantors.Content.Screens.Kit;

/// <summary>A popup's pieces. Its animator, on the screen's root, brings all of it in and takes it away on "Disappear".</summary>
public sealed record PopupFrame(SceneObject Card, Label Title, Button Close, Animator Animator);

/// <summary>What surrounds the content of a screen: its canvas, frame, title and backdrop.</summary>
public static class Surroundings
{
    private const float PopupWidth = 640;

    private static readonly AnimatorController PopupMotion =
        ScreenParts.Appearing("PopupFrame", new Pose().Alpha(0).Scale(0.7f, "Body"), seconds: 0.28f, Ease.OutBack);

    extension(SceneObject parent)
    {
        /// <summary>The canvas of a scene, with its two screen roots and its manager.</summary>
        public Canvas AddScreenCanvas()
        {
            var canvas = parent.AddChild("Canvas").Add<Canvas>();
            canvas.Object.Add(new ScreenManager
            {
                ScreensParent = canvas.Object.AddArea("Screens", Placement.Fill),
                NotHideScreensParent = canvas.Object.AddArea("NotHideScreens", Placement.Fill),
            });
            return canvas;
        }

        /// <summary>Makes this root a dimmed screen with a titled card in the middle. A wide window, being lower, enlarges it.</summary>
        public PopupFrame AddPopup(string title, float height, Color? color = null, bool isLesson = false)
        {
            var place = Placement.Center(PopupWidth, height, 0, -26);
            parent.Place(Placement.Fill);
            if (isLesson)
                parent.AddLessonBackdrop();
            else
                parent.AddDim();
            var card = parent.AddArea("Body", Placement.Fill).AddCard("Card", place.Scaled(MathF.Min(1.25f, 1120 / height)), place);
            return new PopupFrame(card, card.AddTitle(title, color ?? Palette.Plain), card.AddCloseButton(), parent.Animate(PopupMotion));
        }

        /// <summary>A plate across the top edge of this card. Gives its text.</summary>
        public Label AddTitle(string title, Color color) =>
            AddHeading(parent.AddImage("Title", Panels.Button(color), Placement.TopStrip(116, -58, 96)).Object, title, color);

        /// <summary>A banner with folded tails, which stick out by 0.55 of its height on each side. Gives its text.</summary>
        public Label AddRibbon(string name, string text, Color color, Placement place, Placement? tall = null)
        {
            var ribbon = parent.AddArea(name, place, tall);
            var height = ribbon.Require<Widget>().Size.Y;
            var (tail, side) = (Tail(color), height * 1.1f);
            var left = ribbon.AddImage("LeftTail", tail, Placement.Left(side, side, -height * 0.55f, -height * 0.2f));
            left.Object.LocalScale = new Vector3(-1, 1, 1);
            ribbon.AddImage("RightTail", tail, Placement.Right(side, side, -height * 0.55f, -height * 0.2f));
            ribbon.AddImage("Band", Panels.Button(color, height * 0.22f), Placement.Fill);
            return AddHeading(ribbon, text, color);
        }

        /// <summary>Turns the world blue and keeps the pointer from all beneath.</summary>
        public Image AddDim()
        {
            var dim = parent.AddWidget("Dim", new Image { Artwork = Panels.Dim, BlocksPointer = true }, Placement.Inset(-2));
            dim.Object.Add<Backdrop>();
            return dim;
        }

        /// <summary>Hides the world as well, and lights what is explained before it. An explanation of two screens keeps it.</summary>
        public void AddLessonBackdrop()
        {
            parent.AddDim().Artwork = Panels.Curtain;
            parent.AddRays(Placement.Center(1300, 1300, 0, 60), color: Palette.Rare.Lit(0.5f).WithAlpha(0.5f));
        }

        /// <summary>Slowly turning light behind a prize. Its rectangle should be square.</summary>
        public Image AddRays(Placement place, Placement? tall = null, Color? color = null)
        {
            var rays = parent.AddImage("Rays", Panels.Rays(color ?? Color.Hex(0x8CE0FF, 0.4f)), place, tall);
            rays.Object.Add<SlowTurn>();
            return rays;
        }

        public Confetti AddConfetti() => parent.AddWidget("Confetti", new Confetti(), Placement.Fill);

        public Sparkles AddSparkles(Placement place, Placement? tall = null) => parent.AddWidget("Sparkles", new Sparkles(), place, tall);
    }

    private static Shape TailShape { get; } =
        Shape.Polygon(-0.85f, 0.62f, 0.85f, 0.62f, 0.45f, 0, 0.85f, -0.62f, -0.85f, -0.62f).Grown(0.06f).Turned(6);

    private static Label AddHeading(SceneObject plate, string text, Color color)
    {
        var style = Lettering.On(color, plate.Require<Widget>().Size.Y * 0.62f) with { Bottom = Color.Hex(0xFFF0B8) };
        return plate.AddText("Text", text, style, Placement.Inset(28, 0, 28, Panels.Lip + 2));
    }

    private static Artwork Tail(Color color) =>
        new(new ShapeLayer(TailShape, color.Shaded(0.18f), color.Shaded(0.42f)) { Outline = 0.075f });

    private sealed class SlowTurn : Behaviour
    {
        private const float DegreesPerSecond = -12;

        protected override void OnUpdate() => Object.LocalEulerAngles = new Vector3(0, 0, DegreesPerSecond * Time.UnscaledNow);
    }
}
