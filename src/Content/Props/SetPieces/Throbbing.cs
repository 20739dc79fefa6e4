using Vantors.Game.LevelFlow;

namespace Vantors.Content.Props.SetPieces;

/// <summary>Pops up and then beats, to call for a shot, and shrinks away once the fight is decided.</summary>
internal sealed class Throbbing : Behaviour
{
    private const float GrowthRate = 6;

    private ILevelController? _level;
    private float _age;
    private float _size;

    protected override void OnStart() => _level = Scene.FindFirst<ILevelController>();

    /// <summary>Late, so that one that comes up during a frame is never drawn at its full size.</summary>
    protected override void OnLateUpdate()
    {
        _age += Time.Delta;
        _size = Mathx.MoveTowards(_size, _level?.Game is { IsDecided: true } ? 0 : 1, Time.Delta * GrowthRate);
        Object.LocalScale = new(_size * (1 + MathF.Sin(_age * 9) * 0.14f));
    }
}
