namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 16: a launcher of rigid bodies. Launchers belong to boss levels, so no template carries one.</summary>
public sealed class RigidbodyLauncherExtension : ListExtension<RigidbodyLauncherExtension.Data>
{
    protected override void Apply(Data record, IReadOnlyList<SceneObject> transforms) =>
        throw transforms.Lacks(record.Id, "RigidbodyLauncher");

    public readonly record struct Data(ushort Id, Vector3 Direction, float Impulse, float Bias) : IChunkRecord<Data>
    {
        public static Data LoadData(ChunkReader reader) =>
            new(reader.ReadId(), reader.ReadVector(), reader.ReadSingle(), reader.ReadSingle());

        public void SaveData(ChunkWriter writer)
        {
            writer.Write(Id);
            writer.Write(Direction);
            writer.Write(Impulse);
            writer.Write(Bias);
        }
    }
}
