namespace Vantors.Game.Config.Worlds;

/// <summary>The pieces that could clad the open sides of box and triangle floors, and where they would go.</summary>
public sealed class FacadeSettings
{
    public Template? FacadePrefab { get; init; }

    public Template? CornerPrefab { get; init; }

    public IReadOnlyList<Template> BoxPrefabs { get; init; } = [];

    public IReadOnlyList<Template> TrianglePrefabs { get; init; } = [];

    public BoxSettings? BoxSettings { get; init; }

    public TriangleSettings? TriangleSettings { get; init; }

    /// <summary>The first setter that takes the floor for one of its own, if any.</summary>
    public AbstractFacadeSetter? GetFacadeSetter(SceneObject floor) => new AbstractFacadeSetter[]
    {
        new BoxFacadeSetter(BoxPrefabs, FacadePrefab, CornerPrefab),
        new TriangleFacadeSetter(TrianglePrefabs, FacadePrefab, CornerPrefab),
    }.FirstOrDefault(setter => setter.IsCopyOfOriginalPrefab(floor));
}

/// <summary>The four sides of a box floor.</summary>
public sealed record BoxSettings(
    OneSideSettings LeftFacade, OneSideSettings RightFacade, OneSideSettings ForwardFacade, OneSideSettings BackFacade);

/// <summary>The three sides of a triangle floor.</summary>
public sealed record TriangleSettings(OneSideSettings LeftLeg, OneSideSettings RightLeg, OneSideSettings Hypotenuse);

/// <summary>The ray that looks for a neighbour on one side of a floor, and the places of that side's pieces.</summary>
public sealed record OneSideSettings(
    Vector3 RaycastFrom, Vector3 RaycastDirection, float RaycastDistance, Vector3[] FacadePosition, Vector3[] FacadeScale);
