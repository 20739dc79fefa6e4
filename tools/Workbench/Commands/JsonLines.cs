using System.ComponentModel;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantors.Workbench.Commands;

/// <summary>Prints results for programs to read, one to a line.</summary>
internal static class JsonLines
{
    private static readonly JsonSerializerOptions Style = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.SnakeCaseLower) },
    };

    public static void Print<T>(T result) => Console.WriteLine(JsonSerializer.Serialize(result, Style));

    /// <summary>A line for each field of a result, with what its description says.</summary>
    public static IEnumerable<string> Explain<T>() => typeof(T).GetProperties().Select(field =>
        $"  {Style.PropertyNamingPolicy!.ConvertName(field.Name),-18}{field.GetCustomAttribute<DescriptionAttribute>()?.Description}");
}
