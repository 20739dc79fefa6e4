using Vantors.Game.LiveEvents;

namespace Vantors.Game.State.Preferences;

/// <summary>The saved state of the boss event of the main progression.</summary>
public sealed class BossEventPlayerPreferences
{
    private readonly SavedGroup _saved = new("BossEventPlayerPreferences.");

    public int StartLevelIndex { get => _saved.Int(); set => _saved.Set(value); }
    public int StartCountWinLevels { get => _saved.Int(); set => _saved.Set(value); }
    public int StartCountEventWinLevels { get => _saved.Int(); set => _saved.Set(value); }
    public float LastMenuProgress { get => _saved.Float(); set => _saved.Set(value); }
    public int ChestSequenceIndex { get => _saved.Amount(); set => _saved.Set(value); }
    public bool IsOfferShown { get => _saved.Bool(); set => _saved.Set(value); }
    public bool IsCompleted { get => _saved.Bool(); set => _saved.Set(value); }
    public bool IsAttacked { get => _saved.Bool(); set => _saved.Set(value); }
    public BossEventState LastStatus { get => (BossEventState)_saved.Int(); set => _saved.Set((int)value); }
}
