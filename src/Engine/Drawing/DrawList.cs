using System.Runtime.InteropServices;
using Vantors.Engine.Drawing.Batching;
using Vantors.Engine.Drawing.Modelling;
using Vantors.Engine.Screens;

namespace Vantors.Engine.Drawing;

/// <summary>All that one picture shows: meshes, lamps and sprites. Filling it anew allocates nothing once it is warm.</summary>
public sealed class DrawList
{
    /// <summary>Where the view is this many units high, a coarse mesh is off by less than one of 720 pixels.</summary>
    private const float CoarseViewHeight = 9;

    /// <summary>And where it is this high, so is a rough one by little more than one.</summary>
    private const float RoughViewHeight = 17;

    /// <summary>From here on the fallen go without shadow, which is half of what they cost.</summary>
    private const float FaintViewHeight = 26;

    private readonly List<DrawItem> _items = [];
    private readonly List<int> _skinned = [];
    private readonly List<DrawLamp> _lamps = [];

    public View View { get; private set; }

    /// <summary>What lies outside is not drawn.</summary>
    public Frustum Frustum { get; private set; }

    public SpriteList Sprites { get; } = new();

    public ReadOnlySpan<DrawItem> Items => CollectionsMarshal.AsSpan(_items);

    public ReadOnlySpan<DrawLamp> Lamps => CollectionsMarshal.AsSpan(_lamps);

    /// <summary>A box around the meshes and sprites.</summary>
    public Bounds Bounds
    {
        get
        {
            var bounds = Bounds.Empty;
            foreach (ref readonly var item in Items)
                bounds = bounds.Including(item.Bounds);
            for (var i = 0; i < Sprites.Count; i++)
                bounds = bounds.Including(Bounds.Around(Sprites[i].Center, Vector3.Abs(Sprites[i].Right) + Vector3.Abs(Sprites[i].Up)));
            return bounds;
        }
    }

    /// <summary>Fills the list with the whole scene but for what screens show.</summary>
    public void CollectWorld(in View view)
    {
        Begin(view);
        var roots = Scene.Roots;
        for (var i = 0; i < roots.Count; i++)
            Visit(roots[i], worldOnly: true);
        Graphics.AddTo(this);
        Sprites.Sort();
    }

    /// <summary>Fills the list with every mesh that the scene may come to show, in view or not, hidden or not.</summary>
    public void CollectEverything(in View view)
    {
        var renderers = Scene.Roots.SelectMany(root => root.GetAllInChildren<Renderer>(includeInactive: true)).ToList();
        Mesh.BuildAll(renderers.Select(renderer => renderer.Mesh).OfType<Mesh>());
        CollectWorld(view);
        Frustum = Frustum.Everywhere;
        foreach (var renderer in renderers)
        {
            if (!renderer.IsRunning)
                renderer.Draw(this);
        }
    }

    /// <summary>Swaps the figures that stand far off for their coarse or rough meshes.</summary>
    public void CoarsenFarFigures()
    {
        foreach (ref var item in CollectionsMarshal.AsSpan(_items))
        {
            // In the mesh's own units, or a giant would show its facets.
            var viewHeight = Vector3.Distance(item.Bounds.Center, View.Eye) * 2 * View.HalfSize.Y / item.Place.Y.Length();
            if (!item.Material.IsFigure || viewHeight <= CoarseViewHeight)
                continue;

            item = item with { Mesh = item.Mesh.At(viewHeight > RoughViewHeight ? Fineness.Rough : Fineness.Coarse) };
            if (viewHeight > FaintViewHeight && item.Props is { Pallor: >= 1 })
                item = item with { HasShadows = false };
        }
    }

    /// <summary>Fills the list with one object and what is below it, on whatever layer.</summary>
    public void Collect(SceneObject root, in View view)
    {
        Begin(view);
        Visit(root, worldOnly: false);
        Sprites.Sort();
    }

    public void AddMesh(Mesh mesh, Material material, in Matrix4x4 place, MaterialProps? props = null, bool hasShadows = true)
    {
        if (mesh.TriangleCount > 0)
            _items.Add(new DrawItem(mesh, material, place, props, hasShadows, mesh.Bounds.Transformed(place)));
    }

    public void AddLamp(Vector3 position, float reach, Color color, float intensity)
    {
        if (reach > 0 && intensity > 0)
            _lamps.Add(new DrawLamp(position, reach, new Light(color, intensity)));
    }

    /// <summary>False for what stands on the stage of a screen.</summary>
    internal static bool IsInWorld(SceneObject candidate) => candidate.Layer != ModelView.Layer;

    internal void AddSkinned(SkinnedMeshRenderer part)
    {
        var bounds = part.Bounds;
        if (bounds.IsEmpty)
            return;

        for (var i = _skinned.Count - 1; i >= 0; i--)
        {
            ref var item = ref CollectionsMarshal.AsSpan(_items)[_skinned[i]];
            if (item.Props != part.Props || item.HasShadows != part.HasShadows || !HaveSameBones(item.Bones!, part.Bones)
                || item.Material != part.Material)
            {
                continue;
            }

            item = item with { Mesh = item.Mesh.UnitedWith(part.Mesh!), Bounds = item.Bounds.Including(bounds) };
            return;
        }

        _skinned.Add(_items.Count);
        var place = part.Object.LocalToWorld;
        _items.Add(new DrawItem(part.Mesh!, part.Material, place, part.Props, part.HasShadows, bounds) { Bones = part.Bones });
    }

    private static bool HaveSameBones(ReadOnlySpan<SceneObject?> a, ReadOnlySpan<SceneObject?> b) => a.SequenceEqual(b);

    private void Begin(in View view)
    {
        View = view;
        Frustum = new Frustum(view.WorldToClip);
        Sprites.Begin(view);
        _items.Clear();
        _skinned.Clear();
        _lamps.Clear();
    }

    private void Visit(SceneObject visited, bool worldOnly)
    {
        if (!visited.ActiveInScene || !visited.Exists)
            return;

        var (firstItem, firstSprite) = (_items.Count, Sprites.Count);

        // Merged scenery goes before the other behaviours of its object, which it may draw in their stead.
        if (!worldOnly || IsInWorld(visited))
        {
            Ask(visited.Behaviours, scenery: true);
            Ask(visited.Behaviours, scenery: false);
        }

        var children = visited.Children;
        for (var i = 0; i < children.Count; i++)
            Visit(children[i], worldOnly);

        if ((_items.Count > firstItem || Sprites.Count > firstSprite) && visited.Get<Swell>() is { Size: not 1 } swell)
        {
            Warp(firstItem, swell.Warp);
            Sprites.Warp(firstSprite, swell.Warp);
        }
    }

    private void Warp(int firstItem, in Matrix4x4 warp)
    {
        foreach (ref var item in CollectionsMarshal.AsSpan(_items)[firstItem..])
            item = item.Warped(warp);
    }

    private void Ask(IReadOnlyList<Behaviour> behaviours, bool scenery)
    {
        for (var i = 0; i < behaviours.Count; i++)
        {
            var behaviour = behaviours[i];
            if (behaviour is StillScenery != scenery || behaviour is not IDrawable drawable || !behaviour.IsRunning || !behaviour.Exists)
                continue;

            try
            {
                drawable.Draw(this);
            }
            catch (Exception exception)
            {
                behaviour.Report(nameof(IDrawable.Draw), exception);
            }
        }
    }
}
