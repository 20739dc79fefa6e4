namespace Vantors.Game.State.Preferences;

/// <summary>The saved progress through the waves of a live event.</summary>
public sealed class EventPlayerPreferences
{
    private readonly SavedGroup _saved = new("EventPlayerPreferences.");

    public int CurrentWave { get => _saved.Int(); set => _saved.Set(value); }
    public int CurrentLevelInWave { get => _saved.Int(); set => _saved.Set(value); }
    public bool CurrentLevelAnimationShown { get => _saved.Bool(); set => _saved.Set(value); }
    public string OverrideEventId { get => _saved.Text(); set => _saved.Set(value); }
    public bool IsNeedOverrideEvent { get => _saved.Bool(); set => _saved.Set(value); }
    public int ServerOverrideId { get => _saved.Int(); set => _saved.Set(value); }

    /// <summary>The running event, if it lay far in the future when the program was last started.</summary>
    public string EventIdAheadOfClock { get => _saved.Text(); set => _saved.Set(value); }
}
