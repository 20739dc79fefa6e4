namespace Vantors.Game.Modes.Cover.Cameras;

/// <summary>Lets the view trail behind the rig while the intro's helicopter flies its arc, and catch up afterwards.</summary>
internal sealed class ArcLag
{
    private const float Pull = 5;
    private const float CatchUpSeconds = 0.8f;

    private Vector3 _currentPosition;
    private bool _isSmoothing;
    private float _afterSmoothingTimer = CatchUpSeconds;

    public void Begin(Vector3 position)
    {
        _currentPosition = position;
        _isSmoothing = true;
        _afterSmoothingTimer = 0;
    }

    public void Release() => _isSmoothing = false;

    /// <param name="director">Stands where the rig wants it in this frame.</param>
    public void UpdateSmoothing(SceneObject director)
    {
        if (!_isSmoothing)
            _afterSmoothingTimer += Time.Delta;
        if (_afterSmoothingTimer >= CatchUpSeconds)
            return;

        _currentPosition = Vector3.Lerp(_currentPosition, director.Position, Mathx.Clamp01(Time.Delta * Pull));
        director.Position = Vector3.Lerp(_currentPosition, director.Position, _afterSmoothingTimer / CatchUpSeconds);
    }
}
