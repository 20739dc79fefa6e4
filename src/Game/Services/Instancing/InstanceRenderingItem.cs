using System.Runtime.InteropServices;
using Vantors.Engine.Drawing;

namespace Vantors.Game.Services.Instancing;

/// <summary>All copies of one mesh with the same material and block of values.</summary>
internal sealed class InstanceRenderingItem(Mesh mesh, Material material, MaterialProps? materialProps)
{
    private readonly List<Matrix4x4> _places = [];

    /// <summary>The world matrix of each copy, by its record's id.</summary>
    public Dictionary<int, Matrix4x4> Items { get; } = [];

    public void Render()
    {
        _places.Clear();
        foreach (var place in Items.Values)
            _places.Add(place);

        for (var first = 0; first < _places.Count; first += InstanceRenderingService.MaxBatchSize)
            Draw(CollectionsMarshal.AsSpan(_places).Slice(first, Math.Min(InstanceRenderingService.MaxBatchSize, _places.Count - first)));
    }

    private void Draw(ReadOnlySpan<Matrix4x4> batch)
    {
        try
        {
            Graphics.DrawInstanced(mesh, material, batch, materialProps);
        }
        catch (Exception exception)
        {
            Log.Once(LogLevel.Error, $"MeshInstanceRender faild Material:{material.Name} {exception.Message}");
        }
    }
}
