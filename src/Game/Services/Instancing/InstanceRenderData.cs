using Vantors.Engine.Drawing;

namespace Vantors.Game.Services.Instancing;

/// <summary>One mesh of an object, as the <see cref="InstanceRenderingService"/> draws it.</summary>
public readonly record struct InstanceRenderData(SceneObject Transform, Mesh Mesh, Material Material, MaterialProps? MaterialProps = null)
{
    public int Id => Transform.Id;

    /// <summary>Records with equal keys are drawn together.</summary>
    internal (Mesh, Material, MaterialProps?) Key => (Mesh, Material, MaterialProps);
}
