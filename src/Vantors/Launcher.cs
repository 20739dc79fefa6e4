using Vantors.Content;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Storage;
using Vantors.Game.Debugging.Overlay;
using Vantors.Game.Startup;

namespace Vantors;

/// <summary>Opens the window and starts the boot scene in it.</summary>
internal static class Launcher
{
    public const string Title = "Vantors";

    /// <summary>How long a copy of the game that is just ending may take to save.</summary>
    private static readonly TimeSpan LastSave = TimeSpan.FromSeconds(2);

    public static int Play(string dataFolder, (int Width, int Height) size, string bootScene, bool hasDebugTools)
    {
        using var log = new LogFile(dataFolder);
        if (!FileLock.TryTakeSaves(dataFolder, LastSave, out var saveLock))
            return Stop(log, $"{Title} is open already, and two copies cannot share one saved game. Close the other window first.");

        using var _ = saveLock;
        try
        {
            using var window = GameWindow.Open(Title, size);
            return Play(window, log, dataFolder, saveLock, bootScene, hasDebugTools);
        }
        catch (WindowException exception)
        {
            return Stop(log, $"{Title} cannot open its window. {exception.Message}");
        }
        catch (Exception exception)
        {
            return Stop(log, $"{Title} has to stop. {exception.Message}", exception);
        }
    }

    private static int Play(GameWindow window, LogFile log, string dataFolder, FileLock? saveLock, string bootScene, bool hasDebugTools)
    {
        using var run = new Run(new RunOptions
        {
            DataFolder = dataFolder,
            SaveLock = saveLock,
            Assets = GameContent.CreateCatalog(),
            Size = window.Size,
            LogSink = entry => Write(log, entry),
        });

        // These lines go past the log's threshold: no bug report about the picture makes sense without them.
        var loop = new FrameLoop(window, run);
        loop.QualityLowered += quality => log.Write(new LogEntry(LogLevel.Info, $"Frames take too long; the picture is now {quality}."));
        loop.QualityRaised += quality => log.Write(new LogEntry(LogLevel.Info, $"There is time to spare; the picture is now {quality}."));
        log.Write(new LogEntry(LogLevel.Info, $"{Title} starts on \"{window.DeviceName}\" with a {window.Painter.Quality} picture."));

        GameBoot.Start(bootScene);
        WarmUpCode().Forget();
        if (hasDebugTools)
            DebugFunctionality.Install();
        return loop.Play();
    }

    /// <summary>Not before the menu is shown, or it would hold that up.</summary>
    private static async Task WarmUpCode()
    {
        await Wait.Until(() => GameBoot.IsLevelShown, Run.Alive);
        GameBoot.WarmUpCode(typeof(GameContent).Assembly);
    }

    private static int Stop(LogFile log, string reason, Exception? cause = null)
    {
        Write(log, new LogEntry(LogLevel.Error, reason, cause));
        GameWindow.ShowError(Title, reason);
        return 1;
    }

    private static void Write(LogFile log, LogEntry entry)
    {
        log.Write(entry);
        if (entry.Level != LogLevel.Info)
            Console.Error.WriteLine(entry);
    }
}
