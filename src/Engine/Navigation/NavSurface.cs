namespace Vantors.Engine.Navigation;

/// <summary>Puts a walkable surface into the scene for as long as it is enabled. Of several, the one enabled last counts.</summary>
public sealed class NavSurface : Behaviour
{
    public NavMeshData? Data { get; set; }

    protected override void OnEnable() => Run.State<NavWorld>().Surfaces.Add(this);

    protected override void OnDisable() => Run.State<NavWorld>().Surfaces.Remove(this);
}
