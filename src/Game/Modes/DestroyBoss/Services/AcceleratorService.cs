using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Modes.DestroyBoss.Rail;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Brings the giant to a point of its rail at a given time: up to a peak speed and down again to its usual one.</summary>
public sealed class AcceleratorService(SpeedService speeds) : IDestroyBossService
{
    private EnemyPathController? _pathController;
    private int? _speedChangeToken;
    private float _startSpeed;
    private float _maxSpeed;
    private float _finishSpeed;
    private float _timer;
    private float _totalTime;

    public void RegisterBoss(DestroyBossEnemy boss) => _pathController = boss.PathController;

    public void UnregisterBoss()
    {
        _pathController = null;
        _speedChangeToken = null;
    }

    public void SetTarget(float pathPosition, float time)
    {
        if (_pathController is not { } rail || time <= 0 || pathPosition <= rail.PathPosition)
            return;

        _startSpeed = rail.CurrentSpeed;
        _finishSpeed = rail.DefaultSpeed;
        _timer = 0;
        _totalTime = time;
        var average = (_startSpeed + _finishSpeed) / 2;

        // A giant that is far ahead of its time comes early rather than walk backward.
        _maxSpeed = MathF.Max(0, average + (pathPosition - rail.PathPosition - average * time) * 2 / time);
        _speedChangeToken ??= speeds.AddSpeedRequest(_startSpeed, SpeedService.Priority.High);
        speeds.UpdateSpeedRequest(_speedChangeToken.Value, _startSpeed);
    }

    public void Update()
    {
        if (_speedChangeToken is not { } token)
            return;

        _timer += Time.Delta;
        var halves = 2 * _timer / _totalTime;
        if (halves >= 2)
        {
            speeds.RemoveRequest(token);
            _speedChangeToken = null;
            return;
        }

        speeds.UpdateSpeedRequest(token, float.Lerp(_maxSpeed, halves < 1 ? _startSpeed : _finishSpeed, MathF.Abs(halves - 1)));
    }
}
