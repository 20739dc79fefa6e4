using Vantors.Content;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Storage;
using Vantors.Game.Startup;

namespace Vantors;

/// <summary>Opens the window and starts the boot scene in it.</summary>
internal static class Launcher
{
    public const string Title = "Vantors";

    public static int Play(string dataFolder, (int Width, int Height) size, string bootScene)
    {
        GameBoot.WarmUpCode();
        try
        {
            using var window = GameWindow.Open(Title, size);
            return Play(window, dataFolder, bootScene);
        }
        catch (WindowException exception)
        {
            Console.Error.WriteLine($"{Title} cannot open its window. {exception.Message}");
            return 1;
        }
    }

    private static int Play(GameWindow window, string dataFolder, string bootScene)
    {
        using var log = new LogFile(dataFolder);
        using var run = new Run(new RunOptions
        {
            DataFolder = dataFolder,
            Assets = GameContent.CreateCatalog(),
            Size = window.Size,
            LogSink = entry =>
            {
                log.Write(entry);
                if (entry.Level != LogLevel.Info)
                    Console.Error.WriteLine(entry);
            },
        });

        try
        {
            Log.Info($"{Title} starts on \"{window.DeviceName}\".");
            GameBoot.Start(bootScene);
            return new FrameLoop(window, run).Play();
        }
        catch (Exception exception)
        {
            Log.Error($"{Title} has to stop.", exception);
            return 1;
        }
    }
}
