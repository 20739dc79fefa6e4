/*
 * Paints the track behind a level's progress points, and supplies the template for those points.
 * Each late update collects the points from the children and moves the green's reach towards the
 * first one that is not on; Paint then draws from that list and reach. The points' own check marks
 * are child images with their own animator, so this widget draws only the groove, the green and
 * the discs. AddFloorRow puts the widget and a row layout on one object, which is the parent the
 * points must be added to.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;
using Vantors.Game.Ui.Hud;

namespace Vantors.Content.Screens.Hud;

/// <summary>The track under a level's progress points: green as far as they are done, and gold at the floor being played.</summary>
public sealed class FloorRow : Widget
{
    /// <summary>
    /// With the row's spacing of 38, the centres lie 96 apart.
    /// </summary>
    private const float PointSize = 58;
    private const float GrooveHeight = 14;
    private const float FloorsPerSecond = 2.5f;

    private static readonly Artwork Groove = Panels.Box(Palette.Navy, Panels.Round, outline: 4);
    private static readonly Artwork Filling = Panels.Filling(Palette.Reward);
    private static readonly Artwork Ahead = Disc(Palette.Slate, Palette.Navy);
    private static readonly Artwork Halo = Disc(Color.White, Palette.Mist);
    private static readonly Artwork Present = new(new BoxLayer(Palette.Gold.Lit(0.4f), Palette.Best, Panels.Round));
    private static readonly Artwork Summit = Disc(Palette.Title.Lit(0.25f), Palette.Title.Shaded(0.15f));
    private static readonly AnimatorController PointMotion = MakePointMotion();

    /// <summary>
    /// Refilled in each late update and read by Paint. Its order is that of the floors, so an index
    /// here is a floor's number from zero.
    /// </summary>
    private readonly List<ProgressPoint> _points = [];

    /// <summary>How many floors the green has covered.</summary>
    private float _reach;

    public static Template PointTemplate { get; } = new("ProgressPoint", root =>
    {
        var check = root.Place(Placement.Center(PointSize, PointSize)).AddImage("Done", Icons.Done, Placement.Inset(-2));
        root.Add(new ProgressPoint { Animator = check.Object.Animate(PointMotion) });
    });

    /// <summary>
    /// FindIndex gives -1 when no point is off, which means all are done, hence the count. With on,
    /// on, off, off it is 2; with no points it is 0.
    /// </summary>
    private int Done => _points.FindIndex(static point => !point.IsOn) is >= 0 and var first ? first : _points.Count;

    protected override void OnLateUpdate()
    {
        _points.Clear();
        Object.CollectInChildren(_points);
        // The speed grows with the distance: from 0 to 4 it starts at 10 floors a second and eases
        // to 2.5 for the last one. Going back, the distance is negative and the speed stays 2.5.
        // Unscaled time keeps it moving in slow motion.
        _reach = Mathx.MoveTowards(_reach, Done, FloorsPerSecond * Time.UnscaledDelta * MathF.Max(1, Done - _reach));
    }

    protected override void Paint(in Brush brush)
    {
        if (_points.Count == 0)
            return;

        var (first, last) = (CenterOf(0).X, CenterOf(_points.Count - 1).X);
        Groove.Paint(brush, Span(first, last));
        // With five points there are four gaps, so a reach of 2 fills half, up to the third
        // centre. The lower bound of 1 avoids dividing by zero when there is a single point.
        Filling.Paint(brush, Span(first, Mathx.Lerp(first, last, _reach / Math.Max(1, _points.Count - 1))));
        for (var i = 0; i < _points.Count; i++)
            PaintFloor(brush, i);
    }

    private static Artwork Disc(Color top, Color bottom) => new(new BoxLayer(top, bottom, Panels.Round) { Outline = 4 });

    private static Area Span(float from, float to) => new(new Vector2(from, -GrooveHeight / 2), new Vector2(to, GrooveHeight / 2));

    private static AnimatorController MakePointMotion()
    {
        var (hidden, controller) = (new Pose().Scale(0).Alpha(0), new AnimatorController("ProgressPoint"));
        var stamp = new Clip(hidden).To(new Pose().Scale(1.7f), 0.18f, Ease.OutCubic).To(new Pose(), 0.3f, Ease.OutBack);
        // No state leads on to another, so a point keeps the last pose it was given; the stamp
        // ends in the same pose as On.
        controller.Base.Triggered(ProgressPoint.Off, hidden);
        controller.Base.Triggered(ProgressPoint.On, new Pose());
        controller.Base.Triggered(ProgressPoint.In, stamp);
        return controller;
    }

    private void PaintFloor(in Brush brush, int index)
    {
        // A floor turns gold only once the green has arrived there. When all are done, Done equals
        // the count and no floor is present.
        var (center, isPresent) = (CenterOf(index), index == Done && _reach >= index);
        // The present floor swells between 59 and 65, and its gold disc is 12 smaller, which
        // leaves a ring of 6 for the halo.
        var size = isPresent ? PointSize + 4 + 3 * Mathx.Sin(Time.UnscaledNow * 300) : 36;
        if (isPresent)
            Halo.Paint(brush, Area.Around(center, new Vector2(size)));

        // The last floor shows its skull until it is done; afterwards it gets the same small disc
        // as the others.
        if (index == _points.Count - 1 && !_points[index].IsOn)
        {
            (isPresent ? Present : Summit).Paint(brush, Area.Around(center, new Vector2(isPresent ? size - 12 : PointSize)));
            Icons.Skull.Paint(brush, Area.Around(center, new Vector2(40)));
        }
        else
        {
            (isPresent ? Present : Ahead).Paint(brush, Area.Around(center, new Vector2(isPresent ? size - 12 : size)));
        }
    }

    /// <summary>
    /// Local positions are used directly as brush coordinates, so the points must be direct
    /// children of this object.
    /// </summary>
    private Vector2 CenterOf(int index) => _points[index].Object.LocalPosition.XY;
}

/// <summary>Adds a <see cref="FloorRow"/> to a screen.</summary>
public static class FloorRows
{
    /// <summary>The parent for a <see cref="LevelProgress"/> with <see cref="FloorRow.PointTemplate"/>. It is 64 high.</summary>
    public static SceneObject AddFloorRow(this SceneObject parent, Placement place, Placement? tall = null) =>
        parent.AddWidget("Floors", new FloorRow(), place, tall).Object.Add(new RowLayout { Spacing = 38 }).Object;
}
