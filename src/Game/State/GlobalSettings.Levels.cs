using Vantors.Game.Config;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Patterns;

namespace Vantors.Game.State;

// What a level is made of, and how hard it is.
public static partial class GlobalSettings
{
    public enum GameDifficulty
    {
        Tutorial,
        Easy,
        Normal,
        Hard,
    }

    public static string LevelConfigPath => RemoteConfigWrapper.LevelsConfigPath;

    public static PatternsConfig? CustomLevel { get => Get<PatternsConfig?>(null); set => Set(value); }

    public static Task SetChunkPrefabConfig(ChunkPrefabConfig config) => Hold(config);

    public static ChunkPrefabConfig GetChunkPrefabConfig() => Held<ChunkPrefabConfig>();

    public static bool IsIgnoredPattern(string patternName) => RemoteConfigWrapper.IgnoredPatterns.Split(',').Contains(patternName);

    public static bool IsAllowedTutorialLevel(int levelIndex) =>
        levelIndex >= RemoteConfigWrapper.TutorialLevelsMask.Length || RemoteConfigWrapper.TutorialLevelsMask[levelIndex] == '1';

    public static GameDifficulty GetGameDifficulty()
    {
        if (Var.CurrentLevel < RemoteConfigWrapper.AdaptiveDifficultyStartLevel)
            return GameDifficulty.Tutorial;
        if (Var.ActiveDifficultyValue <= RemoteConfigWrapper.EasyModeThreshold)
            return GameDifficulty.Easy;

        return Var.ActiveDifficultyValue < RemoteConfigWrapper.HardModeThreshold ? GameDifficulty.Normal : GameDifficulty.Hard;
    }

    /// <summary>From 0 at the least difficulty to the remote coefficient at the greatest; 0 when those two are the same.</summary>
    public static float GetCurrentDecelerationCoefficient() =>
        MathF.Max(0, RemoteConfigWrapper.DifficultyMaxDecelerationCoefficient)
        * Mathx.InverseLerp(RemoteConfigWrapper.DifficultyMin, RemoteConfigWrapper.DifficultyMax, Var.ActiveDifficultyValue);

    public static float GetHelicopterSpeed() => RemoteConfigWrapper.ChangeDifficultyByDecelerationOn
        ? MathF.Min(Var.ActiveDifficultyValue, RemoteConfigWrapper.MaxHelicopterSpeed)
        : Var.ActiveDifficultyValue;

    public static bool CanInstantiateBlood() => BloodEnabled; // PENDING(state): bonus levels, live event

    /// <summary>The enemy skin that the remote settings give a world in place of its own, if any.</summary>
    public static string? GetOverriddenWorldSkin(string worldId) => Run.State<OverriddenWorldSkins>().GetValueOrDefault(worldId);

    private static Task Hold<T>(T config) where T : class
    {
        Run.State<Holder<T>>().Config = config;
        return Task.CompletedTask;
    }

    private static T Held<T>() where T : class =>
        Run.State<Holder<T>>().Config ?? throw new InvalidOperationException($"The boot has not loaded the {typeof(T).Name} yet.");

    private sealed class Holder<T> where T : class
    {
        public T? Config { get; set; }
    }

    /// <summary>Read from pairs such as "cuba:Pirate,winter:Yeti". Of two pairs for one world, the later counts.</summary>
    private sealed class OverriddenWorldSkins : Dictionary<string, string>
    {
        public OverriddenWorldSkins()
        {
            foreach (var pair in RemoteConfigWrapper.OverriddenSkins.Split(',', StringSplitOptions.TrimEntries))
            {
                if (pair.Split(':') is [var world, var skin])
                    this[world] = skin;
            }
        }
    }
}
