using Vantors.Game.Config;
using Vantors.Game.Config.Worlds;
using Vantors.Game.Debugging.Bot;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Modes.DestroyBoss;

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

    public static WorldsSettings Worlds => Run.State<WorldsSettings>();

    public static string LevelConfigPath => RemoteConfigWrapper.LevelsConfigPath;

    public static PatternsConfig? CustomLevel { get => Get<PatternsConfig?>(null); set => Set(value); }

    public static Task SetChunkPrefabConfig(ChunkPrefabConfig config) => Hold(config);

    public static ChunkPrefabConfig GetChunkPrefabConfig() => Held<ChunkPrefabConfig>();

    public static Task SetBotConfig(BotConfig config) => Hold(config);

    public static BotConfig GetBotConfig() => Held<BotConfig>();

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

    public static bool CanInstantiateBlood() => BloodEnabled && BonusLevelsConfigWrapper.AcceptedBonusLevel is not { Blood: false };

    public static string? TryGetHeroicSkin()
    {
        if (DebugHeroicSkin.Length > 0)
            return DebugHeroicSkin;

        return GetVanillaHeroicSkin() is var skin and not WorldsSettings.DefaultSkin ? skin : null;
    }

    /// <summary>The heroic enemy's skin in the current level's world.</summary>
    public static string GetVanillaHeroicSkin() => Worlds.TryGetWorldEnemyHeroicSkin();

    public static string GetBossLevelSkinName(int level) =>
        DestroyBossLevels.IsRandomLevel(level) || DestroyBossLevels.IsOverrideLevel(level)
            ? DestroyBossLevels.GetSkinName(level)
            : GetVanillaHeroicSkin();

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
