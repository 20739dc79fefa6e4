using System.Globalization;
using System.Text.Json.Nodes;
using Vantors.Content;
using Vantors.Game.Config;
using Vantors.Game.Config.Customization;
using Vantors.Game.Debugging.Overlay;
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
    private static readonly DateTime BetweenEvents = new(2026, 1, 5, 12, 0, 0);
    private static readonly DateTime DuringEvent = BetweenEvents.AddDays(1);

    private readonly ScratchFolder? _scratch;
    private readonly Run _run;
    private readonly List<IOnlooker> _onlookers = [];
    private Action _step;

    /// <exception cref="ArgumentException">The settings would overwrite a file in a data folder that is kept.</exception>
    public Rig(PlaySettings settings)
    {
        _scratch = settings.DataFolder is null ? new ScratchFolder() : null;
        WriteGameSettings(settings);
        _run = new Run(new RunOptions
        {
            DataFolder = settings.DataFolder ?? _scratch!.Path,
            Assets = GameContent.CreateCatalog(),
            Seed = settings.Seed,
            Size = settings.Size,
            StartTimeUtc = DateTime.SpecifyKind(settings.Clock ?? (settings.JoinsEvents ? DuringEvent : BetweenEvents), DateTimeKind.Utc),
            LogSink = Hear,
        });
        _step = () => _run.Step(1f / settings.FramesPerSecond);
        PrepareSavedGame(settings);
        GameBoot.Start();
        if (settings.HasDebugTools)
            DebugFunctionality.Install();
    }

    /// <summary>Every error that has been logged.</summary>
    public List<LogEntry> Errors { get; } = [];

    /// <summary>The game has asked to end, as it does when it cannot boot.</summary>
    public bool HasQuit => _run.ExitCode is not null;

    /// <summary>Lets an onlooker wrap each frame, outside those that came before it. It ends with the rig.</summary>
    public void Add(IOnlooker onlooker)
    {
        var inner = _step;
        _step = () => onlooker.Frame(_run, inner);
        _onlookers.Add(onlooker);
    }

    public void Step() => _step();

    public void Dispose()
    {
        _onlookers.ForEach(onlooker => (onlooker as IDisposable)?.Dispose());
        _run.Dispose();
        _scratch?.Dispose();
    }

    private static void PrepareSavedGame(PlaySettings settings)
    {
        if ((settings.From ?? (settings.Trial is null ? null : TrialLevel.Number)) is { } level)
            SavedGame.JumpTo(level);

        if (settings is { Clock: not null, From: not null, DataFolder: null })
            SavedGame.SkipEventOverride();

        // The worlds of cover levels take turns, whatever the list says.
        if (settings.Trial?.World is { } world)
            Data.Preferences.DebugForceWorldId = world;

        if (settings.Gun is { } gun)
        {
            if (!Asset.Require<WeaponCustomizationConfig>(WeaponCustomizationConfig.Key).SkinInfos.Any(known => known.Id == gun))
                Log.Error($"There is no gun {gun}, so the usual one is played.");
            Var.SetOwnedWeapon(gun);
            Var.WeaponSkinInfoId = gun;
        }

        if (settings.Temper == Temper.Idle)
            Array.ForEach(Enum.GetValues<TutorialType>(), Var.CompleteTutorial);
    }

    /// <summary>A number, unless the setting is a text. What is neither is left for the game to refuse.</summary>
    private static JsonNode ToJson(string key, string value) =>
        OrvaneGameConfig.FieldOf(key)?.FieldType != typeof(string)
        && decimal.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : value;

    private void WriteGameSettings(PlaySettings settings)
    {
        var changes = new JsonObject();
        foreach (var (key, value) in settings.GameSettings)
            changes[key] = ToJson(key, value);
        if (settings.Trial is { } trial)
            changes[nameof(OrvaneGameConfig.main_levels_config)] = trial.ToMainList();
        if (changes.Count == 0)
            return;

        var folder = _scratch?.Path ?? throw new ArgumentException("A kept data folder has its own game_settings.json: change that.");
        File.WriteAllText(Path.Combine(folder, "game_settings.json"), changes.ToJsonString());
    }

    private void Hear(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
            Errors.Add(entry);
    }
}
