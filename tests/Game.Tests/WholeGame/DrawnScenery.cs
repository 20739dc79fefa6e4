/*
 * Tests line segments against the triangles of drawn meshes, so that things without a collider are
 * found too. Both queries first drop the renderers whose bounds miss one box around all the lines,
 * then take each line into the space of the mesh and go through its triangles. CornersOf flattens
 * a mesh into three corners per triangle and keeps the result as long as the instance lives, so
 * reusing an instance saves that work.
 */
using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Engine.Drawing.Modelling;
using Vantors.Game.Characters;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.State;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>Casts lines against the opaque triangles of the fixed scenery, most of which has no collider.</summary>
internal sealed class DrawnScenery
{
    private readonly Dictionary<Mesh, Vector3[]> _corners = [];

    public static SceneObject Helicopter => Scene.FindFirst<HelicopterSkinChanger>()!.ModelParent;

    /// <summary>The names of the things that any of the lines passes through.</summary>
    public List<string> CrossedBy(params (Vector3 From, Vector3 To)[] lines)
    {
        var reach = ReachOf(lines);
        return
        [
            .. from part in Scene.FindAll<MeshRenderer>()
            where part.Bounds.Overlaps(reach) && IsScenery(part.Object) && lines.Any(line => Crosses(part, line.From, line.To))
            select $"{part.Object.Parent?.Name}/{part.Object.Name}",
        ];
    }

    /// <summary>Whether anything drawn but the thing itself, loose things too, is passed by any of the lines.</summary>
    public bool IsCrossed(SceneObject thing, (Vector3 From, Vector3 To)[] lines)
    {
        var reach = ReachOf(lines);
        return Scene.FindAll<MeshRenderer>().Exists(part => part.Bounds.Overlaps(reach) && !part.Object.IsAtOrBelow(thing)
            && Array.Exists(lines, line => Crosses(part, line.From, line.To)));
    }

    /// <summary>The corner of a mesh that lies farthest in a direction.</summary>
    public Vector3 TipOf(Mesh mesh, Vector3 direction) => CornersOf(mesh).MaxBy(corner => Vector3.Dot(corner, direction));

    private static Bounds ReachOf((Vector3 From, Vector3 To)[] lines) =>
        lines.Aggregate(Bounds.Empty, (bounds, line) => bounds.Including(line.From).Including(line.To));

    private static bool IsScenery(SceneObject thing) => thing.GetInParents<Killable>() is null && thing.GetInParents<RigidBody>() is null
        && thing.GetInParents<BulletController>() is null
        && !thing.IsAtOrBelow(Helicopter) && !thing.IsAtOrBelow(Data.SceneLinks.Player.Object);

    private static bool Crosses(ReadOnlySpan<Vector3> triangle, Vector3 from, Vector3 to)
    {
        // Puts the start of the line at the origin. The three volumes share a sign when the
        // endless line passes inside the triangle, and either sign will do, so both faces count. A
        // line through an edge gives a zero and is a miss.
        var (a, b, c, way) = (triangle[0] - from, triangle[1] - from, triangle[2] - from, to - from);
        var sides = new Vector3(Volume(way, a, b), Volume(way, b, c), Volume(way, c, a));
        var isWithin = Vector3.GreaterThanAll(sides, Vector3.Zero) || Vector3.LessThanAll(sides, Vector3.Zero);
        // The quotient is the place along the line, 0 at its start and 1 at its end. With the
        // plane 3 ahead, a line of length 4 straight at it gives 0.75 and crosses; one of length 2
        // gives 1.5 and falls short.
        return isWithin && Volume(a, b, c) / Vector3.Sum(sides) is > 0 and < 1;
    }

    private static float Volume(Vector3 a, Vector3 b, Vector3 c) => Vector3.Dot(a, Vector3.Cross(b, c));

    private bool Crosses(MeshRenderer part, Vector3 from, Vector3 to)
    {
        // Moving two points into the mesh's space is cheaper than moving each corner out, and lets
        // parts that share a mesh share its corners.
        from = part.Object.InverseTransformPoint(from);
        to = part.Object.InverseTransformPoint(to);
        var corners = CornersOf(part.Mesh!);
        for (var i = 0; i < corners.Length; i += 3)
        {
            if (Crosses(corners.AsSpan(i, 3), from, to))
                return true;
        }

        return false;
    }

    private Vector3[] CornersOf(Mesh mesh)
    {
        // The first result for a mesh stays, so a mesh that changes its vertices later is still
        // tested in its old shape.
        if (_corners.TryGetValue(mesh, out var corners))
            return corners;

        var data = new MeshData();
        mesh.AppendTo(data, Matrix4x4.Identity);
        var indices = data.Indices(MeshPart.Body).Concat(data.Indices(MeshPart.Details));
        return _corners[mesh] = [.. indices.Select(index => data.Vertices[(int)index].Position)];
    }
}
