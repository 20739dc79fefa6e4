using Vantors.Content;
using Vantors.Game.Presentation;
using Vantors.Game.Startup;
using Vantors.Game.State;

namespace Vantors.Workbench.Playing;

/// <summary>Something that looks on while the game is stepped: a window, a photographer, a stopwatch.</summary>
public interface IOnlooker
{
    /// <summary>Must call <paramref name="step"/> once.</summary>
    void Frame(Run run, Action step);
}

/// <summary>A run of the whole game, booted from a data folder and stepped in frames of equal length.</summary>
public sealed class Rig : IDisposable
{
    private static readonly DateTime StartTime = new(2026, 1, 5, 12, 0, 0, DateTimeKind.Utc);

    private readonly ScratchFolder? _scratch;
    private readonly Run _run;
    private Action _step;

    public Rig(PlaySettings settings)
    {
        _scratch = settings.DataFolder is null ? new ScratchFolder() : null;
        _run = new Run(new RunOptions
        {
            DataFolder = settings.DataFolder ?? _scratch!.Path,
            Assets = GameContent.CreateCatalog(),
            Seed = settings.Seed,
            Size = settings.Size,
            StartTimeUtc = StartTime,
            LogSink = Hear,
        });
        _step = () => _run.Step(1f / settings.FramesPerSecond);
        PrepareSavedGame(settings);
        GameBoot.Start();
    }

    /// <summary>Every error that has been logged.</summary>
    public List<LogEntry> Errors { get; } = [];

    /// <summary>The game has asked to end, as it does when it cannot boot.</summary>
    public bool HasQuit => _run.ExitCode is not null;

    /// <summary>Lets an onlooker wrap each frame, outside those that came before it.</summary>
    public void Add(IOnlooker onlooker)
    {
        var inner = _step;
        _step = () => onlooker.Frame(_run, inner);
    }

    public void Step() => _step();

    public void Dispose()
    {
        _run.Dispose();
        _scratch?.Dispose();
    }

    private static void PrepareSavedGame(PlaySettings settings)
    {
        if (settings.From is { } level)
            SavedGame.JumpTo(level);

        if (settings.Gun is { } gun)
        {
            Var.SetOwnedWeapon(gun);
            Var.WeaponSkinInfoId = gun;
        }

        if (settings.Temper == Temper.Idle)
            Array.ForEach(Enum.GetValues<TutorialType>(), Var.CompleteTutorial);
    }

    private void Hear(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
            Errors.Add(entry);
    }
}
