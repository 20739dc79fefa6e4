using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>The play of a destroy-boss level: won when the giant dies, or when a hostage reaches the finish.</summary>
public sealed class DestroyBossGameController : ChaseGameController
{
    /// <summary>Raised right before <see cref="ModeGameController.GameWin"/>.</summary>
    public event Action<CompleteReason>? GameWinWithReason;

    /// <summary>Known from the moment of the win.</summary>
    public CompleteReason? WinReason { get; private set; }

    protected override void Begin()
    {
        base.Begin();
        EventBus.AddListener<DestroyBossKilledEvent>(_ => CompleteLevel(CompleteReason.BossDeath), Playing);
    }

    protected override void OnFinishReached() => CompleteLevel(CompleteReason.FinishReached);

    /// <summary>Only the loss that counts is reported, and no kind of chaser is named for it.</summary>
    protected override void ReportLoss(DamageCause cause, EnemyRunnerType catcher, bool isFirst)
    {
        if (isFirst)
            base.ReportLoss(cause, EnemyRunnerType.Other, isFirst);
    }

    private void CompleteLevel(CompleteReason reason)
    {
        if (!TryWin())
            return;

        WinReason = reason;
        Announce(() =>
        {
            GameWinWithReason?.Invoke(reason);
            InvokeGameWin();
        });
    }
}
