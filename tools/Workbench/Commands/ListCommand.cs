using System.CommandLine;
using Vantors.Content;
using Vantors.Workbench.Showing;

namespace Vantors.Workbench.Commands;

internal sealed class ListCommand : Command
{
    public ListCommand() : base("list", "Prints the keys of all templates, screens and chunks.") => SetAction(_ =>
    {
        foreach (var key in Exhibits.Keys(GameContent.CreateCatalog()))
            Console.WriteLine(key);
    });
}
