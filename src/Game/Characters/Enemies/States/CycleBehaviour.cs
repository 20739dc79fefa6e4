namespace Vantors.Game.Characters.Enemies.States;

/// <summary>The enemy is done for this lap and waits for the progress to start over.</summary>
internal sealed class CycleBehaviour(Enemy enemy, float progress) : EnemyBehavior(enemy)
{
    private float _oldProgress = progress;

    public override void Enter()
    {
        Enemy.WaitAnimation();
        Enemy.Marks?.HideExclamationMark();
    }

    public override void Update()
    {
        if (Progress < _oldProgress)
            Enemy.GoToNextState();
        _oldProgress = Progress ?? _oldProgress;
    }
}
