using Vantors.Engine.Drawing;
using Vantors.Game.Presentation.Scenery;

namespace Vantors.Content.Buildings;

/// <summary>A part of a building that never moves. It stands on its origin and faces +z; a wall piece has its back at z = 0.</summary>
public sealed record Piece(string Name, Action<MeshKit> Model, params Solid[] Solids)
{
    public string Key => $"Buildings/{Name}";

    /// <summary>Adds what is neither mesh nor collider, such as a halo or smoke.</summary>
    public Action<SceneObject>? Extras { get; init; }

    public void Register(AssetCatalog catalog) => catalog.AddTemplate(Key, BuildOn);

    public void BuildOn(SceneObject root)
    {
        root.AddMesh(Mesh.Shared(Key, Model));
        root.Add<WorldPaletteChanger>();
        foreach (var solid in Solids)
            solid.AddTo(root);
        Extras?.Invoke(root);
    }
}
