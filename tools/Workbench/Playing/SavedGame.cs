using Vantors.Game.State;

namespace Vantors.Workbench.Playing;

/// <summary>Changes to the saved game that no player could make.</summary>
internal static class SavedGame
{
    /// <summary>Counts the announced event as past, so that the timetable alone says which one runs.</summary>
    public static void SkipEventOverride() => Data.Preferences.Events.ServerOverrideId = int.MaxValue;

    /// <summary>Makes a level the current one, from its top and with nothing left of earlier attempts.</summary>
    public static void JumpTo(int level)
    {
        Var.CurrentLevel = level;
        Var.IsRestarted = false;
        Var.ResetStartFromChunk();
        Var.SetGameoversInARowCount(0);
    }
}
