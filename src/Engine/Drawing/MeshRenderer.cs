namespace Vantors.Engine.Drawing;

/// <summary>Shows a rigid mesh at its object's pose.</summary>
public sealed class MeshRenderer : Renderer
{
    public override Bounds Bounds => Mesh is { TriangleCount: > 0 } ? Mesh.Bounds.Transformed(Object.LocalToWorld) : Bounds.Empty;

    /// <summary>Set while this renderer is drawn as a piece of a larger mesh.</summary>
    internal StillScenery? MergedInto { get; set; }

    public override void Draw(DrawList list)
    {
        if (Mesh is not null && MergedInto?.IsRunning != true)
            list.AddMesh(Mesh, Material, Object.LocalToWorld, Props, HasShadows);
    }
}

/// <summary>The short way to give an object a mesh.</summary>
public static class MeshObjects
{
    public static MeshRenderer AddMesh(this SceneObject owner, Mesh mesh, Material? material = null) =>
        owner.Add(new MeshRenderer { Mesh = mesh, Material = material ?? Material.Plain });
}
