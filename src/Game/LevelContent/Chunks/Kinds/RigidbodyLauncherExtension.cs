/*
 * Carries launch settings from chunk records to launchers: the list base loads the records, then
 * passes each one to Apply, which finds the launcher through the record's id and overwrites its
 * direction, impulse and bias.
 */
using Vantors.Game.Modes.DestroyBoss.Gameplay;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 16: a launcher of rigid bodies.</summary>
public sealed class RigidbodyLauncherExtension : ListExtension<RigidbodyLauncherExtension.Data>
{
    protected override void Apply(Data record, IReadOnlyList<SceneObject> transforms)
    {
        var launcher = transforms.Carried<RigidbodyLauncher>(record.Id);
        launcher.Direction = record.Direction;
        launcher.Impulse = record.Impulse;
        launcher.Bias = record.Bias;
    }

    public readonly record struct Data(ushort Id, Vector3 Direction, float Impulse, float Bias) : IChunkRecord<Data>
    {
        /// <summary>
        /// Arguments are evaluated left to right, so the reads must keep the order of SaveData's
        /// writes; a change on one side alone shifts every later value.
        /// </summary>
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
