using Vantors.Engine.Navigation;

namespace Vantors.Game.Config.Tuning;

/// <summary>The numbered assets of cover chunks.</summary>
public sealed class CoverModeLinks : ModeLinks
{
    public const string Key = "Configs/CoverModeLinks.asset";

    public IReadOnlyList<Template> HostagePrefabs { get; init; } = [];

    public List<NavMeshDataLink> NavMeshLinks { get; init; } = [];

    public Template GetHostagePrefab(int number) => HostagePrefabs[number];

    public int GetHostagePrefabId(Template prefab) => NumberOf(prefab, HostagePrefabs, "Hostage prefab");

    public NavMeshSettings? GetNavMeshData(int id)
    {
        if (NavMeshLinks.Find(link => link.Id == id) is { } found)
            return found.NavMeshData;

        Log.Error($"Not found nav mesh data with id: {id}");
        return NavMeshLinks.FirstOrDefault()?.NavMeshData;
    }

    /// <summary>For whoever writes chunks: data that has no link yet takes an empty one, or else a new one.</summary>
    public int GetNavMeshDataId(NavMeshSettings data)
    {
        var link = NavMeshLinks.Find(link => link.NavMeshData == data) ?? NavMeshLinks.Find(link => link.NavMeshData is null) ?? AddLink();
        link.NavMeshData = data;
        return link.Id;
    }

    private NavMeshDataLink AddLink()
    {
        var id = NavMeshLinks.Count + 1;
        while (NavMeshLinks.Exists(link => link.Id == id))
            id++;

        NavMeshLinks.Add(new NavMeshDataLink { Id = id });
        return NavMeshLinks[^1];
    }

    /// <summary>How a level's walkable surface is made from its colliders, under the number that chunks store.</summary>
    public sealed class NavMeshDataLink
    {
        public int Id { get; init; }

        public NavMeshSettings? NavMeshData { get; set; }
    }
}
