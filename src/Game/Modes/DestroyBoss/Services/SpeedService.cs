/*
 * Keeps a list of speed requests and the token of the one that holds. Other services add, change
 * and remove requests by token, and Update applies the holder's speed, or the boss's default where
 * nobody holds. Nothing moves until StartMove lifts the pause. RegisterBoss must come before any
 * multiplier request, since it supplies the default speed that multipliers are based on.
 */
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
    /// <summary>
    /// Not reset with the boss, so a token left over from an earlier one cannot match a new
    /// request.
    /// </summary>
    private int _nextToken = 1;
    private int? _currentToken;

    public enum Priority
    {
        /// <summary>Holds only if it is asked for while nothing else does, and never again once it is outranked.</summary>
        Idle = 0,

        Low = 10,
        Normal = 20,
        High = 30,
    }

    public void RegisterBoss(DestroyBossEnemy boss)
    {
        _boss = boss;
        _defaultBossSpeed = boss.PathController.DefaultSpeed;
        // Makes the next speed other than 0 count as a change.
        _oldSpeed = 0;
    }

    public void UnregisterBoss()
    {
        _boss = null;
        _isPause = true;
        _currentToken = null;
        _requests.Clear();
    }

    public void StartMove()
    {
        _isPause = false;
        // Starts at the default pace; a request that holds takes over in the next Update.
        ChangeSpeed(_defaultBossSpeed);
    }

    public void StopMove()
    {
        _isPause = true;
        // Without this, a restart at the same speed as before would be taken for no change, and
        // the giant would stand still.
        _oldSpeed = 0;
        _boss?.PathController.SetSpeed(0);
    }

    /// <returns>The token by which the request is changed and removed.</returns>
    public int AddSpeedRequest(float speed, Priority priority)
    {
        // Only a strictly higher priority takes over: a second Low leaves the first in place,
        // while a High displaces it.
        if (Find(_currentToken) is not { } current || current.Priority < priority)
            _currentToken = _nextToken;
        _requests.Add(new SpeedChangeRequest(_nextToken, priority) { Speed = speed });
        return _nextToken++;
    }

    /// <summary>
    /// With a default of 4, a multiplier of 1.5 asks for a speed of 6.
    /// </summary>
    public int AddMultiplierRequest(float multiplier, Priority priority) => AddSpeedRequest(_defaultBossSpeed * multiplier, priority);

    public void UpdateSpeedRequest(int token, float speed)
    {
        if (Find(token) is { } request)
            request.Speed = speed;
        else
            Log.Error("Try to update key that doesn't exist");
    }

    public void UpdateMultiplierRequest(int token, float multiplier) => UpdateSpeedRequest(token, _defaultBossSpeed * multiplier);

    public void RemoveRequest(int token)
    {
        _requests.RemoveAll(request => request.Token == token);
        // A new holder is needed only when the current one goes. MaxBy returns the first of
        // equals, which is the oldest, as requests are appended. If only Idle ones remain the
        // token is null, and the default speed holds.
        if (token == _currentToken)
            _currentToken = _requests.Where(request => request.Priority > Priority.Idle).MaxBy(request => request.Priority)?.Token;
    }

    public void Update()
    {
        if (!_isPause)
            ChangeSpeed(Find(_currentToken)?.Speed ?? _defaultBossSpeed);
    }

    /// <summary>
    /// A null token matches no request, so the result is null.
    /// </summary>
    private SpeedChangeRequest? Find(int? token)
    {
        foreach (var request in _requests)
        {
            if (request.Token == token)
                return request;
        }

        return null;
    }

    private void ChangeSpeed(float speed)
    {
        if (_boss is null || speed == _oldSpeed)
            return;

        // The animation runs relative to the default, so that the steps fit the ground covered: a
        // speed of 6 on a default of 4 plays at 1.5.
        _boss.GetSkinAnimator()?.SetSpeed(speed / _defaultBossSpeed);
        _boss.PathController.SetSpeed(speed);
        _oldSpeed = speed;
    }

    private sealed record SpeedChangeRequest(int Token, Priority Priority)
    {
        public float Speed { get; set; }
    }
}
