namespace Vantors.Game.Config.Tuning;

/// <summary>How shooting feels. Rectangles are shares of the screen from its centre: left, right, below, above.</summary>
public sealed class ShootModeConfig
{
    public const string Key = "Configs/ShootModeConfig.asset";

    /// <summary>The speed of the enemies' bullets.</summary>
    public float BallSpeed { get; init; } = 5;

    public float TimescaleRotationDuration { get; init; }

    /// <summary>The factor on the camera's circling speed over that duration, from 0 to 1.</summary>
    public AnimationCurve TimescaleRotationCurve { get; init; } = new();

    /// <summary>Seconds from the trigger to the shot.</summary>
    public float ShootDelay { get; init; }

    /// <summary>Seconds in which the gunner turns toward a shot.</summary>
    public float ShootAnimationDelay { get; init; }

    /// <summary>Seconds that he holds the turn after the burst.</summary>
    public float ShootAnimationWaitTime { get; init; }

    /// <summary>Seconds in which he turns back.</summary>
    public float ShootAnimationResetTime { get; init; }

    public Vector4 ScreenShootRect { get; init; }

    public Vector4 CoverModeScreenShootRect { get; init; }

    /// <summary>Where the aim cursor may go.</summary>
    public Vector4 AimAutoShootRect { get; init; }

    /// <summary>In shares of the screen's width and height.</summary>
    public Vector2 FirstLevelCursorPosition { get; init; }

    /// <summary>The reach of the aim assist, as an offset of the shot's direction.</summary>
    public float ScreenShootRadius { get; init; }

    /// <summary>How far before the muzzle a projectile starts.</summary>
    public float ShootPointOffset { get; init; }

    public CoverModeSettings CoverMode { get; init; } = new();

    /// <summary>What differs in cover mode.</summary>
    public sealed class CoverModeSettings
    {
        public float TrailTimeMultiplier { get; init; } = 2;

        /// <summary>The factor on ragdoll impulses by the time scale.</summary>
        public AnimationCurve TimeScaleImpulseCompensation { get; init; } = new();
    }
}
