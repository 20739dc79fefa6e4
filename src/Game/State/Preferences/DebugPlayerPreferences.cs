namespace Vantors.Game.State.Preferences;

/// <summary>Saved values of the debug tools.</summary>
public sealed class DebugPlayerPreferences
{
    private readonly SavedGroup _saved = new("DebugPlayerPreferences.");

    /// <summary>Added to the clock of the live events.</summary>
    public int EventTimeOffset { get => _saved.Int(); set => _saved.Set(value); }
}
