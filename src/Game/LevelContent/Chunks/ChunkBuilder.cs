namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Turns the records of a chunk file into scene objects.</summary>
public static class ChunkBuilder
{
    /// <summary>Walks through the scene recurse, so a file may not nest its objects without bounds.</summary>
    private const int DeepestNesting = 64;

    /// <summary>Makes, nests, poses and sets up every object below <paramref name="parent"/>, and lists them by id.</summary>
    public static IReadOnlyList<SceneObject> Build(ChunkFile file, ChunkPrefabConfig templates, SceneObject parent)
    {
        if (file.Objects.Count == 0)
            throw new ChunkException("it has no root object");

        var parents = FinalParents(file);
        var objects = file.Objects.ConvertAll(record =>
            (record.PrefabId == 0 ? null : templates.InstantiatePrefab(record.PrefabId, parent)) ?? new SceneObject(record.Name, parent));

        foreach (var link in file.Hierarchy.Where(link => parents[link.Id] == link.ParentId))
            objects[link.Id].SetParent(objects[link.ParentId], keepWorldPose: false);
        foreach (var record in file.Objects)
            record.GetTransformData(objects[record.Id]);

        file.Extensions.WriteToTransforms(objects);
        return objects;
    }

    /// <summary>Each object's parent by id. Of two links for one object the later holds.</summary>
    private static ushort?[] FinalParents(ChunkFile file)
    {
        var parents = new ushort?[file.Objects.Count];
        foreach (var link in file.Hierarchy)
            parents[link.Id] = link.ParentId;

        for (var id = 0; id < parents.Length; id++)
        {
            var depth = 0;
            for (var above = parents[id]; above is { } next; above = parents[next])
            {
                if (++depth > DeepestNesting)
                    throw ChunkException.About(id, file.Objects[id].Name, $"lies inside itself or more than {DeepestNesting} levels deep");
            }
        }

        return parents;
    }
}
