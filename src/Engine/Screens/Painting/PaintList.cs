/*
 * Flattens the object trees of the canvases into patches and model slots, read through two spans.
 * Either collecting method empties the lists before refilling them, so the spans must be used
 * before the next collection. Trees are walked depth first, parents before children and earlier
 * siblings first, so later patches lie on top. A model slot stores how many patches precede it,
 * which ties both lists into one order.
 */
using System.Runtime.InteropServices;
using Vantors.Engine.Cameras;
using Vantors.Engine.Drawing;

namespace Vantors.Engine.Screens.Painting;

/// <summary>
/// What the canvases look like in this frame, back to front. Only whoever draws fills it, so a headless run pays nothing.
/// </summary>
public sealed class PaintList(IFieldAtlas atlas)
{
    private readonly List<Patch> _patches = [];
    private readonly List<ModelSlot> _models = [];
    private readonly List<(float Distance, WorldCanvas Canvas)> _signs = [];

    public ReadOnlySpan<Patch> Patches => CollectionsMarshal.AsSpan(_patches);

    public ReadOnlySpan<ModelSlot> Models => CollectionsMarshal.AsSpan(_models);

    internal IFieldAtlas Atlas => atlas;

    /// <summary>Lists the canvases that cover the window, in canvas units.</summary>
    public void CollectScreens()
    {
        Clear();
        foreach (var canvas in Canvas.Running)
        {
            canvas.Arrange();
            Paint(canvas.Object, new Brush(this, Matrix4x4.Identity));
        }
    }

    /// <summary>Lists the canvases in the world that walls hide, or those that they do not, in world space.</summary>
    public void CollectWorld(Camera camera, bool alwaysOnTop)
    {
        Clear();
        foreach (var canvas in WorldCanvas.Running)
        {
            if (canvas.AlwaysOnTop == alwaysOnTop && DrawList.IsInWorld(canvas.Object))
                _signs.Add((Vector3.DistanceSquared(canvas.Object.Position, camera.Object.Position), canvas));
        }

        // Farthest first, so nearer canvases paint over those behind: squared distances 9, 25, 4
        // become 25, 9, 4.
        _signs.Sort(static (a, b) => b.Distance.CompareTo(a.Distance));
        foreach (var (_, canvas) in _signs)
        {
            canvas.Object.Get<Widget>()?.Arrange();
            Paint(canvas.Object, new Brush(this, canvas.ToWorld(camera)));
        }
    }

    internal void Add(in Patch patch) => _patches.Add(patch);

    internal void Add(in ModelSlot slot) => _models.Add(slot);

    /// <summary>
    /// The brush is a copy, so changes to it reach the target's subtree but not its siblings. The
    /// caller's matrix must already place the target.
    /// </summary>
    private static void Paint(SceneObject target, Brush brush)
    {
        if (target.Get<AlphaGroup>() is { } group)
            brush = brush.Tinted(Color.White.WithAlpha(Mathx.Clamp01(group.Alpha)));
        if (brush.Tint.A <= 0)
            return;
        if (target.Get<Button>() is { } button)
            brush = button.Dress(brush);

        if (target.Get<Widget>() is { Enabled: true } widget)
        {
            PaintOwnLook(widget, brush);
            // Narrowed after the widget's own look, which therefore obeys only its ancestors'
            // clips. Nested clips intersect.
            if (widget.Clips)
                brush = brush with { Clip = widget.LocalArea.Transformed(brush.Matrix).Within(brush.Clip) };
        }

        for (var i = 0; i < target.Children.Count; i++)
        {
            var child = target.Children[i];
            if (child.ActiveSelf && child.Exists && child.Get<IModelStage>() is null)
                Paint(child, brush with { Matrix = LocalMatrix(child) * brush.Matrix });
        }
    }

    private static void PaintOwnLook(Widget widget, in Brush brush)
    {
        // A widget that throws is reported, and its children and siblings are still painted.
        // Patches it added before failing stay listed.
        try
        {
            widget.Paint(brush);
        }
        catch (Exception exception)
        {
            widget.Report(nameof(Widget.Paint), exception);
        }
    }

    /// <summary>
    /// Row vectors apply the leftmost factor first: with scale 2 and position 10, a point at 3
    /// lands at 16.
    /// </summary>
    private static Matrix4x4 LocalMatrix(SceneObject target) =>
        Matrix4x4.CreateScale(target.LocalScale) * Matrix4x4.CreateFromQuaternion(target.LocalRotation)
        * Matrix4x4.CreateTranslation(target.LocalPosition with { Z = 0 });

    private void Clear()
    {
        _patches.Clear();
        _models.Clear();
        _signs.Clear();
    }
}
