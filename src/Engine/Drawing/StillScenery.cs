using System.Runtime.InteropServices;

namespace Vantors.Engine.Drawing;

/// <summary>
/// Draws the meshes below its object as one mesh for each material and neighbourhood. It takes those that show when it is first
/// drawn; one that then moves against this object, hides or gets values of its own leaves for good, so nothing needs marking.
/// </summary>
public sealed class StillScenery : Behaviour, IDrawable
{
    private const float Tolerance = 2e-3f;

    /// <summary>A long street is merged in stretches of this length, so that those out of view can be skipped.</summary>
    private const float CellSize = 28;

    /// <summary>A larger mesh is worth a call of its own.</summary>
    private const int MostTriangles = 3000;

    /// <summary>A smaller group is not worth a call of its own, and joins the other small ones of its district.</summary>
    private const int FewestTriangles = 1200;

    private const int CellsAcrossDistrict = 3;

    private readonly List<Group> _groups = [];
    private readonly Queue<MeshRenderer> _newcomers = [];
    private bool _hasGathered;

    public void Draw(DrawList list)
    {
        if (!Matrix4x4.Invert(Object.LocalToWorld, out var worldToLocal))
            return;

        if (!_hasGathered)
            Gather(worldToLocal);

        foreach (var group in _groups)
            DropChanged(group, worldToLocal);
        while (_newcomers.TryDequeue(out var renderer))
            Admit(renderer, worldToLocal);

        foreach (var group in _groups)
            list.AddMesh(group.Merged(), group.Material, Object.LocalToWorld, hasShadows: group.HasShadows);
    }

    private static bool CanMerge(MeshRenderer renderer) =>
        renderer is { IsRunning: true, Exists: true, Mesh.TriangleCount: <= MostTriangles, Props: null }
        && renderer.Material is { IsFigure: false, Tint.A: 1 } && DrawList.IsInWorld(renderer.Object);

    private static bool HasMoved(in Matrix4x4 from, in Matrix4x4 to)
    {
        var change = to - from;
        return change.X.Length() + change.Y.Length() + change.Z.Length() + change.W.Length() > Tolerance;
    }

    private void Gather(in Matrix4x4 worldToLocal)
    {
        _hasGathered = true;
        foreach (var renderer in Object.GetAllInChildren<MeshRenderer>())
            Admit(renderer, worldToLocal);

        foreach (var small in _groups.FindAll(group => group.Members.Sum(member => member.Mesh.TriangleCount) < FewestTriangles))
        {
            _groups.Remove(small);
            var district = new Cell(Vector3.Round(small.Cell.Index / CellsAcrossDistrict), IsDistrict: true);
            GroupFor(small.Members[0].Renderer, district).Members.AddRange(small.Members);
        }
    }

    private Group GroupFor(MeshRenderer renderer, Cell cell)
    {
        var group = _groups.Find(group => group.Cell == cell && group.Suits(renderer));
        if (group is null)
            _groups.Add(group = new Group(renderer.Material, renderer.HasShadows, cell));
        return group;
    }

    private void Admit(MeshRenderer renderer, in Matrix4x4 worldToLocal)
    {
        if (!CanMerge(renderer) || renderer.Object.GetInParents<StillScenery>() != this)
            return;

        var place = renderer.Object.LocalToWorld * worldToLocal;
        var group = GroupFor(renderer, new Cell(Vector3.Round(place.Translation / CellSize)));
        group.Members.Add(new Member(renderer, renderer.Mesh!, place));
        group.Mesh = null;
        renderer.MergedInto = this;
    }

    private void DropChanged(Group group, in Matrix4x4 worldToLocal)
    {
        for (var i = group.Members.Count - 1; i >= 0; i--)
        {
            ref var member = ref CollectionsMarshal.AsSpan(group.Members)[i];
            var renderer = member.Renderer;
            var isStill = CanMerge(renderer) && renderer.Mesh == member.Mesh && renderer.Object.IsAtOrBelow(Object)
                && !HasMoved(member.Place, renderer.Object.LocalToWorld * worldToLocal);
            if (isStill && group.Suits(renderer))
                continue;

            group.Members.RemoveAt(i);
            group.Mesh = null;
            renderer.MergedInto = null;
            if (isStill)
                _newcomers.Enqueue(renderer);
        }
    }

    private readonly record struct Member(MeshRenderer Renderer, Mesh Mesh, Matrix4x4 Place);

    private readonly record struct Cell(Vector3 Index, bool IsDistrict = false);

    private sealed record Group(Material Material, bool HasShadows, Cell Cell)
    {
        public List<Member> Members { get; } = [];

        /// <summary>Null after the members have changed.</summary>
        public Mesh? Mesh { get; set; }

        public bool Suits(MeshRenderer renderer) => renderer.Material == Material && renderer.HasShadows == HasShadows;

        public Mesh Merged() => Mesh ??= new Mesh([.. Members.Select(member => (member.Mesh, member.Place))]);
    }
}
