using Vantors.Game.Publisher;

namespace Vantors.Game.Tests.Analytics;

/// <summary>Listens to the analytics of the current run.</summary>
internal sealed class AnalyticsTap
{
    public AnalyticsTap() => Orvane.Tracked += Records.Add;

    public List<AnalyticsRecord> Records { get; } = [];

    /// <summary>Each record's kind and values, with blanks between them.</summary>
    public IEnumerable<string> Lines =>
        Records.Select(record => string.Join(' ', record.Fields.Select(entry => Text(entry.Value)).Prepend(record.Kind)).TrimEnd());

    private static string Text(object? value) => value is object?[] values ? string.Join(' ', values) : $"{value}";
}
