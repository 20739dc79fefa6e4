using System.CommandLine;
using Vantors;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Storage;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.Startup;

Terminal.Join();
var data = new Option<DirectoryInfo>("--data") { Description = "The folder for the saved game and the log.", HelpName = "DIR" };
var size = new SizeOption();
var testPlayer = new Option<bool>("--test-player") { Description = "Lets the game play itself on a saved game of its own, then quit." };
var debug = new Option<bool>("--debug") { Description = "Adds the debug tools: F1 opens the page menu, F2 the tab menu." };
var command = new RootCommand("Shoot from a helicopter's door and bring the hostages home.") { data, size, testPlayer, debug };
command.SetAction(given => Launcher.Play(
    given.GetValue(data)?.FullName ?? Path.Combine(DataFolders.DefaultFor(Launcher.Title), given.GetValue(testPlayer) ? "TestPlayer" : ""),
    given.GetValue(size),
    given.GetValue(testPlayer) ? BotInitializationController.SceneKey : InitializationController.SceneKey,
    given.GetValue(debug)));
return command.Parse(args).Invoke();
