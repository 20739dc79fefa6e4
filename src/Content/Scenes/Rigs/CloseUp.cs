using Vantors.Engine.Cameras;
using Vantors.Game.State;

namespace Vantors.Content.Scenes.Rigs;

/// <summary>
/// Moves a virtual camera round its target, by curves over the seconds since it was switched on. It comes from the side of the level
/// camera, which every chunk keeps clear of scenery.
/// </summary>
internal sealed class CloseUp : Behaviour
{
    private const float SettlingSeconds = 2;

    /// <summary>In degrees, the best first. Where none is clear, it stays at 0.</summary>
    private static readonly float[] Turns = [0, -55, 55, -90, 90];

    private VirtualCamera _camera = null!;
    private Vector3? _side;
    private float _turn;
    private float _ground;
    private float _elapsed;

    /// <summary>Degrees from the level camera's side; above 0 toward the front of a hostage.</summary>
    public required AnimationCurve Swing { get; init; }

    public required AnimationCurve Distance { get; init; }

    public required AnimationCurve Height { get; init; }

    /// <summary>It goes round the object that it hangs on instead, and looks past that at its target.</summary>
    public bool CirclesParent { get; init; }

    /// <summary>
    /// It looks from farther round if something stands in its usual place, such as a raised bridge. The picture cuts there, as a flight
    /// could lead through the helicopter.
    /// </summary>
    public bool Dodges { get; init; }

    protected override int Order => CameraDirector.LateOrder - 1;

    protected override void OnEnable()
    {
        _camera = Object.Require<VirtualCamera>();
        _side = null;
        _elapsed = 0;
    }

    protected override void OnLateUpdate()
    {
        if ((CirclesParent ? Object.Parent : _camera.LookAt) is not { Exists: true, Position: var target })
            return;

        // A target that falls is watched from above.
        _ground = _side is null ? target.Y : MathF.Max(_ground, target.Y);
        var levelCamera = Data.SceneLinks.Rig?.LevelCamera ?? Data.SceneLinks.MainCameraTransform;
        if (_side is null)
        {
            _side = (levelCamera.Position - target).Flat.Normalized;
            _turn = Dodges ? Array.Find(Turns, turn => !IsBlocked(target, turn)) : 0;
            if (_turn != 0)
                _camera.BlendIn = CameraBlend.Cut;
        }

        Object.Position = PlaceAt(_elapsed, target, _turn);
        _elapsed += Time.Delta;
    }

    private Vector3 PlaceAt(float seconds, Vector3 target, float turn)
    {
        var reach = Quaternion.Yaw(-Swing.Evaluate(seconds) - turn) * _side!.Value * Distance.Evaluate(seconds);
        return (target + reach) with { Y = _ground + Height.Evaluate(seconds) };
    }

    private bool IsBlocked(Vector3 target, float turn) =>
        Sight.IsBlocked(target + Vector3.Up, PlaceAt(SettlingSeconds, target, turn), room: 2);
}
