using Vantors.Game.Modes.Boss.Sequence;
using Vantors.Game.Modes.Cover;

namespace Vantors.Game.State.Preferences;

/// <summary>Saved skin and debug overrides, a few gameplay flags, and the saved values of single areas of the game.</summary>
public sealed class PlayerPreferences
{
    private readonly SavedGroup _saved = new();

    /// <summary>Made once in a run; that is when debug overrides are forgotten whose keep flag is off or whose level is gone.</summary>
    public PlayerPreferences()
    {
        if (!DebugSaveCoverLevelIndex || !CoverLevelConfig.HasLevel(CoverLevelConfig.Key, DebugCoverLevelIndex))
            DebugCoverLevelIndex = -1;
        if (!DebugSaveBossLevelIndex || !CoverLevelConfig.HasLevel(BossGenerationElement.DebugListKey, DebugBossLevelIndex))
            DebugBossLevelIndex = -1;
        if (!DebugSaveBossBloodColor)
            DebugBossBloodColor = "";
        if (!DebugSaveForceWorldId)
            DebugForceWorldId = "";
        if (!DebugSaveHostageCustomSkin)
        {
            HostageCustomSkin = "";
            HostageCustomSkinAdditionalInfo = "";
        }
        if (!DebugSaveEnemyCustomSkin)
        {
            EnemyCustomSkin = "";
            EnemyCustomSkinAdditionalInfo = "";
        }

        DebugDisableSpawners &= DebugSaveDisableSpawners;
        DebugMotionCameras &= DebugSaveMotionCameras;
        DebugPreventDifficultyChange &= DebugSavePreventDifficultyChange;
        SecondaryHostageCustomSkin = "";
        SecondaryHostageCustomSkinAdditionalInfo = "";
    }

    public EventPlayerPreferences Events { get; } = new();
    public DebugPlayerPreferences Debug { get; } = new();
    public BossEventPlayerPreferences BossEvent { get; } = new();
    public DestroyBossPlayerPreferences DestroyBoss { get; } = new();

    // Skins that replace the level's own, each with the additional info of the skin record that was last resolved for its role.
    public string HostageCustomSkin { get => _saved.Text(); set => _saved.Set(value); }
    public string HostageCustomSkinAdditionalInfo { get => _saved.Text(); set => _saved.Set(value); }
    public string SecondaryHostageCustomSkin { get => _saved.Text(); set => _saved.Set(value); }
    public string SecondaryHostageCustomSkinAdditionalInfo { get => _saved.Text(); set => _saved.Set(value); }
    public string EnemyCustomSkin { get => _saved.Text(); set => _saved.Set(value); }
    public string EnemyCustomSkinAdditionalInfo { get => _saved.Text(); set => _saved.Set(value); }
    public string HeroicCustomSkin { get => _saved.Text(); set => _saved.Set(value); }
    public string HeroicCustomSkinAdditionalInfo { get => _saved.Text(); set => _saved.Set(value); }
    public string BossCustomSkin { get => _saved.Text(); set => _saved.Set(value); }
    public string BossCustomSkinAdditionalInfo { get => _saved.Text(); set => _saved.Set(value); }

    // Debug overrides; an index of -1 or an empty text forces nothing.
    public int DebugCoverLevelIndex { get => _saved.Int(-1); set => _saved.Set(value); }
    public int DebugBossLevelIndex { get => _saved.Int(-1); set => _saved.Set(value); }
    public string DebugBossBloodColor { get => _saved.Text(); set => _saved.Set(value); }
    public string DebugForceWorldId { get => _saved.Text(); set => _saved.Set(value); }
    public bool DebugDisableSpawners { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugMotionCameras { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugPreventDifficultyChange { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugUseBossStartDolly { get => _saved.Bool(); set => _saved.Set(value); }
    public float DebugBossModeStartDolly { get => _saved.Float(); set => _saved.Set(value); }
    public bool DebugUseBossStartHealth { get => _saved.Bool(); set => _saved.Set(value); }
    public int DebugBossModeStartHealth { get => _saved.Int(); set => _saved.Set(value); }

    // Keep flags: an override outlives the run while its flag is on. The heroic and the boss skin outlive it with or without theirs.
    public bool DebugSaveCoverLevelIndex { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveBossLevelIndex { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveBossBloodColor { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveForceWorldId { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveHostageCustomSkin { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveEnemyCustomSkin { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveDisableSpawners { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveMotionCameras { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSavePreventDifficultyChange { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveHeroicCustomSkin { get => _saved.Bool(); set => _saved.Set(value); }
    public bool DebugSaveBossCustomSkin { get => _saved.Bool(); set => _saved.Set(value); }

    public bool RequestNotificationSendLogged
    {
        get => _saved.Bool(key: "RequestNotificationSend");
        set => _saved.Set(value, "RequestNotificationSend");
    }

    public bool FreeShieldsObtained { get => _saved.Bool(); set => _saved.Set(value); }
    public int GunOfferExtendedSlotIndex { get => _saved.Int(); set => _saved.Set(value); }
    public bool GunOfferExtendedSlotNeedUpdate { get => _saved.Bool(); set => _saved.Set(value); }
    public int GunOfferExtendedCharacterIndex { get => _saved.Int(); set => _saved.Set(value); }
    public int GunOfferExtendedHelicopterIndex { get => _saved.Int(); set => _saved.Set(value); }
}
