using Vantors.Engine.Tweens;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.Classic.Chunks;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic.Intro;

/// <summary>Swings about the tower the way that the menu circled, down to the start of the floor's lap.</summary>
public sealed class StartAroundTowerGameAnimation(IReadOnlyList<PatternController> patterns, SceneObject cameraParent, float? rotateTo)
    : StartGameAnimation(patterns, cameraParent)
{
    protected override float GetRotationAngle() => rotateTo is { } angle ? -Mathx.Repeat(CameraParent.EulerAngles.Y + angle, 360) : -360;

    protected override Vector3 GetCameraPosition() => CameraStops.OnTower(StartChunk);
}

/// <summary>Slides along the street to where the building's stretch begins.</summary>
public sealed class StartBetweenBuildingsGameAnimation(IReadOnlyList<PatternController> patterns, SceneObject cameraParent)
    : StartGameAnimation(patterns, cameraParent)
{
    protected override float GetRotationAngle() => 0;

    protected override Vector3 GetCameraPosition() => CameraStops.OnStreet(StartChunk);
}

/// <summary>Cuts to a place from which the camera's own circling reaches the start of the cottage's lap just as the intro ends.</summary>
public sealed class StartCottagesGameAnimation(IReadOnlyList<PatternController> patterns, SceneObject cameraParent)
    : StartGameAnimation(patterns, cameraParent)
{
    private const float SecondsAsleep = 1.5f;
    private const float SecondsAwake = 2.5f;

    private readonly CottagesConfig _config = Asset.Require<CottagesConfig>(CottagesConfig.Key);

    protected override float GetRotationAngle() => StartChunk.Object.Require<RoundPatternBounds>().StartYaw
        + LevelServices.CameraTransformManager.MoveSpeed * SecondsAsleep
        + GlobalSettings.GetHelicopterSpeed() * SecondsAwake;

    protected override Vector3 GetCameraPosition() => CameraStops.OverCottage(StartChunk, _config);

    protected override void Approach(Action onEnded)
    {
        CameraParent.SetLocalPose(GetCameraPosition(), Quaternion.Yaw(GetRotationAngle()));
        FlightMomentum.Cut(CameraParent);
        Tween.Sequence()
            .AppendInterval(SecondsAsleep)
            .AppendCallback(() => ActivateStartChunk(isFirstChunk: false))
            .AppendInterval(SecondsAwake)
            .OnComplete(onEnded)
            .BindTo(CameraParent);
    }
}
