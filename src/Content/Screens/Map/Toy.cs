/*
 * Builds a small picture out of strokes through chained calls, each of which changes this toy and
 * returns it. Strokes are gathered in three lists, and At gives them out as ground, outlines and
 * coats, moved and scaled to a place. Since all the ink lies beneath all the coats, inner edges
 * are covered and one outline is left around the whole. Within a list, strokes keep the order of
 * the calls, so the parts at the back must be added first. Most solid shapes end in Add, while
 * triangles, hoops and signs write to the lists themselves.
 */
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens.Art;

namespace Vantors.Content.Screens.Map;

/// <summary>
/// Draws one thing of the map, back to front, with one outline around all of it. It stands on its origin, and is seen from a corner
/// with the sun on the left. Places are x and y on the map.
/// </summary>
internal sealed class Toy
{
    private const float Line = 4;

    /// <summary>The two ways along the ground that lead away from the eye.</summary>
    private static readonly Vector2 Right = new(0.87f, 0.4f);
    private static readonly Vector2 Left = new(-0.87f, 0.4f);
    private static readonly Artwork Inked = Panels.Box(Palette.Ink, Panels.Round);
    private static readonly Shape Wedge = Shape.Polygon(-0.8f, -0.8f, 0.8f, -0.8f, 0, 0.8f);

    private readonly List<Stroke> _ground = [];
    private readonly List<Stroke> _outlines = [];
    private readonly List<Stroke> _coats = [];
    /// <summary>
    /// Set only while Wheel runs. Add copies it into its strokes, so shapes that bypass Add, such
    /// as triangles and hoops, don't turn.
    /// </summary>
    private (Vector2 Hub, float Spin) _turning;

    public IEnumerable<Stroke> At(Vector2 place, float scale = 1)
    {
        // Scale comes first, so the place itself isn't scaled. The hub moves along with the pose,
        // or a wheel would turn about its old place: at (100, 50) and scale 2, a hub at (10, 20)
        // goes to (120, 90).
        var move = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(place);
        return _ground.Concat(_outlines).Concat(_coats)
            .Select(stroke => stroke with { Pose = stroke.Pose * move, Hub = Vector2.Transform(stroke.Hub, move) });
    }

    /// <summary>An oval that lies flat, outside the outline.</summary>
    public Toy Patch(float x, float y, float width, Color color)
    {
        var flat = Matrix3x2.CreateScale(1, 0.48f) * Matrix3x2.CreateTranslation(x, y);
        _ground.Add(new Stroke(Panels.Box(color, Panels.Round), new Vector2(width), flat));
        return this;
    }

    /// <summary>
    /// Shifted to the right by a tenth of its width, away from the sun.
    /// </summary>
    public Toy Shadow(float width) => Patch(width * 0.1f, -2, width, Palette.Navy.WithAlpha(0.22f));

    /// <summary>An upright rounded box on the middle of its bottom edge.</summary>
    public Toy Post(float x, float y, float width, float height, int color, float radius = 3) =>
        Add(Lit(color, radius), new Vector2(width, height), Matrix3x2.CreateTranslation(x, y + height / 2));

    /// <summary>
    /// Here y is the centre, while Post takes the bottom: a ball of 36 at y 14 becomes a post that
    /// starts at -4.
    /// </summary>
    public Toy Ball(float x, float y, float size, int color) => Post(x, y - size / 2, size, size, color, Panels.Round);

    public Toy Disc(float x, float y, float width, int color) =>
        Add(Lit(color, Panels.Round), new Vector2(width), Matrix3x2.CreateScale(1, 0.45f) * Matrix3x2.CreateTranslation(x, y));

    /// <summary>
    /// The lower disc rounds the foot of the wall, and the upper one comes last to cover the wall's
    /// top edge.
    /// </summary>
    public Toy Drum(float x, float y, float width, float height, int color, int top) =>
        Disc(x, y, width, color).Post(x, y, width, height, color, 0).Disc(x, y + height, width, top);

    public Toy Stick(float x, float y, float toX, float toY, float width, int color)
    {
        // Only the size and pose of this stroke are used. Its ink is left behind, as Add makes its
        // own outline.
        var bar = Stroke.Between(new Vector2(x, y), new Vector2(toX, toY), width, Inked);
        return Add(Lit(color, Panels.Round), bar.Size, bar.Pose);
    }

    public Toy Hoop(float x, float y, float size, float width, int color)
    {
        var pose = Matrix3x2.CreateTranslation(x, y);
        _outlines.Add(new Stroke(Panels.Ring(Palette.Ink, width + 2 * Line), new Vector2(size - 2 * Line), pose));
        _coats.Add(new Stroke(Panels.Ring(Color.Hex(color), width), new Vector2(size), pose));
        return this;
    }

    /// <summary>A four-sided point on the middle of its base.</summary>
    public Toy Peak(float x, float y, float width, float height, int color)
    {
        var (foot, side) = (new Vector2(x, y), new Vector2(width / 2, 0));
        // The near corner drops by a fifth of the width, which gives the base its depth. A peak 50
        // wide at y 20 has its near corner at y 10.
        var (near, tip) = (foot - new Vector2(0, width * 0.2f), foot + new Vector2(0, height));
        // The left side reaches one unit past the near corner, so that the right side overlaps it
        // and no gap shows between them.
        return Triangle(foot - side, near + Vector2.UnitX, tip, Color.Hex(color)).Triangle(near, foot + side, tip, Shade(color));
    }

    /// <summary>A box on the middle of its base, with rows of windows if they have a colour.</summary>
    public Toy Block(float x, float y, float width, float depth, float height, int color, int? windows = null, int? top = null)
    {
        var (along, across, up) = (Right * width, Left * depth, new Vector2(0, height));
        // The corner nearest the eye, from which both visible walls start. The place given is thus
        // the middle of the footprint, not its lowest point.
        var corner = new Vector2(x, y) - (along + across) / 2;
        // The left wall faces the sun and keeps its colour, while the right one is shaded.
        Face(corner, across, up, Color.Hex(color)).Face(corner, along, up, Shade(color));
        Face(corner + up, along, across, top is { } lid ? Color.Hex(lid) : Color.Hex(color).Lit(0.45f));
        return windows is { } glass ? Panes(corner, across, height, Color.Hex(glass)).Panes(corner, along, height, Shade(glass)) : this;
    }

    /// <summary>A pitched roof for a block of this width and depth whose top lies at a place.</summary>
    public Toy Roof(float x, float y, float width, float depth, float height, int color, int gable)
    {
        // The roof is a little larger than its block, so the eaves stand out on each side.
        var (along, across) = (Right * (width + 6), Left * (depth + 8));
        var corner = new Vector2(x, y - 2) - (along + across) / 2;
        var ridge = corner + across / 2 + new Vector2(0, height);
        // The far slope has to come first, as the gable and the near slope partly cover it.
        return Face(corner + across, along, ridge - corner - across, Shade(color))
            .Triangle(corner + across, corner, ridge, Color.Hex(gable))
            .Face(corner, along, ridge - corner, Color.Hex(color));
    }

    public Toy Flag(float x, float y, float height, int color) => Stick(x, y, x, y + height, 3, 0xFFFFFF)
        .Triangle(new Vector2(x, y + height), new Vector2(x, y + height - 20), new Vector2(x + 32, y + height - 10), Color.Hex(color));

    /// <summary>
    /// A negative width makes the sail point to the left.
    /// </summary>
    public Toy Sail(float x, float y, float width, float height, int color) =>
        Triangle(new Vector2(x, y), new Vector2(x + width, y), new Vector2(x, y + height), Color.Hex(color));

    public Toy Sign(Artwork icon, float x, float y, float size)
    {
        _coats.Add(new Stroke(icon, new Vector2(size), Matrix3x2.CreateTranslation(x, y)));
        return this;
    }

    /// <summary>Draws spokes that turn about a hub. Each is given the place of its end.</summary>
    public Toy Wheel(float x, float y, float radius, int spokes, float spin, Action<int, float, float> spoke)
    {
        _turning = (new Vector2(x, y), spin);
        // Ends go clockwise from 20 degrees past the top: four spokes lie at 20, 110, 200 and 290.
        for (var i = 0; i < spokes; i++)
            spoke(i, x + radius * Mathx.Sin(360f * i / spokes + 20), y + radius * Mathx.Cos(360f * i / spokes + 20));
        // Cleared so that whatever is added after the wheel stands still.
        _turning = default;
        return this;
    }

    private static Color Shade(int color) => Color.Lerp(Color.Hex(color), Color.Hex(0x3C3C9C), 0.28f);

    private static BoxLayer Lit(int color, float radius) => new(Color.Hex(color).Lit(0.2f), Color.Hex(color).Shaded(0.08f), radius);

    private Toy Panes(Vector2 corner, Vector2 wall, float height, Color glass)
    {
        // A pane for about every 17 along and 24 up, and at least one each way. A wall 40 long and
        // 30 high gets two columns and one row.
        var (columns, rows) = (Math.Max(1, (int)(wall.Length() / 17)), Math.Max(1, (int)(height / 24)));
        var (step, rise) = (wall / columns, new Vector2(0, height / rows));
        // The remainder of i gives the column and the quotient the row. Panes fill half of their
        // step from a quarter in, which centres them, and need no edge inside the wall.
        for (var i = 0; i < columns * rows; i++)
            Face(corner + step * (i % columns + 0.25f) + rise * (i / columns + 0.28f), step * 0.5f, rise * 0.46f, glass, isEdged: false);
        return this;
    }

    private Toy Face(Vector2 corner, Vector2 along, Vector2 up, Color color, bool isEdged = true)
    {
        var (x, y, middle) = (along.Normalized, up.Normalized, corner + (along + up) / 2);
        // One unit larger each way, so that faces which meet overlap slightly and leave no seam.
        var size = new Vector2(along.Length(), up.Length()) + Vector2.One;
        // The two directions become the axes of the pose, which slants the box into a
        // parallelogram.
        return Add(new BoxLayer(color.Lit(0.1f), color, 2), size, new Matrix3x2(x.X, x.Y, y.X, y.Y, middle.X, middle.Y), isEdged);
    }

    private Toy Triangle(Vector2 from, Vector2 to, Vector2 tip, Color color)
    {
        var foot = (from + to) / 2;
        var (x, y, middle) = (to - from, tip - foot, (foot + tip) / 2);
        // The geometric mean of base and height, so the pose stretches one as much as it shrinks
        // the other. A base of 40 and a height of 90 give 60, with scales of 2/3 and 3/2. Neither
        // may be zero, since the pose divides by it.
        var side = MathF.Sqrt(x.Length() * y.Length());
        var pose = new Matrix3x2(x.X / side, x.Y / side, y.X / side, y.Y / side, middle.X, middle.Y);
        _coats.Add(new Stroke(new Artwork(new ShapeLayer(Wedge, color.Lit(0.15f), color)), new Vector2(side / 0.8f), pose));
        // The edges are inked as lines of double width. The coat hides the inner half, which
        // leaves the usual line outside.
        foreach (var (start, end) in (ReadOnlySpan<(Vector2, Vector2)>)[(from, to), (to, tip), (tip, from)])
            _outlines.Add(Stroke.Between(start, end, 2 * Line, Inked));
        return this;
    }

    private Toy Add(BoxLayer coat, Vector2 size, Matrix3x2 pose, bool isEdged = true)
    {
        var stroke = new Stroke(new Artwork(coat), size, pose, _turning.Hub, _turning.Spin);
        _coats.Add(stroke);
        // The outline copies the coat's size, pose and turn, so both move as one.
        if (isEdged)
            _outlines.Add(stroke with { Artwork = Panels.Box(Palette.Ink, coat.Radius, Line) });
        return this;
    }
}
