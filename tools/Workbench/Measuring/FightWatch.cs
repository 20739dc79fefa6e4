using System.Diagnostics;
using Vantors.Engine.Desktop.Window;
using Vantors.Engine.Drawing;
using Vantors.Game.State;
using Vantors.Workbench.Playing;

namespace Vantors.Workbench.Measuring;

/// <summary>Times the frames of a fight and counts their garbage. Given a window, it also draws and times some of them.</summary>
internal sealed class FightWatch(GameWindow? window) : IOnlooker
{
    /// <summary>Drawing every frame in software would take minutes.</summary>
    private const int DrawEvery = 6;

    public List<double> StepTimes { get; } = new(capacity: 1 << 16);

    public List<double> FrameTimes { get; } = [];

    public long Bytes { get; private set; }

    public int FullCollections { get; private set; }

    public int? MostDrawCalls { get; private set; }

    public int? MostTriangles { get; private set; }

    public void Frame(Run run, Action step)
    {
        var isFight = Data.LevelState.GameStarted;
        var (bytes, collections) = (GC.GetAllocatedBytesForCurrentThread(), GC.CollectionCount(2));
        var start = Stopwatch.GetTimestamp();
        step();
        var elapsed = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

        // As in real play, the picture is warmed up behind the loading overlay.
        if (Graphics.WantsWarmUp)
            WarmUp();

        // The frame that ends the fight opens the next screen, and belongs to that.
        if (!isFight || !Data.LevelState.GameStarted)
            return;

        Bytes += GC.GetAllocatedBytesForCurrentThread() - bytes;
        StepTimes.Add(elapsed);
        if (window is not null && StepTimes.Count % DrawEvery == 0)
            Draw(window, start);
        FullCollections += GC.CollectionCount(2) - collections;
    }

    /// <summary>Without a window there is only the collection with which a warm-up ends, and which spares the fight a long one.</summary>
    private void WarmUp()
    {
        if (window is not null)
        {
            window.Show();
            return;
        }

        Graphics.WantsWarmUp = false;
        GC.Collect();
    }

    private void Draw(GameWindow shown, long frameStart)
    {
        shown.Show();
        shown.Painter.AwaitPicture();
        FrameTimes.Add(Stopwatch.GetElapsedTime(frameStart).TotalMilliseconds);
        MostDrawCalls = Math.Max(MostDrawCalls ?? 0, shown.Painter.Statistics.DrawCalls);
        MostTriangles = Math.Max(MostTriangles ?? 0, shown.Painter.Statistics.Triangles);
    }
}
