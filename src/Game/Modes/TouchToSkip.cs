using Vantors.Game.Services;

namespace Vantors.Game.Modes;

/// <summary>Lets one touch skip a win cut-scene, but not in its first second, when the player is still shooting.</summary>
public sealed class TouchToSkip
{
    private const float GraceSeconds = 1;

    private readonly float _winScenarioSkipAvailableSince = Time.UnscaledNow + GraceSeconds;
    private readonly Action _skip;

    public TouchToSkip(Action skip)
    {
        _skip = skip;
        LevelServices.TouchController.OnTouchBegin += OnTouchBegin;
    }

    /// <summary>Stops listening, and goes on as a skip does. It is what the cut-scene's own end calls.</summary>
    public void Finish()
    {
        LevelServices.TouchController.OnTouchBegin -= OnTouchBegin;
        _skip();
    }

    private void OnTouchBegin(Vector2 _)
    {
        if (Time.UnscaledNow > _winScenarioSkipAvailableSince)
            Finish();
    }
}
