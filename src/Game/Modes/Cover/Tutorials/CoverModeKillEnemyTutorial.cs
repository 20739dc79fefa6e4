using Vantors.Game.Characters;
using Vantors.Game.Modes.Cover.Runners;
using Vantors.Game.Presentation.Tutorials;

namespace Vantors.Game.Modes.Cover.Tutorials;

/// <summary>Points at the chaser who is nearest to the hostage. A player who has already killed one needs no lesson.</summary>
public sealed class CoverModeKillEnemyTutorial : BaseCoverModeShootTutorialLogic<EnemyRunnerController>
{
    protected override IEnumerable<EnemyRunnerController> Candidates => Pattern.ReachLogic.Enemies;

    protected override SceneObject Reference => Pattern.Agent.Object;

    protected override bool CanShowMessage => !Target!.Enemy.IsKilled;

    protected override (string Key, bool HasAimText) Message => ("tutorial_enemy", true);

    public override void Prepare(BaseTutorial tutorial)
    {
        base.Prepare(tutorial);
        EventBus.AddListener<EnemyDownEvent>(OnEnemyKilled, tutorial.Alive);
    }

    protected override Vector3 GetTutorialTargetPoint() => Target!.Enemy.IsAlive ? Target.Enemy.Center : Target.Object.Position;

    private void OnEnemyKilled(EnemyDownEvent _)
    {
        EventBus.RemoveListener<EnemyDownEvent>(OnEnemyKilled);
        DefaultComplete();
    }
}
