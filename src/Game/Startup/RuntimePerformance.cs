using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Vantors.Game.Analytics;
using Vantors.Game.Config;
using Vantors.Game.State;
using Vantors.Game.Utilities;

namespace Vantors.Game.Startup;

/// <summary>Decides whether the device gets the low or the high quality, and refines that by measuring the first games played.</summary>
public static class RuntimePerformance
{
    private const int MeasuredGames = 5;
    private const int LowFps = 30;
    private const int HighFps = 60;

    /// <summary>A median up to this means the low tier.</summary>
    private const int MedianFpsLimit = 35;

    /// <summary>A median from this on lifts a low device to the high tier.</summary>
    private const int MedianFpsHighPerformance = 55;

    private enum Tier
    {
        ConfigUnknown = -1,
        ConfigLow = 0,
        ConfigHigh = 1,

        /// <summary>Any platform that is no phone.</summary>
        ConfigEditor = 2,
    }

    private static Tier SavedTier => (Tier)Var.PerformanceConfig;

    private static bool IsMeasuring => !Var.PerformanceLockLow && Var.PerformanceCheckCounter > 0;

    private static Measurements Current => Run.State<Measurements>();

    public static void InitGlobalSettings()
    {
        Current.StartLoadingTime = Time.RealNow;
        if (SavedTier == Tier.ConfigUnknown)
            SaveConfig();

        DetectCheckPerformanceByVersion();

        // A low device can only prove itself at the full rate.
        if (SavedTier == Tier.ConfigLow && IsMeasuring)
            Var.TargetFps = HighFps;
        ApplySavedTier();
    }

    public static void LoadingComplete()
    {
        LogAnalytics.LogPerformance(SavedTier == Tier.ConfigHigh, "start");
        Current.LoadingTime = Time.RealNow - Current.StartLoadingTime;
    }

    public static void LogLoadingTime() => Log.Info($"Loading progress time: {Current.LoadingTime}");

    public static bool IsShowBanners() => SavedTier != Tier.ConfigLow || RemoteConfigWrapper.HideBannersOnLowConfig == 0;

    public static void StartGame() => Current.Profiler = IsMeasuring ? new GameProfiler() : null;

    public static void UpdateGame() => Current.Profiler?.Update();

    public static void EndGame()
    {
        if (Current.Profiler is not { } profiler)
            return;

        Current.Profiler = null;
        Var.PerformanceCheckCounter--;
        var before = SavedTier;
        Judge(profiler.GetMedianFps());
        if (SavedTier != before)
            LogAnalytics.LogPerformance(SavedTier == Tier.ConfigHigh, "change");
    }

    internal static void SaveIosConfig(string system) => SavePhoneConfig(NumberIn(system, @"^[^.]*([^.]{2})\.") > 12);

    internal static void SaveAndroidConfig(string system) => SavePhoneConfig(NumberIn(system, "(?i)^.+?API.(..)") > 27);

    private static int NumberIn(string text, string pattern) =>
        int.TryParse(Regex.Match(text, pattern).Groups[1].Value, out var number) ? number : 0;

    private static void SaveConfig()
    {
        if (PlatformUtils.IsIos())
            SaveIosConfig(RuntimeInformation.OSDescription);
        else if (PlatformUtils.IsAndroid())
            SaveAndroidConfig(RuntimeInformation.OSDescription);
        else
            SaveTier(Tier.ConfigEditor, HighFps);
    }

    private static void SavePhoneConfig(bool isRecentSystem)
    {
        if (isRecentSystem)
        {
            SaveHighConfig();
            Var.PerformanceCheckCounter = MeasuredGames;
        }
        else
        {
            SaveLowConfig();
            Var.PerformanceLockLow = true;
        }
    }

    private static void SaveLowConfig() => SaveTier(Tier.ConfigLow, LowFps);

    private static void SaveHighConfig() => SaveTier(Tier.ConfigHigh, HighFps);

    private static void SaveTier(Tier tier, int targetFps)
    {
        Var.PerformanceConfig = (int)tier;
        Var.TargetFps = targetFps;
        ApplySavedTier();
    }

    private static void DetectCheckPerformanceByVersion()
    {
        if (Var.PerformanceCheckVersion >= RemoteConfigWrapper.PerformanceCheckVersion)
            return;

        Var.PerformanceCheckVersion = RemoteConfigWrapper.PerformanceCheckVersion;
        if (!Var.PerformanceLockLow)
            Var.PerformanceCheckCounter = MeasuredGames;
    }

    private static void Judge(int medianFps)
    {
        if (medianFps <= MedianFpsLimit)
        {
            SaveLowConfig();
            Var.PerformanceCheckCounter = 0;
        }
        else if (SavedTier == Tier.ConfigLow && medianFps >= MedianFpsHighPerformance)
        {
            SaveHighConfig();
        }
        else if (SavedTier == Tier.ConfigHigh)
        {
            Var.TargetFps = Math.Clamp(medianFps, LowFps, HighFps);
            GlobalSettings.PerformanceTargetFps = Var.TargetFps;
        }
    }

    private static void ApplySavedTier()
    {
        SetLowPerformanceSetting(SavedTier == Tier.ConfigLow);
        GlobalSettings.PerformanceTargetFps = Var.TargetFps;
    }

    private static void SetLowPerformanceSetting(bool isLow)
    {
        GlobalSettings.PerformanceHalfPieces = isLow;
        GlobalSettings.PerformanceLowEffects = isLow;
        GlobalSettings.PerformanceTurnOff = isLow;
        GlobalSettings.GlassEnabled = !isLow;
    }

    private sealed class Measurements
    {
        public GameProfiler? Profiler { get; set; }

        public float StartLoadingTime { get; set; }

        public float LoadingTime { get; set; }
    }
}
