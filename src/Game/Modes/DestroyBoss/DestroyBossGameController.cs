using Vantors.Game.Modes.Cover;
using Vantors.Game.Services;

namespace Vantors.Game.Modes.DestroyBoss;

/// <summary>The play of a destroy-boss level: won when the giant dies, or when a hostage reaches the finish.</summary>
public sealed class DestroyBossGameController : ChaseGameController
{
    /// <summary>Known from the moment of the win.</summary>
    public CompleteReason? WinReason { get; private set; }

    protected override void Begin()
    {
        base.Begin();
        Bus.AddListener<DestroyBossKilledEvent>(_ => CompleteLevel(CompleteReason.BossDeath), Playing);
    }

    protected override void OnFinishReached() => CompleteLevel(CompleteReason.FinishReached);

    private void CompleteLevel(CompleteReason reason)
    {
        if (!TryWin())
            return;

        WinReason = reason;
        Announce(InvokeGameWin);
    }
}
