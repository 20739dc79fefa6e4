using System.CommandLine;

namespace Vantors.Workbench.Commands;

/// <summary>What the commands share in declaring their options.</summary>
internal static class CommandOptions
{
    public static void AddOptions(this Command command, params ReadOnlySpan<Option> options)
    {
        foreach (var option in options)
            command.Options.Add(option);
    }

    public static Option<int> Number(string name, string description, int otherwise) =>
        new(name) { Description = description, HelpName = "N", DefaultValueFactory = _ => otherwise };

    public static Option<T[]> Several<T>(string name, string description, string helpName) =>
        new(name) { Description = description, HelpName = helpName, AllowMultipleArgumentsPerToken = true };

    public static Option Needs(this Option option, Option other)
    {
        option.Validators.Add(given =>
        {
            if (!given.Implicit && given.GetResult(other) is null or { Implicit: true })
                given.AddError($"{option.Name} needs {other.Name}.");
        });
        return option;
    }

    public static Option AtLeast(this Option option, int least)
    {
        option.Validators.Add(given =>
        {
            if (given.Tokens is [var token] && int.TryParse(token.Value, out var number) && number < least)
                given.AddError($"{option.Name} must be at least {least}.");
        });
        return option;
    }
}
