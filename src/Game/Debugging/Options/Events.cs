/*
 * Builds the live-event lines of a debug menu, taking the event's state anew each time a property
 * is read. Lines that move the player run their change first and then share GoToLobby, which
 * closes the menu without a restart and opens the lobby. Picking another event takes the other
 * path: it clears what is remembered of the last started one and asks the menu for a restart.
 */
using Vantors.Game.Debugging.Menus;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;

namespace Vantors.Game.Debugging.Options;

/// <summary>The options that move through a live event. Those that change the player's place in it go to the lobby at once.</summary>
internal sealed class Events(BaseDebugMenu menu)
{
    /// <summary>About three years.</summary>
    private const int MostOffset = 100_000_000;

    public static Command FinishEvent => Command.Idle("Finish Event");

    public static Entry TimeOffset => Entry.Whole(
        "Events time offset", Data.Preferences.Debug.EventTimeOffset, -MostOffset, MostOffset,
        seconds => Data.Preferences.Debug.EventTimeOffset = seconds);

    public Command FinishWave => Move("Finish Wave", EventUtils.FinishWave);

    public Command GoToLastLevelOnWave => Move("Go To Wave End", EventUtils.GoToLastLevelOfWave);

    /// <summary>Without an event there is no lobby, and the choice asks for a reload as it does on the other pages.</summary>
    public Choice CoverLevel => Levels.CoverLevelsDropdown is var levels && EventUtils.IsRunningEvent()
        ? levels with { Reloads = false, Choose = levels.Choose + ((_, _) => GoToLobby()) }
        : levels;

    /// <summary>
    /// Selected is -1 because the list holds no item for "no choice"; pressing Refresh reads the
    /// places again, since the wave may have moved on.
    /// </summary>
    public Choice CoverLevelOfEvent => new("Event Cover Levels In Current Wave", CoverPlaces(), -1, (_, place) => JumpTo(place))
    {
        Refresh = CoverPlaces,
    };

    /// <summary>
    /// The names only label the list; index -1 puts the selection on "-", and picking "-" hands -1
    /// to ForgetLastEvent.
    /// </summary>
    public Choice ChooseEvent => Choice.OrNone(
        "Choose Event", "-", RawEventsData.ReadEntries().Select(entry => $"{entry.GetEventType()} - {entry.GetName()}"), -1,
        ForgetLastEvent);

    public static Command StartDebugEvent(string name) => Command.Idle($"Start {name} Event (vanil)");

    /// <summary>
    /// Writes each place as wave_level, the form that JumpTo splits again; without a running event
    /// the list is empty.
    /// </summary>
    private static List<string> CoverPlaces() =>
        EventUtils.IsRunningEvent() ? [.. EventUtils.GetCoverLevels().Select(place => $"{place.Wave}_{place.Level}")] : [];

    /// <summary>
    /// Availability is worked out when the option is made: once the current wave is past the last
    /// one, the button is off.
    /// </summary>
    private Command Move(string label, Action move) => new(label, () =>
    {
        move();
        GoToLobby();
    })
    {
        IsAvailable = EventUtils.IsRunningEvent() && EventUtils.GetCurrentWave() <= EventUtils.GetCountWaves(),
    };

    private void JumpTo(string place)
    {
        // A place such as "3_12" becomes wave 3 and level 12 in the saved event preferences.
        var (numbers, saved) = (Array.ConvertAll(place.Split('_'), int.Parse), Data.Preferences.Events);
        saved.CurrentWave = numbers[0];
        saved.CurrentLevelInWave = numbers[1];
        GoToLobby();
    }

    private void GoToLobby()
    {
        // Cleared before the lobby opens, so that the lobby does not find the flag still set from
        // an earlier win.
        Var.NeonCityEventWinAnimationPlayed = false;
        menu.CloseWithoutRestart();
        EventPlay.GoToLobby();
    }

    private void ForgetLastEvent(int index, string name)
    {
        // The "-" item arrives as -1 and must leave the event memory as it is.
        if (index < 0)
            return;

        if (EventUtils.IsRunningEvent())
            Var.LastStartedEventId = Var.NoEventRunningId;
        Var.LastStartedEventFinishTime = 0;
        menu.SetRestart(true);
    }
}
