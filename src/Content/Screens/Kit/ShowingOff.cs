using Vantors.Engine.Screens;

namespace Vantors.Content.Screens.Kit;

/// <summary>
/// Turns the model of the view on its object: slowly past its best sides, of which the first is its starting yaw, or only to and fro.
/// </summary>
public sealed class ShowingOff : Behaviour
{
    private const float Lingering = 0.85f;

    private ModelView _view = null!;
    private float _phase;

    /// <summary>One for a figure's front, two for the flanks of a gun.</summary>
    public int BestSides { get; init; } = 1;

    public float SecondsPerTurn { get; init; } = 7;

    /// <summary>For a model whose face must stay in sight. It turns that to the player first.</summary>
    public bool KeepsItsFront { get; init; }

    protected override void OnCreate() => _view = Object.Require<ModelView>();

    protected override void OnUpdate()
    {
        var pace = 360 / SecondsPerTurn;
        _phase = Mathx.Repeat(_phase + pace * Time.UnscaledDelta, 360);
        var swing = Lingering * Mathx.Cos(_phase * BestSides);
        _view.Spin = pace * (KeepsItsFront ? swing / 2 : 1 - swing);
    }
}
