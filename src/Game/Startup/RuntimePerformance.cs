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
        Unknown = -1,
        Low = 0,
        High = 1,
        NotAPhone = 2,
    }

    private static Tier SavedTier => (Tier)Var.PerformanceConfig;

    private static bool IsMeasuring => !Var.PerformanceLockLow && Var.PerformanceCheckCounter > 0;

    private static Measurements Current => Run.State<Measurements>();

    public static void InitGlobalSettings()
    {
        Current.StartLoadingTime = Time.RealNow;
        if (SavedTier == Tier.Unknown)
            SaveConfig();

        DetectCheckPerformanceByVersion();

        // A low device can only prove itself at the full rate.
        if (SavedTier == Tier.Low && IsMeasuring)
            Var.TargetFps = HighFps;
        ApplySavedTier();
    }

    public static void LoadingComplete()
    {
        LogAnalytics.LogPerformance(SavedTier == Tier.High, "start");
        Current.LoadingTime = Time.RealNow - Current.StartLoadingTime;
    }

    public static void LogLoadingTime() => Log.Info($"Loading progress time: {Current.LoadingTime}");

    public static bool IsShowBanners() => SavedTier != Tier.Low || RemoteConfigWrapper.HideBannersOnLowConfig == 0;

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
            LogAnalytics.LogPerformance(SavedTier == Tier.High, "change");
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
            SaveTier(Tier.NotAPhone);
    }

    private static void SavePhoneConfig(bool isRecentSystem)
    {
        SaveTier(isRecentSystem ? Tier.High : Tier.Low);
        if (isRecentSystem)
            Var.PerformanceCheckCounter = MeasuredGames;
        else
            Var.PerformanceLockLow = true;
    }

    private static void SaveTier(Tier tier) => (Var.PerformanceConfig, Var.TargetFps) = ((int)tier, tier == Tier.Low ? LowFps : HighFps);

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
            SaveTier(Tier.Low);
            Var.PerformanceCheckCounter = 0;
        }
        else if (SavedTier == Tier.Low && medianFps >= MedianFpsHighPerformance)
        {
            SaveTier(Tier.High);
        }
        else if (SavedTier == Tier.High)
        {
            Var.TargetFps = Math.Clamp(medianFps, LowFps, HighFps);
        }

        ApplySavedTier();
    }

    private static void ApplySavedTier()
    {
        var isLow = SavedTier == Tier.Low;
        GlobalSettings.PerformanceHalfPieces = GlobalSettings.PerformanceLowEffects = GlobalSettings.PerformanceTurnOff = isLow;
        GlobalSettings.GlassEnabled = !isLow;
        GlobalSettings.PerformanceTargetFps = Var.TargetFps;
    }

    private sealed class Measurements
    {
        public GameProfiler? Profiler { get; set; }

        public float StartLoadingTime { get; set; }

        public float LoadingTime { get; set; }
    }
}
