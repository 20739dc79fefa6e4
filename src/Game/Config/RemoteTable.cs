using Vantors.Game.Analytics;

namespace Vantors.Game.Config;

/// <summary>Reads the tables that arrive as JSON text. One that does not parse is logged and reported, and gives nothing.</summary>
internal static class RemoteTable
{
    public static T? ReadRecord<T>(string table, string json) where T : class => Read(table, () => DataFile.Read<T>(json));

    public static IReadOnlyList<T> ReadRows<T>(string table, string json) => Read(table, () => JsonHelper.RequireRows<T>(json)) ?? [];

    /// <summary>The rows of a table, followed by the built-in ones, which count for whatever it leaves out.</summary>
    /// <param name="key">The setting that holds the table.</param>
    public static List<T> ReadRowsBeforeBuiltIn<T>(string table, string json, string key) =>
        [.. ReadRows<T>(table, json), .. JsonHelper.RequireRows<T>(RemoteConfigWrapper.BuiltInText(key))];

    public static T? Read<T>(string table, Func<T?> parse) where T : class
    {
        try
        {
            return parse();
        }
        catch (DataException exception)
        {
            Log.Error($"The table {table} cannot be read.", exception);
            LogAnalytics.ReportError($"{table};JSON_Parsing", exception.ToString());
            return null;
        }
    }
}
