using System.CommandLine;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Storage;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;
using static Vantors.Workbench.Commands.CommandOptions;

namespace Vantors.Workbench.Commands;

internal sealed class PlayCommand : Command
{
    private readonly Option<int?> _from = new("--from") { Description = "The first level; else the saved one.", HelpName = "LEVEL" };
    private readonly Option<int> _count = Number("--count", "How many levels of the main list to play.", 1);
    private readonly Option<int> _seed = Number("--seed", "The same seed gives the same play.", 1);
    private readonly Option<int> _fps = Number("--fps", "Frames per second of game time.", 60);
    private readonly Option<int?> _gun = new("--gun") { Description = "Plays with this weapon equipped.", HelpName = "ID" };
    private readonly Option<DirectoryInfo> _data = new("--data") { Description = "The saved game; else a fresh one.", HelpName = "DIR" };
    private readonly Option<DateTime?> _clock =
        new("--clock") { Description = "The start, in UTC; else fixed, in an event if --events.", HelpName = "2027-01-05T12:00:00" };
    private readonly Option<Skill> _skill =
        new("--skill") { Description = "novice, average, expert, or by default machine, which no person matches.", HelpName = "S" };
    private readonly Option<bool> _events = new("--events") { Description = "Plays each event that the main menu offers to its end." };
    private readonly Option<bool> _noCards = new("--no-cards") { Description = "Watches no rewarded card." };
    private readonly Option<bool> _idle =
        new("--idle") { Description = "Counts all tutorials as done, starts the level and never shoots." };
    private readonly Option<bool> _monkey = new("--monkey") { Description = "Presses anywhere, and Escape, between the levels." };
    private readonly Option<bool> _brisk =
        new("--brisk") { Description = "Takes no offers, buys nothing, and clicks a second after a button appears." };
    private readonly Option<bool> _debug = new("--debug") { Description = "Adds the debug tools; a monkey presses around in both menus." };
    private readonly Option<bool> _window = new("--window") { Description = "Plays in a window, in real time." };
    private readonly Option<bool> _xdotool = new("--xdotool") { Description = "Moves the X server's own mouse." };
    private readonly LevelOptions _level = new();
    private readonly PictureOptions _pictures = new();
    private readonly SizeOption _size = new();

    public PlayCommand() : base("play", "Lets a scripted player play, and prints a line of JSON for each attempt.")
    {
        this.AddOptions(_from.AtLeast(1), _count.AtLeast(1), _seed, _fps.AtLeast(10), _clock, _gun, _data);
        _level.AddTo(this);
        this.AddOptions(_skill, _events, _idle, _monkey, _brisk, _debug, _noCards, _window, _xdotool.Needs(_window), _size);
        _pictures.AddTo(this);
        this.AddOptions(FieldHelp<AttemptReport>.Option);
        SetAction(Play);
    }

    private int Play(ParseResult given)
    {
        try
        {
            var settings = SettingsOf(given);
            var (isWatched, isPictured) = (given.GetValue(_window), _pictures.AreGiven(given));
            using var window = isWatched ? GameWindow.Open("Vantors, played by script", settings.Size)
                : isPictured ? GameWindow.OpenHidden()
                : null;
            using var rig = new Rig(settings);
            if (isPictured)
                rig.Add(_pictures.CreatePhotographer(given, window!.Painter));
            if (isWatched)
                rig.Add(new WindowOnlooker(window!, TimeSpan.FromSeconds(1.0 / settings.FramesPerSecond)));
            return Report(rig, new ScriptedPlayer(rig, settings, given.GetValue(_xdotool) ? new XServerInput() : null)) ? 0 : 1;
        }
        catch (Exception exception) when (exception is WindowException or ArgumentException || DataFolders.IsFileTrouble(exception))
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

    private PlaySettings SettingsOf(ParseResult given) => _level.Read(given) with
    {
        From = given.GetValue(_from),
        Count = given.GetValue(_count),
        Seed = given.GetValue(_seed),
        FramesPerSecond = given.GetValue(_fps),
        Clock = given.GetValue(_clock),
        Skill = given.GetValue(_skill),
        JoinsEvents = given.GetValue(_events),
        WatchesCards = !given.GetValue(_noCards) && !given.GetValue(_brisk),
        HasDebugTools = given.GetValue(_debug),
        Gun = given.GetValue(_gun),
        DataFolder = given.GetValue(_data)?.FullName,
        Size = given.GetValue(_size),
        Temper = given.GetValue(_idle) ? Temper.Idle
            : given.GetValue(_monkey) ? Temper.Monkey
            : given.GetValue(_brisk) ? Temper.Brisk
            : Temper.Keen,
    };
}
