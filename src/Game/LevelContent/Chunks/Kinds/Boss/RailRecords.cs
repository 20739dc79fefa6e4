/*
 * Small records nested in a boss level, each tied to an object by id and to marks along the rail.
 * BossModeExtension calls WriteAbilities or Apply on them once the chunk's objects exist, and they
 * fill in behaviours that those objects carry. Each trigger record has no object id of its own and
 * names an ability by index within its controller.
 */
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.Boss.Tracks;
using Vantors.Game.Modes.Boss.Tutorials;

namespace Vantors.Game.LevelContent.Chunks.Kinds.Boss;

/// <summary>What a giant does, and when. The controller may hang below the object.</summary>
public readonly record struct BossAbilityControllerData(ushort Id, IReadOnlyList<BossAbilityTriggerData> AbilityTriggers)
    : IChunkRecord<BossAbilityControllerData>
{
    public static BossAbilityControllerData LoadData(ChunkReader reader) =>
        new(reader.ReadId(), reader.ReadList(BossAbilityTriggerData.LoadData));

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.WriteList(AbilityTriggers);
    }

    /// <summary>
    /// Replaces the controller's ability list with one trigger per record, in file order.
    /// </summary>
    public void WriteAbilities(IReadOnlyList<SceneObject> transforms)
    {
        // Id is copied to a local because a lambda inside a struct cannot use the struct's own
        // members.
        var (id, controller) = (Id, transforms.CarriedBelow<BossAbilityController>(Id));
        // A stored index counts through this list, so adding, removing or moving abilities below
        // the controller can make it point at another one.
        var abilities = controller.Object.GetAllInChildren<BossAbility_Base>();
        // With three abilities, index 2 picks the last, while index 3 yields null and throws. The
        // new list is complete before it is assigned, so a bad index leaves the old one in place.
        controller.Abilities =
        [
            .. AbilityTriggers.Select(trigger => new BossAbilityController.AbilityTrigger(
                trigger.Distance, abilities.ElementAtOrDefault(trigger.Index) ?? throw transforms.Lacks(id, $"ability {trigger.Index}"))),
        ];
    }
}

/// <summary>An ability, by its place among those of its controller, and its mark on the rail.</summary>
public readonly record struct BossAbilityTriggerData(ushort Index, float Distance) : IChunkRecord<BossAbilityTriggerData>
{
    public static BossAbilityTriggerData LoadData(ChunkReader reader) => new(reader.ReadUInt16(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Index);
        writer.Write(Distance);
    }
}

/// <summary>Scenery that is there only between two marks on the rail.</summary>
public readonly record struct VisibilityControllerData(ushort Id, float TrackShowPosition, float TrackHidePosition)
    : IChunkRecord<VisibilityControllerData>
{
    /// <summary>
    /// The show mark comes first; as both are floats, a swap would go unnoticed until the scenery
    /// appeared at the wrong time.
    /// </summary>
    public static VisibilityControllerData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadSingle(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(TrackShowPosition);
        writer.Write(TrackHidePosition);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms)
    {
        var controller = transforms.Carried<BossModeVisibilityController>(Id);
        controller.TrackShowPosition = TrackShowPosition;
        controller.TrackHidePosition = TrackHidePosition;
    }
}

/// <summary>A lesson, and its mark on the rail.</summary>
public readonly record struct BossTutorialData(ushort Id, float PathPosition) : IChunkRecord<BossTutorialData>
{
    public static BossTutorialData LoadData(ChunkReader reader) => new(reader.ReadId(), reader.ReadSingle());

    public void SaveData(ChunkWriter writer)
    {
        writer.Write(Id);
        writer.Write(PathPosition);
    }

    public void Apply(IReadOnlyList<SceneObject> transforms) => transforms.Carried<BossModeTutorial>(Id).PathPosition = PathPosition;
}
