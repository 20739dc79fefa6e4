using Vantors.Game.Modes.Cover.Runners;

namespace Vantors.Game.Modes.SlowMotion;

/// <summary>Slows time, and narrows the view, for as long as one runner is about to catch a hostage.</summary>
public sealed class WarningEnemiesResolver : ITimescaleResolver
{
    private readonly EnemyRunnerController _enemy;
    private readonly float _outTime;
    private (float From, float To, float Seconds) _fade;
    private float _timePassed;
    private bool _isFadingOut;

    public WarningEnemiesResolver(EnemyRunnerController enemy, float targetTimescale, float inTime, float outTime)
    {
        _enemy = enemy;
        _fade = (1, targetTimescale, inTime);
        _outTime = outTime;
        EventBus.AddListener<EnemyKilled>(OnEnemyKilled, Scene.Alive);
        EventBus.AddListener<EnemyLeftWarningDistance>(OnEnemyLeft, Scene.Alive);
    }

    public bool IsCompleted => _isFadingOut && _timePassed >= _outTime;

    public float Resolve() => Mathx.Lerp(_fade.From, _fade.To, Mathx.Clamp01(_timePassed / _fade.Seconds));

    public float GetTimescaleForCamera() => Resolve();

    public void Update() => _timePassed += Time.UnscaledDelta;

    public void Stop()
    {
        EventBus.RemoveListener<EnemyKilled>(OnEnemyKilled);
        EventBus.RemoveListener<EnemyLeftWarningDistance>(OnEnemyLeft);
    }

    private void OnEnemyKilled(EnemyKilled killed) => LetGoOf(killed.Enemy);

    private void OnEnemyLeft(EnemyLeftWarningDistance left) => LetGoOf(left.Enemy);

    private void LetGoOf(EnemyRunnerController enemy)
    {
        if (enemy == _enemy)
        {
            _fade = (Resolve(), 1, _outTime);
            _timePassed = 0;
            _isFadingOut = true;
        }
    }
}
