/*
 * Plays the boss intro and hangs the beginning of the fight on its signals. On these, the
 * hostage's balloons are shown, BossStartMoveEvent goes out, and StartFight opens fire and brings
 * up the health bar. When the timeline stops, the time manager starts running and
 * StartAnimationFinishedEvent is dispatched, on which a BossPath sets its cart moving.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Screens.Art;
using Vantors.Game.Characters.Enemies;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Modes.Sequence;
using Vantors.Game.Presentation.Timelines;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Bosses;

namespace Vantors.Game.Modes.Boss.Sequence;

/// <summary>The intro has come to the moment at which a walking giant sets out.</summary>
public sealed record BossStartMoveEvent : GameEvent;

/// <summary>Starts a fight, with the cut-scene that shows its giant.</summary>
public sealed class BossStartAnimationElement : BaseStartAnimationElement
{
    protected override BossPatternController Pattern => BossPatternController.Current;

    protected override void StartIntro(ModeGameController game)
    {
        var (intro, giant) = (Cameras.StartTimeline, Pattern.Boss);
        intro.Once(SignalHandler.Type.BossActivateRoofHostage, () => Pattern.BossHostageBuilding?.ShowBalloons());
        intro.Once(SignalHandler.Type.BossStartMove, () => EventBus.Dispatch(new BossStartMoveEvent()));
        intro.Once(SignalHandler.Type.BossStartGame, () => StartFight(game, giant).Forget(giant));
        intro.Stopped += () => Guarded("StartInitialCameraAnimation1;NullRef", OnIntroEnded);
        intro.Object.GetInChildren<VirtualCamera>(includeInactive: true)?.LookAt = giant.CameraTarget;
        // Played last, so that the handlers are in place before a signal can come.
        intro.PlayAt(giant.Object.Position, giant.Object.Forward);
    }

    private static async Task StartFight(ModeGameController game, BossEnemy giant)
    {
        // Comes before the await, so firing does not wait for the health bar to load.
        game.OpenFire();
        var icon = Data.Configs.EventTypeBossConfig.GetIcon(UniversalBossLogic.GetBossIdByLevel());
        var bar = await ScreenManager.Instance.Show<BossModeHP>(UIScreens.BossModeHP).WaitAsync(giant.Alive);
        bar.Init(giant, Asset.Require<Artwork>(icon));
        // Read after the await, because the game's state can change while the bar loads; a bar
        // that comes up with no game started is hidden again.
        if (!game.IsStarted)
            ScreenManager.Instance.Hide(UIScreens.BossModeHP);
    }

    private static void OnIntroEnded()
    {
        LevelServices.Boss?.TimeManager.StartRunning();
        EventBus.Dispatch(new StartAnimationFinishedEvent());
    }
}
