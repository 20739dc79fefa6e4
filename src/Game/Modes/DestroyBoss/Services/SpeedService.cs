using Vantors.Game.Modes.DestroyBoss.Giant;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>Decides how fast the giant goes: the request of the highest priority holds, and of equals the oldest.</summary>
public sealed class SpeedService : IDestroyBossService
{
    private readonly List<SpeedChangeRequest> _requests = [];
    private DestroyBossEnemy? _boss;
    private bool _isPause = true;
    private float _defaultBossSpeed = 1;
    private float _oldSpeed;
    private int _nextToken = 1;

    public enum Priority
    {
        Low = 10,
        Normal = 20,
        High = 30,
    }

    public void RegisterBoss(DestroyBossEnemy boss) => (_boss, _defaultBossSpeed, _oldSpeed) = (boss, boss.PathController.DefaultSpeed, 0);

    public void UnregisterBoss()
    {
        (_boss, _isPause) = (null, true);
        _requests.Clear();
    }

    public void StartMove()
    {
        _isPause = false;
        ChangeSpeed(_defaultBossSpeed);
    }

    public void StopMove()
    {
        (_isPause, _oldSpeed) = (true, 0);
        _boss?.PathController.SetSpeed(0);
    }

    /// <returns>The token by which the request is changed and removed.</returns>
    public int AddSpeedRequest(float speed, Priority priority)
    {
        var place = _requests.Count(request => request.Priority >= priority);
        _requests.Insert(place, new SpeedChangeRequest(_nextToken, priority, speed));
        return _nextToken++;
    }

    public int AddMultiplierRequest(float multiplier, Priority priority) => AddSpeedRequest(_defaultBossSpeed * multiplier, priority);

    public void UpdateSpeedRequest(int token, float speed)
    {
        for (var i = 0; i < _requests.Count; i++)
        {
            if (_requests[i].Token != token)
                continue;

            _requests[i] = _requests[i] with { Speed = speed };
            return;
        }

        Log.Error("Try to update key that doesn't exist");
    }

    public void UpdateMultiplierRequest(int token, float multiplier) => UpdateSpeedRequest(token, _defaultBossSpeed * multiplier);

    public void RemoveRequest(int token) => _requests.RemoveAll(request => request.Token == token);

    public void Update()
    {
        if (!_isPause)
            ChangeSpeed(_requests is [var current, ..] ? current.Speed : _defaultBossSpeed);
    }

    private void ChangeSpeed(float speed)
    {
        if (_boss is null || speed == _oldSpeed)
            return;

        _boss.GetSkinAnimator()?.SetSpeed(speed / _defaultBossSpeed);
        _boss.PathController.SetSpeed(speed);
        _oldSpeed = speed;
    }

    private readonly record struct SpeedChangeRequest(int Token, Priority Priority, float Speed);
}
