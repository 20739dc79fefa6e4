/*
 * Shows the bar once two things have happened, in either order: a start signal has come, and the
 * chase has handed over its giant. Init listens for the signals, while BeginChase and
 * UnregisterBoss set and clear the giant. Update checks for the pair and then starts Show.
 */
using Vantors.Engine.Screens.Art;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Modes.Cover.Sequence;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Opens the giant's health bar as the chase begins: in the intro, or at once at a checkpoint.</summary>
public sealed class DestroyBossHpbarService : IDestroyBossService
{
    private DestroyBossEnemy? _boss;
    private bool _isDue;

    public void Init()
    {
        EventBus.AddListener<CoverStartAnimationStartTimelineSignalReceived>(_ => _isDue = true, Scene.Alive);
        EventBus.AddListener<RestoreFromCheckpointEvent>(_ => _isDue = true, Scene.Alive);
    }

    /// <summary>
    /// The giant is not kept here, because DestroyBossEnemy scales and restores its health only
    /// just before BeginChase.
    /// </summary>
    public void RegisterBoss(DestroyBossEnemy boss) => boss.Enemy.SetIsHealthBar(false);

    public void BeginChase(DestroyBossEnemy boss) => _boss = boss;

    public void UnregisterBoss() => _boss = null;

    public void Update()
    {
        if (!_isDue || _boss is null)
            return;

        // Cleared before the asynchronous Show, or the next Update would open a second bar.
        _isDue = false;
        Show(_boss.Enemy).Forget(_boss);
    }

    private static async Task Show(IKillable boss)
    {
        var icon = Asset.Require<Artwork>(Data.Configs.EventTypeBossConfig.GetIcon(UniversalBossLogic.GetBossIdByLevel()));
        var bar = await ScreenManager.Instance.Show<DestroyBossHp>(UIScreens.DestroyBossHP, showInNotHide: true);
        bar.Init(boss, icon);
    }
}
