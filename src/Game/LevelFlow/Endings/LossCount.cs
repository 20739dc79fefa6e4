using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.LevelFlow.Endings;

/// <summary>Counts the lost tries of levels, in every mode.</summary>
public static class LossCount
{
    public static void Add()
    {
        Var.SetGameoversInARowCount(Var.GetGameoversInARowCount() + 1);

        // The test player may have given the level up already.
        if (Data.LevelState.LevelNumber == Var.CurrentLevel && !EventPlay.IsEventLevel)
            Var.LevelAttempt++;
    }
}
