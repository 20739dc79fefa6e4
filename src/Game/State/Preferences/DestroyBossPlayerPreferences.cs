using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.DestroyBoss.Sequence;

namespace Vantors.Game.State.Preferences;

/// <summary>The saved checkpoint and debug overrides of the destroy-boss mode.</summary>
public sealed class DestroyBossPlayerPreferences
{
    private readonly SavedGroup _saved = new("DestroyBossPlayerPreferences.");
    private readonly SavedGroup _unprefixed = new();
    private readonly CheckpointGroup _checkpoint = new("DestroyBossPlayerPreferences.");

    /// <summary>Made once in a run; that is when debug overrides are forgotten whose keep flag is off or whose level is gone.</summary>
    public DestroyBossPlayerPreferences()
    {
        DebugEnableMode &= DebugSaveEnableMode;
        if (!DebugSaveLevelIndex || !CoverLevelConfig.HasLevel(GenerationElement.DebugListKey, DebugLevelIndex))
            DebugLevelIndex = -1;
        if (!DebugSaveSkin)
            DebugSkin = "";
    }

    public bool DebugEnableMode
    {
        get => _unprefixed.Bool(key: "DebugDestroyBossMode");
        set => _unprefixed.Set(value, "DebugDestroyBossMode");
    }

    public bool DebugSaveEnableMode
    {
        get => _unprefixed.Bool(key: "DebugSaveDestroyBossMode");
        set => _unprefixed.Set(value, "DebugSaveDestroyBossMode");
    }

    public int DebugLevelIndex
    {
        get => _unprefixed.Int(-1, "DebugDestroyBossLevelIndex");
        set => _unprefixed.Set(value, "DebugDestroyBossLevelIndex");
    }

    public bool DebugSaveLevelIndex
    {
        get => _unprefixed.Bool(key: "DebugSaveDestroyBossLevelIndex");
        set => _unprefixed.Set(value, "DebugSaveDestroyBossLevelIndex");
    }

    public string DebugSkin { get => _saved.Text(); set => _saved.Set(value); }
    public bool DebugSaveSkin { get => _saved.Bool(); set => _saved.Set(value); }
    public int LastRandomLevelIndex { get => _saved.Int(-1); set => _saved.Set(value); }
    public float CheckPointBossPosition { get => _checkpoint.Current.Float(); set => _checkpoint.Current.Set(value); }
    public float CheckPointBossHealth { get => _checkpoint.Current.Float(1); set => _checkpoint.Current.Set(value); }
}
