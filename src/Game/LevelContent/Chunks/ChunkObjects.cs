namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Finds, among a chunk's objects listed by id, the behaviours that must have come with their templates.</summary>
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
}
