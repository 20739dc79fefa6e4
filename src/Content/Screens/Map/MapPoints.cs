/*
 * Builds the templates of a stage's point in three sizes, and of the dash that makes up a road.
 * Build does the work for the points: it lays out empty images and hands them to a
 * MainMenuMapPoint, together with the artwork for each state and each boss. Artwork is drawn in
 * the three Colors, and the static fields build on one another from top to bottom, so their order
 * matters.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Ui.Map;

namespace Vantors.Content.Screens.Map;

/// <summary>The templates of a stage's points, on the map and in a row, and of the roads between them.</summary>
internal static class MapPoints
{
    /// <summary>In the order of <see cref="MainMenuMapPoint.PointColor"/>.</summary>
    private static readonly Color[] Colors = [Palette.Reward, Palette.Slate.Lit(0.15f), Palette.Gold];

    private static readonly Shape LeftPin = Pin(lean: -0.12f);
    private static readonly Shape RightPin = Pin(lean: 0.12f);
    /// <summary>
    /// Shares its centre with the pin's head, which is 0.74 across, so an even ring of the pin's
    /// colour shows around it.
    /// </summary>
    private static readonly Shape PinFace = Shape.Disc(0, 0.16f, 0.6f);

    private static readonly MainMenuMapPointInner Passed = new(Disc(Colors[0]), Icons.Check, Icons.Hostage, Icons.Skull);
    private static readonly MainMenuMapPointInner Ahead = new(Disc(Colors[1]), Icons.Crosshair, Icons.Hostage, Icons.Skull);
    /// <summary>
    /// The white box reaches 12 beyond the disc and comes first, so it shows as a halo around the
    /// current stage.
    /// </summary>
    private static readonly MainMenuMapPointInner Current = new(
        new Artwork([new BoxLayer(Color.White, Color.White, Panels.Round) { Inset = new(-12), Outline = 4 }, .. Disc(Colors[2]).Layers]),
        Icons.Helicopter, Icons.Hostage, Icons.Skull);

    /// <summary>
    /// The strings are keys for finding a boss's marker, not captions. Pins and Colors must be
    /// declared above, as Marker reads them while this array is built.
    /// </summary>
    private static readonly MapPointBossSprite[] Bosses =
    [
        Marker("heavy", Icons.Heavy), Marker("desperado", Icons.Desperado), Marker("berserker", Icons.Berserker),
        Marker("warlord", Icons.Warlord), Marker("juggernaut", Icons.Juggernaut),
        Marker("DestroyBoss", Icons.Gorehorn), Marker("DestroyBossDravok", Icons.Dravok),
    ];

    private static readonly Template WinEffect = new("MapWinEffect", root =>
    {
        root.Place(Placement.Center(760, 760, 0, 110)).Animate(MapMotions.Burst);
        root.AddRays(Placement.Fill, color: Palette.Gold.Lit(0.5f));
        root.AddConfetti();
        root.AddSparkles(Placement.Inset(140));
    });

    public static Template OnMap { get; } = new("MapPoint", root => Build(root, size: 80, Placement.Center(132, 132, 0, -8)));

    /// <summary>Stands on the end of the trail, large enough to be known from afar.</summary>
    public static Template Boss { get; } = new("MapBossPoint", root => Build(root, size: 80, Placement.Center(290, 290, 0, 118)));

    public static Template InRow { get; } = new("StagePoint", root => Build(root, size: 56, Placement.Center(96, 96, 0, -6)));

    /// <summary>
    /// Shares the points' animator, so a road answers the same triggers as the points it joins.
    /// </summary>
    public static Template Road { get; } = new("MapRoad", root =>
    {
        root.Place(Placement.Center(64, 14)).AddImage("Dash", Panels.Box(Color.White, Panels.Round, outline: 4), Placement.Fill);
        root.Animate(MapMotions.Point);
    });

    /// <summary>
    /// Works in units of the point's size, apart from the marker and the helicopter. Effects is
    /// added before the icon, so that the burst stays beneath it.
    /// </summary>
    private static void Build(SceneObject root, float size, Placement marker)
    {
        var effects = root.Place(Placement.Center(size, size)).AddChild("Effects");
        var icon = root.AddArea("Icon", Placement.Fill);
        // The disc has no artwork yet, as that depends on the stage's state, and the star merely
        // holds the sign's place. The inset keeps the sign within the disc: at size 80 it is 12 on
        // each side, which leaves 56.
        var (disc, sign) = (icon.AddImage("Disc", null, Placement.Fill), icon.AddImage("Sign", Icons.Star, Placement.Inset(size * 0.15f)));
        var boss = icon.AddImage("Boss", null, marker);
        // Lies exactly over the boss's marker and starts hidden. It has an animator of its own, so
        // its fading does not disturb the scale that the root's animator drives.
        var selected = icon.AddImage("Selected", null, marker).Hidden();

        // In a wide window the next row of islands is so near that the helicopter keeps beside the marker.
        var (beside, above) = (Placement.Top(230, 230, -40, 225), Placement.Top(230, 230, -190));
        selected.Object.AddImage("Helicopter", Icons.Helicopter, beside, above).Object.Animate(Motions.Bob);
        root.Add(new MainMenuMapPoint
        {
            GreenState = Passed,
            GrayState = Ahead,
            YellowState = Current,
            BossSprites = Bosses,
            IconParent = icon,
            DiscImage = disc,
            PointImage = sign,
            BossImage = boss,
            SelectedImage = selected,
            SelectedAnimator = selected.Object.Animate(MapMotions.Highlight),
            EffectParent = effects,
            EffectTemplate = WinEffect,
            Animator = root.Animate(MapMotions.Point),
        });
    }

    /// <summary>
    /// The darker box reaches 7 beyond the tag on one side, which gives the disc a visible
    /// thickness.
    /// </summary>
    private static Artwork Disc(Color color) => new(
    [
        new BoxLayer(color.Shaded(0.45f), color.Shaded(0.45f), Panels.Round) { Inset = new(0, 0, 0, -7), Outline = 4 },
        .. Panels.Tag(color).Layers,
    ]);

    /// <summary>
    /// Joins a round head to a triangle whose tip sits at the lean, left or right of the middle.
    /// Grown binds to the polygon alone, so the head keeps its size.
    /// </summary>
    private static Shape Pin(float lean) =>
        Shape.Disc(0, 0.16f, 0.74f) | Shape.Polygon(-0.4f, -0.3f, 0.4f, -0.3f, lean, -0.86f).Grown(0.05f);

    /// <summary>
    /// Makes one picture for each colour and each lean. They follow the order of Colors, so a
    /// state's index finds its picture.
    /// </summary>
    private static MapPointBossSprite Marker(string skin, Artwork portrait) => new(
        skin,
        [.. Colors.Select(color => Pinned(portrait, LeftPin, color))],
        [.. Colors.Select(color => Pinned(portrait, RightPin, color))]);

    private static Artwork Pinned(Artwork portrait, Shape pin, Color color) => new(
    [
        new ShapeLayer(pin, color.Lit(0.45f), color.Shaded(0.1f)) { Outline = 0.07f },
        new ShapeLayer(PinFace, color.Lit(0.55f), color.Lit(0.85f)),
        .. Icons.Placed(portrait, 0, 0.2f, 0.62f),
    ]);
}
