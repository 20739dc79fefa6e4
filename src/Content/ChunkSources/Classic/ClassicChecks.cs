using Vantors.Engine.Collision;
using Vantors.Game;
using Vantors.Game.Characters;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.Utilities;

namespace Vantors.Content.ChunkSources.Classic;

/// <summary>The rules that a whole chunk must keep, or its level would fail to start or play wrongly.</summary>
internal static class ClassicChecks
{
    private const float Tolerance = 0.02f;

    /// <summary>The chunk choice knows a hostage chunk by its name alone.</summary>
    public static void CheckName(string name, List<SourceNode> nodes)
    {
        if (!name.Contains(GetPrefabsListVisitor.HostageMark) && nodes.Find(node => node.Has<Hostage>()) is { } hostage)
            throw hostage.Error($"needs \"{GetPrefabsListVisitor.HostageMark}\" in the chunk's name");
    }

    /// <summary>After a restart, an armored enemy's health is found again by its path.</summary>
    public static void CheckArmoredPaths(List<SourceNode> nodes)
    {
        var paths = new HashSet<string>();
        foreach (var node in nodes.Where(node => node.Object.Get<Killable>()?.HealthType == HealthType.Armored))
        {
            if (!paths.Add(node.Object.GetFullPath()))
                throw node.Error("has the path of another armored enemy; put each into its own { \"children\": [...] }");
        }
    }

    /// <summary>Storeys are stacked by the height of their colliders, so these must begin at the root and end at the ceiling.</summary>
    public static void CheckColliders(List<SourceNode> nodes, bool isStacked, float? height)
    {
        // Characters do not count toward a floor's height.
        var colliders = nodes[0].Object.GetAllInChildren<Collider>()
            .FindAll(collider => collider.Object.Layer is not (Layers.Enemy or Layers.Hostage));
        if (colliders.TrueForAll(collider => collider.IsTrigger))
            throw nodes[0].Place.Error("the chunk has no solid collider");

        var lowest = colliders.MinBy(collider => collider.Bounds.Min.Y)!;
        if (isStacked && Math.Abs(lowest.Bounds.Min.Y) > Tolerance)
            throw OwnerOf(lowest, nodes).Error($"is lowest and begins at y = {lowest.Bounds.Min.Y:0.###}, not at 0");

        var highest = colliders.MaxBy(collider => collider.Bounds.Max.Y)!;
        if (height is { } ceiling && Math.Abs(highest.Bounds.Max.Y - ceiling) > Tolerance)
            throw OwnerOf(highest, nodes).Error($"is highest and ends at y = {highest.Bounds.Max.Y:0.###}, not at the height {ceiling}");
    }

    private static SourceNode OwnerOf(Collider collider, List<SourceNode> nodes) =>
        nodes.Last(node => collider.Object.IsAtOrBelow(node.Object));
}
