namespace Vantors.Engine.Input;

/// <summary>Who may answer the back key. A press goes to the listeners of the highest rank that is there, and to nobody below.</summary>
public enum BackKeyRank
{
    Screen,

    /// <summary>A screen that covers others without hiding them.</summary>
    Dialog,

    /// <summary>A developer's menu over the game's screens.</summary>
    Tool,

    /// <summary>A widget that is being typed in or has dropped down.</summary>
    Widget,

    /// <summary>What lies over the whole game, such as a loading overlay.</summary>
    Overlay,
}

/// <summary>A behaviour that, while it runs, wants the back key (Escape) or keeps it from those beneath.</summary>
public interface IBackKeyListener
{
    /// <summary>Null while the key is none of its business.</summary>
    BackKeyRank? BackRank { get; }

    void OnBackKey() { }
}

/// <summary>The one owner of the back key.</summary>
internal static class BackKey
{
    public static void Update()
    {
        if (Controls.Queue.BackPressed)
            Deliver();
    }

    private static void Deliver()
    {
        var listeners = Scene.FindAll<IBackKeyListener>().FindAll(listener => listener is Behaviour { IsRunning: true });
        if (listeners.Max(listener => listener.BackRank) is not { } top)
            return;

        foreach (var listener in listeners.FindAll(listener => listener.BackRank == top))
            Tell(listener);
    }

    private static void Tell(IBackKeyListener listener)
    {
        var behaviour = (Behaviour)listener;
        try
        {
            if (behaviour is { Exists: true, IsRunning: true })
                listener.OnBackKey();
        }
        catch (Exception exception)
        {
            behaviour.Report(nameof(listener.OnBackKey), exception);
        }
    }
}
