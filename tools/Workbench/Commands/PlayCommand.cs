using System.CommandLine;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Storage;
using Vantors.Workbench.Playing;

namespace Vantors.Workbench.Commands;

internal sealed class PlayCommand : Command
{
    private readonly Option<int?> _from = new("--from") { Description = "The first level; else the saved one.", HelpName = "LEVEL" };
    private readonly Option<int> _count = Number("--count", "How many levels to play.", 1);
    private readonly Option<int> _seed = Number("--seed", "The same seed gives the same play.", 1);
    private readonly Option<int> _fps = Number("--fps", "Frames per second of game time.", 60);
    private readonly Option<int?> _gun = new("--gun") { Description = "Plays with this weapon equipped.", HelpName = "ID" };
    private readonly Option<DirectoryInfo> _data = new("--data") { Description = "The saved game; else a fresh one.", HelpName = "DIR" };
    private readonly Option<bool> _idle =
        new("--idle") { Description = "Counts all tutorials as done, starts the level and never shoots." };
    private readonly Option<bool> _monkey = new("--monkey") { Description = "Presses anywhere, and Escape, between the levels." };
    private readonly Option<bool> _window = new("--window") { Description = "Plays in a window, in real time." };
    private readonly Option<bool> _xdotool = new("--xdotool") { Description = "Moves the X server's own mouse; needs --window." };
    private readonly Option<DirectoryInfo> _shots =
        new("--shots") { Description = "Saves pictures of the play and of each screen.", HelpName = "DIR" };
    private readonly Option<float> _every = new("--every") { Description = "Seconds between two pictures.", DefaultValueFactory = _ => 3 };
    private readonly SizeOption _size = new();

    public PlayCommand() : base("play", "Lets a scripted player play, and prints a line of JSON for each attempt.")
    {
        this.AddOptions(_from.AtLeast(1), _count.AtLeast(1), _seed, _fps.AtLeast(10), _gun, _data, _idle, _monkey);
        this.AddOptions(_window, _xdotool, _shots, _every, _size);
        _xdotool.Validators.Add(given =>
        {
            if (given.GetValue(_xdotool) && !given.GetValue(_window))
                given.AddError("--xdotool needs --window.");
        });
        SetAction(Play);
    }

    private static Option<int> Number(string name, string description, int otherwise) =>
        new(name) { Description = description, HelpName = "N", DefaultValueFactory = _ => otherwise };

    private int Play(ParseResult given)
    {
        try
        {
            var settings = SettingsOf(given);
            var (isWatched, shots) = (given.GetValue(_window), given.GetValue(_shots));
            using var window = isWatched ? GameWindow.Open("Vantors, played by script", settings.Size)
                : shots is null ? null
                : GameWindow.OpenHidden();
            using var rig = new Rig(settings);
            if (shots is not null)
                rig.Add(new Photographer(window!.Painter, shots.FullName, given.GetValue(_every)));
            if (isWatched)
                rig.Add(new WindowOnlooker(window!, TimeSpan.FromSeconds(1.0 / settings.FramesPerSecond)));
            return Report(rig, new ScriptedPlayer(rig, settings, given.GetValue(_xdotool) ? new XServerInput() : null)) ? 0 : 1;
        }
        catch (Exception exception) when (exception is WindowException || DataFolders.IsFileTrouble(exception))
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    private static bool Report(Rig rig, ScriptedPlayer player)
    {
        var isStuck = false;
        foreach (var attempt in player.Play())
        {
            JsonLines.Print(attempt);
            isStuck |= attempt.Result == Outcome.Stuck;
        }

        rig.Errors.ForEach(error => Console.Error.WriteLine(error));
        return !isStuck && rig.Errors.Count == 0;
    }

    private PlaySettings SettingsOf(ParseResult given) => new()
    {
        From = given.GetValue(_from),
        Count = given.GetValue(_count),
        Seed = given.GetValue(_seed),
        FramesPerSecond = given.GetValue(_fps),
        Gun = given.GetValue(_gun),
        DataFolder = given.GetValue(_data)?.FullName,
        Size = given.GetValue(_size),
        Temper = given.GetValue(_idle) ? Temper.Idle : given.GetValue(_monkey) ? Temper.Monkey : Temper.Keen,
    };
}
