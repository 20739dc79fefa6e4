using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Content.Helicopters;

/// <summary>Keeps the helicopter out of a fight's picture: its blades are a faint blur, and it throws no shadow on those below.</summary>
internal sealed class LowProfile : Behaviour
{
    public const float UsualOpacity = 0.9f;

    private const float FaintOpacity = 0.2f;
    private const float FadeSeconds = 0.5f;

    private List<SpriteRenderer> _rotors = [];
    private List<Renderer> _shaded = [];
    private bool _isLow;

    /// <summary>Late, as the game starts during a frame whose picture is already that of the fight.</summary>
    protected override void OnLateUpdate()
    {
        if (_isLow != Data.LevelState.GameStarted)
        {
            _isLow = !_isLow;
            if (_isLow)
                Gather();
            _shaded.ForEach(part => part.HasShadows = !_isLow);
        }

        var step = (UsualOpacity - FaintOpacity) / FadeSeconds * Time.Delta;
        foreach (var rotor in _rotors)
            rotor.Color = rotor.Color with { A = Mathx.MoveTowards(rotor.Color.A, _isLow ? FaintOpacity : UsualOpacity, step) };
    }

    private void Gather()
    {
        _rotors = Object.GetAllInChildren<SpriteRenderer>().FindAll(sprite => sprite.Shape == SpriteShape.Rotor);
        _shaded = Object.GetAllInChildren<Renderer>().FindAll(part => part.HasShadows);
    }
}
