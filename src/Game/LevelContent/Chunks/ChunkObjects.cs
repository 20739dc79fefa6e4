namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Finds what the records of a chunk name by number, and fails the load if it is not there.</summary>
public static class ChunkObjects
{
    extension(IReadOnlyList<SceneObject> transforms)
    {
        public T Carried<T>(ushort id) where T : class => transforms[id].Get<T>() ?? throw transforms.Lacks(id, typeof(T).Name);

        /// <summary>On the object or below it.</summary>
        public T CarriedBelow<T>(ushort id) where T : class =>
            transforms[id].GetInChildren<T>() ?? throw transforms.Lacks(id, typeof(T).Name);

        public ChunkException Lacks(ushort id, string what) => ChunkException.About(id, transforms[id].Name, $"has no {what}");
    }

    /// <summary>The template that a chunk names by its place in one of a mode's link tables.</summary>
    public static Template Numbered(this IReadOnlyList<Template> table, ushort number, string what) =>
        number < table.Count ? table[number] : throw new ChunkException($"it asks for {what} {number}, and the links have {table.Count}");
}
