using System.CommandLine;
using System.CommandLine.Help;
using System.CommandLine.Invocation;

namespace Vantors.Workbench.Commands;

/// <summary>A command's help, followed by what each field of its JSON means.</summary>
internal sealed class FieldHelp<TResult> : SynchronousCommandLineAction
{
    public override bool ClearsParseErrors => true;

    public static HelpOption Option => new() { Action = new FieldHelp<TResult>() };

    public override int Invoke(ParseResult parseResult)
    {
        var status = new HelpAction().Invoke(parseResult);
        Console.WriteLine(string.Join(Environment.NewLine, ["Fields:", .. JsonLines.Explain<TResult>()]));
        return status;
    }
}
