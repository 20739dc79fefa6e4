using Vantors.Game.Utilities;

namespace Vantors.Game.Characters.Enemies.States;

/// <summary>A state of a classic enemy. Outside the play phase the progress is null, and no comparison with it holds.</summary>
internal abstract class EnemyBehavior(Enemy enemy) : IState
{
    protected static float? Progress => Enemy.Progress;

    protected Enemy Enemy { get; } = enemy;

    protected bool IsStepDue => Enemy.MovementConfig is { CanMove: true } movement && Progress >= movement.CurrentStep.MovementStart;

    public virtual void Enter() { }

    public virtual void Update() { }
}
