namespace Vantors.Game.LevelContent.Chunks;

/// <summary>Writes the values of a chunk file, and refuses those that the format cannot hold.</summary>
public sealed class ChunkWriter(Stream output, IReadOnlyList<ChunkTransformData> objects) : BinaryWriter(output)
{
    public void Write(Vector3 vector)
    {
        Write(vector.X);
        Write(vector.Y);
        Write(vector.Z);
    }

    /// <summary>Three 16-bit numbers, each counting steps of one over <paramref name="multiplier"/>.</summary>
    public void WriteScaled(Vector3 vector, float multiplier, ushort objectId)
    {
        var steps = Vector3.Round(vector * multiplier);
        for (var axis = 0; axis < 3; axis++)
        {
            if (steps[axis] is not (>= short.MinValue and <= short.MaxValue))
            {
                var problem = $"has the value {vector[axis]}, but the file holds only ±{short.MaxValue / multiplier}";
                throw ChunkException.About(objectId, objects[objectId].Name, problem);
            }

            Write((short)steps[axis]);
        }
    }

    public void WriteList<T>(IReadOnlyList<T> items, Action<T> write)
    {
        Write(items.Count);
        foreach (var item in items)
            write(item);
    }

    public void WriteList<T>(IReadOnlyList<T> records) where T : IChunkRecord<T> => WriteList(records, record => record.SaveData(this));
}
