namespace Vantors.Game.Config.Worlds;

/// <summary>Clads the floors of one shape. Floors come with their own fronts, so no setter claims one and none places a piece.</summary>
public abstract record AbstractFacadeSetter(IReadOnlyList<Template> FloorPrefabs, Template? FacadePrefab, Template? CornerPrefab)
{
    public bool IsCopyOfOriginalPrefab(SceneObject floor) => false;

    /// <summary>Answers how many neighbouring floors it has found.</summary>
    public int SetFacades(SceneObject floor, SceneObject[] nextFloors, List<SceneObject> createdFacades) => 0;
}

/// <summary>The setter of box floors.</summary>
public sealed record BoxFacadeSetter(IReadOnlyList<Template> FloorPrefabs, Template? FacadePrefab, Template? CornerPrefab)
    : AbstractFacadeSetter(FloorPrefabs, FacadePrefab, CornerPrefab);

/// <summary>The setter of triangle floors.</summary>
public sealed record TriangleFacadeSetter(IReadOnlyList<Template> FloorPrefabs, Template? FacadePrefab, Template? CornerPrefab)
    : AbstractFacadeSetter(FloorPrefabs, FacadePrefab, CornerPrefab);
