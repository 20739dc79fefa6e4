namespace Vantors.Game.Publisher;

/// <summary>The hook for an alert of the operating system. None is shown; the words go to the log.</summary>
public static class NativePopupsManager
{
    public static void ShowAlert(string title, string message) => Log.Info($"{title}: {message}");
}
