namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>One stage of a <see cref="StageObject"/>.</summary>
/// <param name="ShootsCountToNextStage">The total of all hits so far at which the object leaves this stage.</param>
/// <param name="StageActions">Run when the stage is entered, and so never for the first.</param>
public sealed record StageData(int ShootsCountToNextStage, params IStageAction[] StageActions);

/// <summary>A prop whose breaking is a list of stages.</summary>
public sealed class StageObject : HitCounter
{
    private int _currentStage;
    private int _shootCount;

    public IReadOnlyList<StageData> Data { get; init; } = [];

    public bool IsDestroyed => _currentStage >= Data.Count;

    protected override void ApplyDamage()
    {
        if (IsDestroyed || ++_shootCount != Data[_currentStage].ShootsCountToNextStage)
            return;

        _currentStage++;
        if (IsDestroyed)
            return;

        foreach (var action in Data[_currentStage].StageActions)
            action.Action();
    }
}
