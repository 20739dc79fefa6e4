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
