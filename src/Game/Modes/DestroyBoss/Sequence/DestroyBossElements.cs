using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.LiveEvents;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;

namespace Vantors.Game.Modes.DestroyBoss.Sequence;

/// <summary>Builds a destroy-boss level's chunk. One that is missing is made up for by any of the mode's own.</summary>
public sealed class GenerationElement : CoverGenerationElement
{
    public const string DebugListKey = "Configs/Levels/DestroyBossLevelsConfig.asset";

    /// <summary>The main list names a chunk of another mode when a developer has forced this one on its level.</summary>
    private static bool IsForeignLevel =>
        !BossEventConfigWrapper.IsEventActive
        && LevelConfigWrapper.GetListedType(Var.CurrentLevel) is not (null or LevelType.DestroyBossMode);

    protected override TextAsset ChooseChunk(SequenceContext context) =>
        DebugChunk(DebugListKey, Data.Preferences.DestroyBoss.DebugLevelIndex)
        ?? (IsForeignLevel ? DrawFromPool() : ListedChunk(DrawFromPool));

    private static TextAsset DrawFromPool() =>
        Asset.Require<DestroyBossLevelConfig>(DestroyBossLevelConfig.Key).Levels is [_, ..] pool && Rand.Pick(pool).Load() is { } chunk
            ? chunk
            : throw new ChunkException($"\"{DestroyBossLevelConfig.Key}\" has no chunk to fall back to");
}

/// <summary>Warns of the giant with the ribbon of a boss level.</summary>
public sealed class BossMessageElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context) =>
        (await context.Show<BossMessage>(UIScreens.BossMessage)).Init(LevelType.DestroyBossMode);
}

/// <summary>Makes the game controller, which the level controller then starts.</summary>
public sealed class GameControllerElement : InstantElement
{
    protected override void Apply(SequenceContext context) => context.Add(ContextTags.GameController, new DestroyBossGameController());
}
