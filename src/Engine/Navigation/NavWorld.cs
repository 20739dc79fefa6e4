using Vantors.Engine.Navigation.Crowds;
using Vantors.Engine.Navigation.Surface;

namespace Vantors.Engine.Navigation;

/// <summary>The run's surface, what is cut out of it, and who walks on it.</summary>
internal sealed class NavWorld
{
    private readonly Carver _carver = new();

    public List<NavSurface> Surfaces { get; } = [];

    public List<NavObstacle> Obstacles => _carver.Obstacles;

    public Crowd Crowd { get; } = new();

    /// <summary>The newest surface, with the obstacles cut out as they stand now.</summary>
    public NavMeshData? Data
    {
        get
        {
            var data = Surfaces.Count > 0 ? Surfaces[^1].Data : null;
            _carver.Refresh(data);
            return data;
        }
    }

    public void Recarve(Bounds bounds) => _carver.Invalidate(bounds);

    public void Step(float seconds)
    {
        if (seconds > 0)
            Crowd.Step(Data, seconds);
    }
}
