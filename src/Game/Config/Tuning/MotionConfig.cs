namespace Vantors.Game.Config.Tuning;

/// <summary>The colour flash of a killed enemy, in seconds, and special models.</summary>
public sealed class MotionConfig
{
    public const string Key = "Configs/MotionConfig.asset";

    public float TerroristColorTimeIn { get; init; } = 0.25f;

    public float TerroristColorTimeStay { get; init; } = 1;

    public float TerroristColorTimeOut { get; init; } = 1;

    /// <summary>Without it the flash stays for good.</summary>
    public bool UseTerroristColorOut { get; init; } = true;

    public Template? Cockroach { get; init; }
}

/// <summary>Loads the <see cref="MotionConfig"/> on first use and holds it for the run.</summary>
public sealed class MotionConfigWrapper
{
    private MotionConfig? _motionConfig;

    public static MotionConfigWrapper Instance => Run.State<MotionConfigWrapper>();

    public MotionConfig Config => _motionConfig ??= Asset.Require<MotionConfig>(MotionConfig.Key);

    public async Task<MotionConfig> GetConfigAsync() => _motionConfig ??= await Asset.LoadAsync<MotionConfig>(MotionConfig.Key);
}
