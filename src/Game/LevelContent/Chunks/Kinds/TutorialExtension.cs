/*
 * Attaches lessons to a chunk's objects from stored records. LoadData reads a record and checks
 * its target id where the type needs one, and Apply later uses that id as an index into the
 * chunk's objects. The energy sphere type takes a separate path in both.
 */
using Vantors.Game.LiveEvents.Energy;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Tutorials;

namespace Vantors.Game.LevelContent.Chunks.Kinds;

/// <summary>Kind 2: in-level tutorials.</summary>
public sealed class TutorialExtension : ListExtension<TutorialExtensionData>
{
    protected override void Apply(TutorialExtensionData record, IReadOnlyList<SceneObject> transforms)
    {
        // This branch must return before the target lookup, because LoadData lets this type's
        // TargetObject through unchecked and it may be no valid index.
        if (record.Type == TutorialType.EnergySphere)
        {
            transforms.Carried<EnergySphereTutorial>(record.Id).StartProgress = record.StartProgress;
            return;
        }

        var target = transforms[record.TargetObject];
        transforms[record.Id].Add(new Tutorial { Type = record.Type, StartProgress = record.StartProgress, TargetObject = target });
    }
}

/// <summary>One lesson: the progress at which it begins, what it points at and what it teaches.</summary>
public readonly record struct TutorialExtensionData(ushort Id, float StartProgress, ushort TargetObject, TutorialType Type)
    : IChunkRecord<TutorialExtensionData>
{
    public static TutorialExtensionData LoadData(ChunkReader reader)
    {
        var record = new TutorialExtensionData(reader.ReadId(), reader.ReadSingle(), reader.ReadUInt16(), (TutorialType)reader.ReadInt32());
        if (record.Type != TutorialType.EnergySphere)
            reader.CheckId(record.TargetObject);
        return record;
    }

    public void SaveData(ChunkWriter writer)
    {
        // The field order is the file format that LoadData reads back.
        writer.Write(Id);
        writer.Write(StartProgress);
        writer.Write(TargetObject);
        writer.Write((int)Type);
    }
}
