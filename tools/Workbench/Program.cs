/*
 * Builds the root command from its subcommands, parses the arguments and returns the invoked
 * command's exit code.
 */
using System.CommandLine;
using Vantors.Workbench.Commands;

var workbench = new RootCommand("The developers' tool: look at one thing, play by script, measure.")
{
    new ListCommand(),
    new ShowCommand(),
    new PlayCommand(),
    new ChunkCommand(),
    new BenchCommand(),
};
return workbench.Parse(args).Invoke();
