using System.CommandLine;
using Vantors;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Storage;

var data = new Option<DirectoryInfo>("--data") { Description = "The folder for the saved game and the log.", HelpName = "DIR" };
var size = new SizeOption();
var command = new RootCommand("Shoot from a helicopter's door and bring the hostages home.") { data, size };
command.SetAction(given => Launcher.Play(given.GetValue(data)?.FullName ?? DataFolders.DefaultFor(Launcher.Title), given.GetValue(size)));
return command.Parse(args).Invoke();
