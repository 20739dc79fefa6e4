using Vantors.Engine.Cameras;
using Vantors.Game.State;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>
/// Moves a virtual camera round its target, by curves over the seconds since it was switched on. It comes from the side of the level
/// camera, which every chunk keeps clear of scenery.
/// </summary>
internal sealed class CloseUp : Behaviour
{
    private VirtualCamera _camera = null!;
    private Vector3? _side;
    private float _ground;
    private float _elapsed;

    /// <summary>Degrees from the level camera's side; above 0 toward the front of a hostage.</summary>
    public required AnimationCurve Swing { get; init; }

    public required AnimationCurve Distance { get; init; }

    public required AnimationCurve Height { get; init; }

    /// <summary>It goes round the object that it hangs on instead, and looks past that at its target.</summary>
    public bool CirclesParent { get; init; }

    protected override int Order => CameraDirector.LateOrder - 1;

    protected override void OnEnable() => (_camera, _side, _elapsed) = (Object.Require<VirtualCamera>(), null, 0);

    protected override void OnLateUpdate()
    {
        if ((CirclesParent ? Object.Parent : _camera.LookAt) is not { Exists: true, Position: var target })
            return;

        // A target that falls is watched from above.
        _ground = _side is null ? target.Y : MathF.Max(_ground, target.Y);
        var levelCamera = Data.SceneLinks.Rig?.LevelCamera ?? Data.SceneLinks.MainCameraTransform;
        _side ??= (levelCamera.Position - target).Flat.Normalized;
        var reach = Quaternion.Yaw(-Swing.Evaluate(_elapsed)) * _side.Value * Distance.Evaluate(_elapsed);
        Object.Position = (target + reach) with { Y = _ground + Height.Evaluate(_elapsed) };
        _elapsed += Time.Delta;
    }
}
