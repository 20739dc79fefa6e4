using System.Diagnostics;
using System.Runtime;
using Vantors.Engine.Desktop.Window;
using Vantors.Game.Modes.Cover.Spawning;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui.Menus;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Workbench.Measuring;

/// <summary>Boots the game, finds the shipped level with the most objects, chasers included, and lets the scripted player fight.</summary>
internal static class Bench
{
    private const int ObjectsOfChaser = 30;
    private const double Megabyte = 1 << 20;

    /// <summary>It must be the first thing that the process does, or the boot time is wrong.</summary>
    /// <exception cref="InvalidOperationException">The game logged an error, so its figures would mean nothing.</exception>
    public static BenchReport Measure(int? chosenLevel, Func<GameWindow?> openWindow)
    {
        var (bootMs, level, loadMs, growth) = MeasureLoads(chosenLevel);
        using var window = openWindow();
        AwaitIdleCompiler();
        var fight = MeasureFight(level, window);
        var steps = fight.StepTimes;
        return new BenchReport
        {
            Level = level,
            BootMs = Math.Round(bootMs),
            LevelLoadMs = Math.Round(loadMs),
            StepMsMedian = Quantile(steps, 0.5),
            StepMsP99 = Quantile(steps, 0.99),
            StepMsMax = Quantile(steps, 1),
            BytesPerFrame = fight.Bytes / steps.Count,
            FullCollections = fight.FullCollections,
            TimesRealTime = Math.Round(1000.0 / 60 / steps.Average()),
            PeakMb = Math.Round(Process.GetCurrentProcess().PeakWorkingSet64 / Megabyte),
            GrowthMb = Math.Round(growth / Megabyte, 2),
            DrawCalls = fight.MostDrawCalls,
            Triangles = fight.MostTriangles,
            FrameMsMedian = window is null ? null : Quantile(fight.FrameTimes, 0.5),
        };
    }

    private static (double BootMs, int Level, double LoadMs, long Growth) MeasureLoads(int? chosenLevel)
    {
        using var rig = new Rig(new PlaySettings());
        StepUntil(rig, () => GameBoot.IsLevelShown && Scene.FindFirst<MainMenu>() is not null);
        var bootMs = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

        var levels = Enumerable.Range(1, Math.Max(chosenLevel ?? 0, Data.Configs.BossEventConfig.Levels.Count)).ToList();
        var loads = levels.ConvertAll(number => (Level: number, LoadMs: Load(rig, number), Objects: CountObjectsToCome()));
        var (level, loadMs, _) = chosenLevel is { } chosen ? loads[chosen - 1] : loads.MaxBy(load => load.Objects);

        var heap = GC.GetTotalMemory(forceFullCollection: true);
        levels.ForEach(number => Load(rig, number));
        return (bootMs, level, loadMs, GC.GetTotalMemory(forceFullCollection: true) - heap);
    }

    private static int CountObjectsToCome() => Scene.Roots.Sum(root => root.Descendants().Count()
        + ObjectsOfChaser * root.GetAllInChildren<Spawner>().Sum(spawner => spawner.SpawnCount * spawner.SpawnEnemiesCount));

    /// <summary>Dozens of loads in a row leave the compiler a backlog, behind which the fight's code would have to queue.</summary>
    public static void AwaitIdleCompiler()
    {
        for (long compiled = 0; compiled != JitInfo.GetCompiledMethodCount(); Thread.Sleep(250))
            compiled = JitInfo.GetCompiledMethodCount();
    }

    private static FightWatch MeasureFight(int level, GameWindow? window)
    {
        var settings = new PlaySettings { From = level, Skill = Skill.Average, Size = window?.Size ?? (1280, 720) };
        var watch = new FightWatch(window);
        using var rig = new Rig(settings);
        rig.Add(watch);
        _ = new ScriptedPlayer(rig, settings).Play().ToList();
        ThrowOnError(rig);
        return watch;
    }

    private static double Load(Rig rig, int level)
    {
        var start = Stopwatch.GetTimestamp();
        SavedGame.JumpTo(level);
        var loading = LevelSceneLoader.LoadScene(level);
        StepUntil(rig, () => loading.IsCompleted && GameBoot.IsLevelShown);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void StepUntil(Rig rig, Func<bool> condition)
    {
        for (; !condition(); rig.Step())
            ThrowOnError(rig);
    }

    private static void ThrowOnError(Rig rig)
    {
        if (rig.Errors is [var first, ..])
            throw new InvalidOperationException($"{first}");
    }

    public static double Quantile(List<double> values, double share) =>
        Math.Round(values.Order().ElementAt((int)(share * (values.Count - 1))), 3);
}
