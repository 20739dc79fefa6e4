using Vantors.Engine.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Cameras;

/// <summary>From here on the level camera's framing follows the hostage's heading, or stays as it is.</summary>
public sealed record CameraDumpActivationEvent(bool Activate) : GameEvent;

/// <summary>Slides a virtual camera's target toward the side of the picture that it is heading for, which shows what follows it.</summary>
public sealed class CameraLookAt : Behaviour
{
    /// <summary>A tall window shows little to either side, so there the target makes more room for those who follow it.</summary>
    private const float TallFactor = 1.4f;

    private SceneObject? _lookAt;
    private Composer _composer = null!;
    private bool _canFollowObjectInternal = true;

    /// <summary>The share of the previous place in the picture that is kept for a sixtieth of a second.</summary>
    public float Smoothing { get; set; } = 0.1f;

    public float OffsetLeft { get; set; } = 0.3f;

    public float OffsetRight { get; set; } = 0.3f;

    public float OffsetUp { get; set; } = 0.3f;

    public float OffsetDown { get; set; } = 0.3f;

    protected override void OnStart()
    {
        var camera = Object.Require<VirtualCamera>();
        _composer = camera.Composer ?? throw new InvalidOperationException($"{camera} has no composer.");
        _lookAt = camera.LookAt;
        EventBus.AddListener<CameraDumpActivationEvent>(dump => _canFollowObjectInternal = dump.Activate, Alive);
    }

    protected override void OnLateUpdate()
    {
        if (!Data.LevelState.GameStarted || !_canFollowObjectInternal || _lookAt is not { Exists: true } target)
            return;

        var camera = Data.SceneLinks.MainCamera;
        var heading = (camera.WorldToScreen(target.Position + target.Forward) - camera.WorldToScreen(target.Position)).Normalized.XY;
        var aside = (heading.X > 0 ? OffsetRight : OffsetLeft) * (Display.IsTall ? TallFactor : 1);
        var reach = new Vector2(aside, heading.Y > 0 ? OffsetUp : OffsetDown);
        var kept = MathF.Pow(Smoothing, Time.Sixtieths);
        _composer.ScreenPoint = Vector2.Lerp(new Vector2(0.5f) + heading * reach, _composer.ScreenPoint, kept);
    }
}
