/*
 * Sets up the state of a wave event at its start: rewards, energy, random seed, streaks and
 * difficulty. Finish takes away the energy that is left.
 */
using Vantors.Game.Config;
using Vantors.Game.Economy;
using Vantors.Game.State;

namespace Vantors.Game.LiveEvents;

/// <summary>An event of waves that are played from the city's lobby and paid for with energy.</summary>
public sealed class NeonCityEvent(EventData data, int moment, bool alreadyStarted) : Event(data, moment, alreadyStarted)
{
    private const int SeedCount = 1_000_000;

    public override void Finish() => EnergyAgent.SetRealEnergyCount(0);

    public override void UpdateRewards() => EventRewards.GenerateCurrentEventRewards(EventUtils.GetEventType(ConnectedEventData));

    protected override void OnStarted()
    {
        UpdateRewards();
        // WavePrize.IsDue is false while this flag is set, so a flag left from the last event
        // would hide the new event's unpaid waves.
        Var.NeonCityEventWinAnimationPlayed = false;
        Var.EventRandomSeed = Rand.Range(0, SeedCount);
        Var.LastEventPatterns = "";
        EnergyAgent.SetRealEnergyCount(RemoteConfigWrapper.EventStartEnergy);
        Var.EventLoseStreak = 0;
        Var.EventWinStreak = 0;
        Var.EventGameDifficultyValue = EventUtils.GetCurrentLevelDifficulty();
    }
}
