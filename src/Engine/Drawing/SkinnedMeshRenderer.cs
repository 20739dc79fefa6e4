namespace Vantors.Engine.Drawing;

/// <summary>
/// Shows a mesh of which each vertex follows one bone. Renderers with the same bones in the same order, the same material and the
/// same block of values are drawn as one mesh, so an outfit may have many parts.
/// </summary>
public sealed class SkinnedMeshRenderer : Renderer
{
    public const int MostBones = 32;

    public SkinnedMeshRenderer() => Material = Material.Figure;

    /// <summary>By <see cref="Modelling.MeshKit.Bone"/>. What follows a missing or destroyed bone is not drawn.</summary>
    public SceneObject?[] Bones { get; set; } = [];

    public override Bounds Bounds
    {
        get
        {
            var bounds = Bounds.Empty;
            if (Mesh is not { TriangleCount: > 0 })
                return bounds;

            for (var i = 0; i < Math.Min(Bones.Length, MostBones); i++)
            {
                if (Bones[i] is { Exists: true } bone && Mesh.BoneBounds[i] is { IsEmpty: false } own)
                    bounds = bounds.Including(own.Transformed(bone.LocalToWorld));
            }

            return bounds;
        }
    }

    public override void Draw(DrawList list) => list.AddSkinned(this);
}
