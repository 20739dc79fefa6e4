using System.Runtime.InteropServices;

namespace Vantors.Engine.Drawing.Batching;

/// <summary>One copy of a mesh as the GPU reads it: the matrix as three rows that give x, y and z, and its own colours.</summary>
/// <param name="Tint">What its alpha has beyond 1 is the pallor.</param>
/// <param name="Flat">With its amount as alpha.</param>
/// <param name="Rim">With its size as alpha.</param>
public readonly record struct Instance(Vector4 X, Vector4 Y, Vector4 Z, Color Tint, Color Flat = default, Color Rim = default)
{
    public static Instance Of(in Matrix4x4 place, Color tint, MaterialProps? props = null)
    {
        var rows = Matrix4x4.Transpose(place);
        if (props is null)
            return new Instance(rows.X, rows.Y, rows.Z, tint);

        return new Instance(
            rows.X, rows.Y, rows.Z, tint.A < 1 ? tint : tint with { A = 1 + props.Pallor },
            props.FlatColor.WithAlpha(Mathx.Clamp01(props.FlatAmount)), props.RimColor.WithAlpha(Mathx.Clamp01(props.RimSize)));
    }
}

/// <summary>Copies of a mesh that go into one draw call: a stretch of the lists that all batches of a pass share.</summary>
public sealed class Batch(List<Instance> instances, List<Vector4> boneRows, List<(Mesh, Matrix4x4)> crumbs)
{
    private DrawItem _first;
    private Range _instances;
    private Range _boneRows;
    private Range _crumbs;

    /// <summary>Speaks for all copies, but for what its instance says, its bones, and among crumbs for its mesh.</summary>
    public ref readonly DrawItem First => ref _first;

    public ReadOnlySpan<Instance> Instances => CollectionsMarshal.AsSpan(instances)[_instances];

    /// <summary>For each copy of a skinned mesh, three rows for each of the <see cref="SkinnedMeshRenderer.MostBones"/>.</summary>
    public ReadOnlySpan<Vector4> BoneRows => CollectionsMarshal.AsSpan(boneRows)[_boneRows];

    /// <summary>Small meshes of any kind, to be joined into the one that the only instance shows. Most batches have none.</summary>
    public ReadOnlySpan<(Mesh Mesh, Matrix4x4 Place)> Crumbs => CollectionsMarshal.AsSpan(crumbs)[_crumbs];

    public Bounds Bounds { get; private set; }

    /// <summary>Joining turns the triangles of mirrored crumbs the right way round.</summary>
    public bool IsMirrored => Crumbs.IsEmpty && _first.IsMirrored;

    internal void Begin(in DrawItem first)
    {
        _first = first;
        Bounds = Bounds.Empty;
        _instances = instances.Count..;
        _boneRows = boneRows.Count..;
        _crumbs = crumbs.Count..;
    }

    /// <summary>Only for the batch that was begun last.</summary>
    internal void Add(in DrawItem item)
    {
        instances.Add(Instance.Of(item.Place, item.Tint, item.Props));
        if (item.Bones is { } bones)
            AddBones(bones, Matrix4x4.CreateScale(item.BoneWarp.Size) with { Translation = item.BoneWarp.Shift });

        Include(item);
    }

    /// <summary>Only for the batch that was begun last, and not together with <see cref="Add"/>.</summary>
    internal void AddCrumb(in DrawItem item)
    {
        if (Crumbs.IsEmpty)
            instances.Add(Instance.Of(Matrix4x4.Identity, item.Tint));
        crumbs.Add((item.Mesh, item.Place));
        Include(item);
    }

    private void Include(in DrawItem item)
    {
        _instances = _instances.Start..instances.Count;
        _boneRows = _boneRows.Start..boneRows.Count;
        _crumbs = _crumbs.Start..crumbs.Count;
        Bounds = Bounds.Including(item.Bounds);
    }

    private void AddBones(SceneObject?[] bones, in Matrix4x4 warp)
    {
        for (var i = 0; i < SkinnedMeshRenderer.MostBones; i++)
        {
            // A missing bone has rows of zeros, which shrinks its triangles to a point.
            var rows = i < bones.Length && bones[i] is { Exists: true } bone ? Matrix4x4.Transpose(bone.LocalToWorld * warp) : default;
            boneRows.AddRange(rows.X, rows.Y, rows.Z);
        }
    }
}
