using Vantors.Content.Characters.Behaviours;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Drawing;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Characters.Signs;

namespace Vantors.Content.Characters.Templates;

/// <summary>What floats over characters: the mark of danger, the call for help, the health bar and the damage numbers.</summary>
internal static class CharacterSigns
{
    public const string MarkKey = "Characters/Signs/Exclamation";

    private static readonly AnimatorController Alarm =
        Motions.Looping("Alarm", new Clip(new Pose().Scale(0.6f)).To(new Pose().Scale(1.7f).Alpha(0), 0.55f, Ease.OutQuad));

    private static readonly Artwork LevelBadge = Panels.Box(Color.Hex(0xD81E3C), radius: 30, outline: 5);

    public static void Register(AssetCatalog catalog)
    {
        catalog.AddTemplate(MarkKey, BuildMark);
        catalog.AddTemplate("Characters/Signs/HealthBar", BuildHealthBar);
        catalog.AddTemplate("Characters/Signs/HitValue", BuildHitValue);
    }

    public static SceneObject AddHelpBalloon(SceneObject hostage) =>
        AddHelpBalloon(hostage, height: 2.4f, aside: 0, Icons.ArrowDown, Placement.Bottom(34, 34, -20));

    /// <summary>Above a runner's head the balloon would hide the chaser who is about to catch him.</summary>
    public static SceneObject AddHelpBalloonBeside(SceneObject runner) =>
        AddHelpBalloon(runner, height: 1.4f, aside: 102, Icons.ArrowLeft, Placement.Left(34, 34, -18));

    private static SceneObject AddHelpBalloon(SceneObject hostage, float height, float aside, Artwork tail, Placement tailPlace)
    {
        var balloon = hostage.AddChild("Help", Vector3.Up * height);
        balloon.Add(new ReplaySilence { Sign = balloon.Add<WorldCanvas>() });
        var bubble = balloon.AddArea("Bubble", Placement.Center(112, 50, aside)).Animate(Motions.Pulse).Object;
        bubble.AddImage("Tail", tail, tailPlace);
        bubble.AddImage("Face", Panels.Box(Color.White, radius: 25, outline: 3.5f), Placement.Fill).Object
            .AddText("Text", "", Lettering.Flat(31, Color.Hex(0x159A4C)), Placement.Inset(8, 0, 8, 0)).Localised("hostage_help");
        return balloon.Hidden();
    }

    private static void BuildMark(SceneObject root)
    {
        root.Add(new ReplaySilence { Sign = root.Add(new WorldCanvas { AlwaysOnTop = true }) });
        var pin = root.AddArea("Pin", Placement.Center(88, 88, 0, 14)).Animate(ScreenParts.Popup).Object;
        pin.AddImage("Ripple", Panels.Ring(Palette.Title, 8), Placement.Fill).Object.Animate(Alarm);
        pin.AddImage("Badge", Icons.Warning, Placement.Fill).Object.Animate(Motions.Pulse);
    }

    private static void BuildHealthBar(SceneObject root)
    {
        var bar = root.Add(new SpriteRenderer
        {
            Shape = SpriteShape.Bar,
            Size = new(1.05f, 0.2f),
            Color = Color.Hex(0xFF4438),
            FacesCamera = true,
        });

        // On a badge at the bar's end, or the number would pass for the worth of a hit.
        var level = root.AddChild("Level", Vector3.Left * 0.58f);
        level.Add(new WorldCanvas { UnitsPerMetre = 180 });
        var badge = level.AddImage("Badge", LevelBadge, Placement.Center(60, 60)).Object;
        var number = badge.AddText("Number", "", Lettering.White(43), Placement.Fill);
        root.Add(new HealthBar { Renderer = bar, Level = level, LevelText = number, MinValue = 0.03f });
    }

    private static void BuildHitValue(SceneObject root)
    {
        var text = WorldCanvas.AddText(root, "", height: 0.6f);
        var sign = text.Object.GetInParents<WorldCanvas>()!;

        // A number starts above the head, and leaves the one who was hit to be seen.
        text.Object.LocalPosition = Vector3.Up * 0.85f * sign.UnitsPerMetre;
        sign.AlwaysOnTop = true;
        root.Add(new HitValueObject
        {
            Text = text,
            TargetTransform = sign.Object,
            LifeTime = new(0.6f, 0.9f),
            Angle = new(55, 80),
            Speed = new(2.2f, 3),
            Gravity = new(-5, -4),
            OpacityCurve = AnimationCurve.Linear((0, 1), (0.6f, 1), (1, 0)),
        });
    }
}
