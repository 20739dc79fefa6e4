using System.CommandLine;
using Vantors.Workbench.Showing;

namespace Vantors.Workbench.Commands;

internal sealed class ListCommand : Command
{
    public ListCommand() : base("list", "Prints the keys of all templates, screens and chunks.") => SetAction(_ =>
    {
        foreach (var key in Exhibits.Keys(Exhibits.CreateCatalog()))
            Console.WriteLine(key);
    });
}
