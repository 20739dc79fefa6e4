using Vantors.Game.Config;
using Vantors.Game.Config.Events;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.LiveEvents;

/// <summary>Chooses the outfit whose parts an event's waves pay. A part that the player has is paid in coins.</summary>
public static class EventRewards
{
    /// <summary>Stands for coins in a list of outfit parts.</summary>
    public const int Coins = -1;

    public static void GenerateCurrentEventRewards(string eventType)
    {
        var configs = EventWaveRewardConfigs.Instance;
        if (configs.TryGetRewards(eventType) is { } own && OverrideRewards(own))
            return;

        if (NextSetToWin(configs.WavesRewards) is not { } set)
        {
            int[] coins = [.. configs.WavesRewards[0].Skins.Select(_ => Coins)];
            Save(coins, coins);
            return;
        }

        var rewards = StillToWin(set);
        if (RemoteConfigWrapper.ShiftEventRewards)
            rewards = rewards.ShiftLeft(Math.Max(0, Array.FindIndex(rewards, skin => skin != Coins)));
        Save(rewards, set);
    }

    private static bool OverrideRewards(IReadOnlyList<EventWavesRewards> sets)
    {
        if (NextSetToWin(sets) is not { } set)
            return false;

        var rewards = StillToWin(set);
        Save(rewards[0] == Coins ? [.. rewards.OrderBy(skin => skin == Coins)] : rewards, set);
        return true;
    }

    /// <summary>The set whose turn it is, or the next after it that the player does not have in full.</summary>
    private static IReadOnlyList<int>? NextSetToWin(IReadOnlyList<EventWavesRewards> sets)
    {
        for (var step = 0; step < sets.Count; step++)
        {
            var index = (Math.Max(0, Var.EventRewardsIndex) + step) % sets.Count;
            if (sets[index].Skins.All(GlobalSettings.IsCharacterSkinOpen))
                continue;

            if (step > 0)
                Var.EventRewardsIndex = index;
            return sets[index].Skins;
        }

        return null;
    }

    private static int[] StillToWin(IReadOnlyList<int> set) =>
        [.. set.Select(skin => GlobalSettings.IsCharacterSkinOpen(skin) ? Coins : skin)];

    private static void Save(int[] rewards, IReadOnlyList<int> set)
    {
        Var.CurrentEventSkinRewards = rewards;
        Var.InitialEventSkinRewards = [.. set];
    }
}
