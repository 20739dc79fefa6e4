namespace Vantors.Game.Economy.Rewards;

/// <summary>What a row of chests still owes the player: chests that were chosen, and prizes whose icons are on their way.</summary>
public sealed class ChestLedger(IChestRewardLogic rewards)
{
    private readonly Queue<int> _chosen = [];
    private readonly List<ChestPrize> _inFlight = [];

    /// <summary>The chest whose turn it is. The others that were chosen wait behind it.</summary>
    public int? Opening => _chosen.TryPeek(out var chest) ? chest : null;

    /// <summary>No prize of an opened chest is still on its way.</summary>
    public bool IsAllCredited => _inFlight.Count == 0;

    public void Choose(int chest) => _chosen.Enqueue(chest);

    /// <summary>Takes the prize out of the chest whose turn it is.</summary>
    public ChestPrize Draw()
    {
        _chosen.Dequeue();
        return ChestPrize.Draw(rewards);
    }

    /// <summary>The prize is on its way, and will be credited when it lands.</summary>
    public void Launch(ChestPrize prize) => _inFlight.Add(prize);

    public void Land(ChestPrize prize)
    {
        if (_inFlight.Remove(prize))
            prize.Credit(rewards);
    }

    public void PayAll()
    {
        while (_inFlight is [var prize, ..])
            Land(prize);
        while (Opening is not null)
            Draw().Credit(rewards);
    }
}
