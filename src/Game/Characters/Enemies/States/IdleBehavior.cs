namespace Vantors.Game.Characters.Enemies.States;

/// <summary>The enemy has not noticed the helicopter yet.</summary>
internal sealed class IdleBehavior(Enemy enemy, float attentionPercent) : EnemyBehavior(enemy)
{
    public override void Update()
    {
        if (IsStepDue)
            Enemy.ChangeState(new MoveBehaviour(Enemy));
        else if (Progress >= attentionPercent)
            Enemy.GoToNextState();
    }
}
