using Vantors.Engine.Drawing;

namespace Vantors.Content.Props.Models;

/// <summary>A mesh that stands on its origin and faces +z, with the size of the box around it.</summary>
internal sealed record Model(Vector3 Size, Mesh Mesh)
{
    public Model(float width, float height, float depth, Action<MeshKit> build) : this(new(width, height, depth), Mesh.Build(build)) { }

    public Vector3 Center => Vector3.Up * Size.Y / 2;
}
