namespace Vantors.Game.Publisher;

/// <summary>One thing that analytics were told: its kind, such as "level_started" or "event", and its arguments in order.</summary>
public sealed record AnalyticsRecord(string Kind, (string Name, object? Value)[] Fields)
{
    /// <summary>The argument of a name; null when there is none.</summary>
    public object? this[string name] => Array.Find(Fields, entry => entry.Name == name).Value;
}
