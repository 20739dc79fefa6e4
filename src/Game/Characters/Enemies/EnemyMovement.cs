namespace Vantors.Game.Characters.Enemies;

/// <summary>The steps that a classic enemy walks, in order and once per level.</summary>
public sealed class EnemyMovement : Behaviour
{
    private int _currentStep;

    public IReadOnlyList<MovementStep> MovementSteps { get; set; } = [new MovementStep()];

    public bool CanMove => _currentStep < MovementSteps.Count;

    public MovementStep CurrentStep => MovementSteps[_currentStep];

    public void NextStep() => _currentStep++;

    /// <param name="MovementStart">The chunk progress at which the step begins.</param>
    /// <param name="DestinationPoint">The world point to reach; the enemy keeps its own height.</param>
    /// <param name="Time">The seconds that the step takes.</param>
    /// <param name="EndPointDirection">Where the enemy faces afterwards, in turns against the yaw.</param>
    public sealed record MovementStep(
        float MovementStart = 0, Vector3 DestinationPoint = default, float Time = 1, float EndPointDirection = 0);
}
