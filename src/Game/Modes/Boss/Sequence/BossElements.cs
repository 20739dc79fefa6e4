using System.Diagnostics.CodeAnalysis;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.Modes.Sequence;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Boss.Sequence;

/// <summary>Builds the arena: a developer's pick, else that of the boss event, else the level's own.</summary>
public sealed class BossGenerationElement : BaseGenerationElement<BossPatternController>
{
    public const string DebugListKey = "Configs/BossLevelsConfig.asset";

    protected override TextAsset ChooseChunk(SequenceContext context) =>
        DebugChunk(DebugListKey, Data.Preferences.DebugBossLevelIndex) ?? ListedChunk(DrawFromPool);

    protected override void Link(BossPatternController chunk) => Data.SceneLinks.BossMode!.PatternController = chunk;

    protected override void ReportFallback(string missing, string fallback) =>
        Log.Error($"Boss level: {missing}cannot be loaded. Falling back to random boss level");

    private static TextAsset DrawFromPool() =>
        LevelConfigWrapper.Instance.LevelsConfig.BossLevels.Accept(new GetPrefabsListVisitor(LevelType.BossMode, Var.CurrentLevel))[0];
}

/// <summary>Opens the level bar. A fight has no stages, so it shows no points.</summary>
public sealed class BossLevelBarElement : ILevelSequenceElement
{
    public async Task Start(SequenceContext context)
    {
        var bar = await context.Show<LevelBar>(UIScreens.LevelBar);
        bar.SetLevel(Var.CurrentLevel);
        bar.ShowLevelLabel();
        if (!RemoteConfigWrapper.CoverShieldsActive)
            bar.TurnOffShieldsIcon();
    }
}

/// <summary>Makes the game controller, which the level controller then starts.</summary>
public sealed class BossGameControllerElement : InstantElement
{
    protected override void Apply(SequenceContext context) => context.Add(ContextTags.GameController, new BossModeGameController());
}

/// <summary>Notes in the log in which mode a bonus level fell due.</summary>
public sealed class BossBonusBoosterElement : CoverBonusBoosterElement
{
    public override bool HasBonusLevelOffer([NotNullWhen(true)] out BonusLevel? bonus)
    {
        var isOffered = base.HasBonusLevelOffer(out bonus);
        if (bonus is not null)
            Log.Info($"Current Mode = {Data.LevelState.Mode}");
        return isOffered;
    }
}
