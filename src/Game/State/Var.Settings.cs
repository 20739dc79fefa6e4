using Vantors.Game.Config;
using Vantors.Game.Publisher;

namespace Vantors.Game.State;

// The player's settings, the performance tier, and the debug switches that outlive a run.
public static partial class Var
{
    public static bool SoundEnabled { get => Saved.Bool(fallback: true, key: "soundEnabled"); set => Saved.Set(value, "soundEnabled"); }
    public static bool MusicEnabled { get => Saved.Bool(fallback: true, key: "musicEnabled"); set => Saved.Set(value, "musicEnabled"); }
    public static bool HapticEnabled { get => Saved.Bool(fallback: true, key: "hapticEnabled"); set => Saved.Set(value, "hapticEnabled"); }

    public static bool BloodEnabled
    {
        get => Saved.Bool(fallback: RemoteConfigWrapper.BloodDefaultSettings == 1, key: "bloodEnabled");
        set => Saved.Set(value, "bloodEnabled");
    }

    /// <summary>The performance tier: -1 undecided, 0 low, 1 high, 2 not a phone.</summary>
    public static int PerformanceConfig { get => Saved.Int(-1); set => Saved.Set(value); }

    /// <summary>How many more games are measured before the tier is settled.</summary>
    public static int PerformanceCheckCounter { get => Saved.Int(); set => Saved.Set(value); }

    public static int PerformanceCheckVersion { get => Saved.Int(); set => Saved.Set(value); }
    public static bool PerformanceLockLow { get => Saved.Bool(); set => Saved.Set(value); }
    public static int TargetFps { get => Saved.Int(30); set => Saved.Set(value); }

    public static bool DebugKillCamera { get => Saved.Bool(fallback: true); set => Saved.Set(value); }

    /// <summary>The language that is forced on the game; unknown for none.</summary>
    public static OrvaneLanguage DebugLanguage
    {
        get => Saved.Int(-1) is var stored and not -1 ? (OrvaneLanguage)stored : OrvaneLanguage.Unknown;
        set => Saved.Set((int)value);
    }
}
