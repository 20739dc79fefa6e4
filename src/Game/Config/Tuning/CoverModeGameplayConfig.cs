namespace Vantors.Game.Config.Tuning;

/// <summary>The tuning of cover levels.</summary>
public sealed class CoverModeGameplayConfig
{
    public const string Key = "Configs/CoverModeGameplayConfig.asset";

    /// <summary>The squared distance within which a following hostage stands at an obstacle.</summary>
    public float MinSqrDistanceForObstacleStand { get; init; } = 1;

    public Template? HostageLoseCameraPrefab { get; init; }

    /// <summary>The camera's sway on each axis while the run is held at an obstacle.</summary>
    public Vector3 PauseCameraAmplitude { get; init; }

    public Vector3 PauseCameraFrequency { get; init; }

    public Vector3 PauseCameraPhase { get; init; }

    public Template? StrongEnemyPrefab { get; init; }
}
