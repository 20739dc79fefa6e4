namespace Vantors.Game.Shooting.Weapons;

/// <summary>Takes its object to a pose, holds it, and brings it back to rest. Unlike a tween it restarts for free.</summary>
public abstract class Swing : Behaviour
{
    private (float Out, float Hold, float Back) _times;
    private float _elapsed = float.PositiveInfinity;

    protected void Begin(float outTime, float holdTime, float backTime)
    {
        _times = (outTime, holdTime, backTime);
        _elapsed = 0;
    }

    /// <summary>Poses the object on its way out, from 0 to 1.</summary>
    protected abstract void PoseOut(float progress);

    /// <summary>Poses the object on its way back, from 0 to 1.</summary>
    protected abstract void PoseBack(float progress);

    protected override void OnUpdate()
    {
        var turnsBackAt = _times.Out + _times.Hold;
        if (_elapsed > turnsBackAt + _times.Back)
            return;

        // While it holds, others may pose the object.
        var wasOut = _elapsed > _times.Out;
        _elapsed += Time.Delta;
        if (wasOut && _elapsed < turnsBackAt)
            return;

        if (_elapsed < turnsBackAt)
            PoseOut(_elapsed < _times.Out ? _elapsed / _times.Out : 1);
        else
            PoseBack(_elapsed < turnsBackAt + _times.Back ? (_elapsed - turnsBackAt) / _times.Back : 1);
    }
}
