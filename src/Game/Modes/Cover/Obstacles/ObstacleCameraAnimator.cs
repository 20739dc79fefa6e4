using Vantors.Engine.Cameras;
using Vantors.Engine.Cameras.Rails;
using Vantors.Game.Config.Tuning;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Cover.Obstacles;

/// <summary>Lets the level camera sway beside its rail while an obstacle holds it.</summary>
public sealed class ObstacleCameraAnimator : Behaviour
{
    private const float AmplitudeChangeTime = 0.3f;

    private TrackedDolly _dolly = null!;
    private CoverModeGameplayConfig _config = null!;
    private float _timer;
    private float _strength;
    private bool _isStopping;

    /// <summary>Lets the sway die away, and then removes itself.</summary>
    public void StopAnimator() => _isStopping = true;

    protected override void OnCreate()
    {
        _dolly = Object.Require<VirtualCamera>().Dolly!;
        _config = Data.Configs.CoverModeGameplayConfig;
    }

    protected override void OnUpdate()
    {
        _timer += Time.Delta;
        _strength = Mathx.MoveTowards(_strength, _isStopping ? 0 : 1, Time.Delta / AmplitudeChangeTime);
        var swing = Vector3.Sin(_timer * _config.PauseCameraFrequency + _config.PauseCameraPhase);
        _dolly.PathOffset = _strength * _config.PauseCameraAmplitude * swing;
        if (_isStopping && _strength == 0)
            Destroy();
    }
}
