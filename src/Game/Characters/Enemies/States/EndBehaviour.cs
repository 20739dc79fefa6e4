namespace Vantors.Game.Characters.Enemies.States;

/// <summary>The enemy lowers its gun and is no threat any more.</summary>
internal class EndBehaviour(Enemy enemy) : EnemyBehavior(enemy)
{
    public override void Enter()
    {
        Enemy.WaitAnimation();
        Enemy.Marks?.HideExclamationMark();
    }
}
