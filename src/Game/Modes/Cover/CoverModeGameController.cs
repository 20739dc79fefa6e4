using Vantors.Game.Analytics;
using Vantors.Game.Characters;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Cover.Shooting;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover;

/// <summary>The play of a cover level: won when any hostage reaches the finish, and lost at once if the helicopter is hit.</summary>
public sealed class CoverModeGameController : ChaseGameController
{
    public void CompleteLevel()
    {
        if (TryWin())
            Announce(StartWinSequence);
    }

    protected override void Begin()
    {
        base.Begin();
        EventBus.AddListener<BossHelicopterDownEvent>(OnHelicopterDown, Playing);
    }

    protected override void OnFinishReached() => CompleteLevel();

    private void StartWinSequence()
    {
        InvokeGameWin();
        if (GlobalSettings.ShootOnWinAnimation && ShootComponent is CoverShootComponentNormal shooting)
            shooting.OnWinSequence();
    }

    private void OnHelicopterDown(BossHelicopterDownEvent _)
    {
        var isFirst = TryLose();
        if (WinSequenceStarted)
            return;

        LogAnalytics.CoverModeChunkFinished(isComplete: false, isLastChunk: true, DamageCause.Other);
        LogAnalytics.CoverModeLevelFailed(CoverModeCompleteReason.HelicopterDestroy);
        if (!isFirst)
            return;

        LoseReason = CoverModeCompleteReason.HelicopterDestroy;
        Announce(InvokeGameLose);
    }
}
