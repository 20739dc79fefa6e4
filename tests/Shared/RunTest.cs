// There is one run at a time in a process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Vantors.Tests.Shared;

/// <summary>
/// A test with a fresh run on an empty data folder. Test methods are never async: they step the run by hand. An error in the log
/// fails the test unless the test takes it with <see cref="TakeErrors"/>.
/// </summary>
public abstract class RunTest : IDisposable
{
    protected const float FrameLength = 1 / 60f;

    /// <summary>Lets a loop that waits in vain fail instead of hanging the suite.</summary>
    private const int MostFrames = 500_000;

    private readonly List<LogEntry> _errors = [];

    protected RunTest(AssetCatalog? catalog = null)
    {
        Catalog = catalog ?? new AssetCatalog();
        CurrentRun = StartRun();
    }

    protected string DataFolder { get; } = Directory.CreateTempSubdirectory("vantors-test-").FullName;

    protected string SavePath => Path.Combine(DataFolder, "save.json");

    protected AssetCatalog Catalog { get; }

    protected Run CurrentRun { get; private set; }

    /// <summary>Every line that was logged, of any level.</summary>
    protected List<LogEntry> Logged { get; } = [];

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        CurrentRun.Dispose();
        Directory.Delete(DataFolder, recursive: true);
        Assert.True(_errors.Count == 0, string.Join(Environment.NewLine, _errors));
    }

    /// <summary>Ends the run and starts another on the same data folder.</summary>
    protected void Restart()
    {
        CurrentRun.Dispose();
        CurrentRun = StartRun();
    }

    protected void Step(int frames = 1)
    {
        Assert.True(Time.FrameCount < MostFrames, "The test waits for something that never comes.");
        for (var i = 0; i < frames; i++)
            CurrentRun.Step(FrameLength);
    }

    /// <summary>Steps for some seconds of real time.</summary>
    protected void StepFor(float seconds) => Step((int)MathF.Ceiling(seconds / FrameLength));

    protected void StepUntil(Func<bool> condition, float atMostSeconds = 30)
    {
        for (var left = atMostSeconds; !condition(); left -= FrameLength)
        {
            Assert.True(left > 0, $"The condition did not hold within {atMostSeconds} s.");
            Step();
        }
    }

    /// <summary>Steps until the task is over, and throws what it threw.</summary>
    protected void Finish(Task task)
    {
        StepUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    protected T Finish<T>(Task<T> task)
    {
        Finish((Task)task);
        return task.Result;
    }

    /// <summary>Waits until the disk holds this level, and gives the whole file.</summary>
    protected string WaitForSave(int level) => WaitForSave($"\"level\": {level}");

    /// <summary>Waits until the disk holds this entry, and gives the whole file.</summary>
    protected string WaitForSave(string entry)
    {
        var text = "";
        Assert.True(SpinWait.SpinUntil(() => Read().Contains(entry), TimeSpan.FromSeconds(20)));
        return text;

        string Read()
        {
            try
            {
                return text = File.ReadAllText(SavePath);
            }
            catch (FileNotFoundException)
            {
                // The moment between the two renames.
                return "";
            }
        }
    }

    /// <summary>Ends the scene, and steps until an empty one has taken its place.</summary>
    protected void LeaveScene()
    {
        Catalog.AddTemplate("Empty", _ => { });
        Finish(Scene.LoadAsync("Empty"));
    }

    /// <summary>The errors logged since the last call, which then no longer fail the test.</summary>
    protected List<string> TakeErrors()
    {
        var messages = _errors.ConvertAll(error => error.ToString());
        _errors.Clear();
        return messages;
    }

    /// <summary>The bytes that an action allocates once it has warmed up.</summary>
    protected static long SteadyAllocation(Action action)
    {
        action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private Run StartRun() => new(new RunOptions
    {
        DataFolder = DataFolder,
        Assets = Catalog,
        Seed = 1,
        StartTimeUtc = new DateTime(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc),
        LogSink = Record,
    });

    private void Record(LogEntry entry)
    {
        Logged.Add(entry);
        if (entry.Level == LogLevel.Error)
            _errors.Add(entry);
    }
}
