using Vantors.Content;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Sound;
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

    /// <summary>A first level that takes longer than this after the window has come is awaited behind the boot screen.</summary>
    private static readonly TimeSpan LongestBlank = TimeSpan.FromSeconds(1);

    public static int Play(string dataFolder, (int Width, int Height) size, string bootScene, bool hasDebugTools)
    {
        using var log = new LogFile(dataFolder);
        if (FileLock.ClaimSaves(dataFolder, LastSave, out var saveLock) == SaveClaim.HeldElsewhere)
            return Stop(log, $"{Title} is open already, and two copies cannot share one saved game. Close the other window first.");

        using var _ = saveLock;
        try
        {
            using var headStart = new HeadStart(Begin, () => GameBoot.IsLevelShown);
            using var window = GameWindow.Open(Title, size);
            window.SetIcon(ReadIcon());

            // The run ends, and saves, before its window closes: a desktop that fails then takes the process with it.
            using var run = headStart.Finish(LongestBlank);
            return Play(window, run, log);
        }
        catch (WindowException exception)
        {
            return Stop(log, $"{Title} cannot open its window. {exception.Message}");
        }
        catch (Exception exception)
        {
            return Stop(log, $"{Title} has to stop. {exception.Message}", exception);
        }

        Run Begin()
        {
            var run = new Run(new RunOptions
            {
                DataFolder = dataFolder,
                SaveLock = saveLock,
                Assets = GameContent.CreateCatalog(),
                Size = size,
                LogSink = entry => Write(log, entry),
            });

            // Music that begins before the speakers are found is heard once they are.
            SoundRenderer.Connected = new SoundRenderer();
            GameBoot.Start(bootScene);
            if (hasDebugTools)
                DebugFunctionality.Install();
            return run;
        }
    }

    private static int Play(GameWindow window, Run run, LogFile log)
    {
        // These lines go past the log's threshold: no bug report about the picture makes sense without them.
        var loop = new FrameLoop(window, run);
        loop.QualityLowered += quality => log.Write(new LogEntry(LogLevel.Info, $"Frames take too long; the picture is now {quality}."));
        loop.QualityRaised += quality => log.Write(new LogEntry(LogLevel.Info, $"There is time to spare; the picture is now {quality}."));
        log.Write(new LogEntry(LogLevel.Info, $"{Title} starts on \"{window.DeviceName}\" with a {window.Painter.Quality} picture."));

        return loop.Play();
    }

    private static int Stop(LogFile log, string reason, Exception? cause = null)
    {
        Write(log, new LogEntry(LogLevel.Error, reason, cause));
        GameWindow.ShowError(Title, reason);
        return 1;
    }

    private static byte[] ReadIcon()
    {
        using var file = typeof(Launcher).Assembly.GetManifestResourceStream("icon.png")!;
        var png = new byte[file.Length];
        file.ReadExactly(png);
        return png;
    }

    private static void Write(LogFile log, LogEntry entry)
    {
        log.Write(entry);
        if (entry.Level != LogLevel.Info)
            Console.Error.WriteLine(entry);
    }
}
