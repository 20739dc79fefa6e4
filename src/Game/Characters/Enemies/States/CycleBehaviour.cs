namespace Vantors.Game.Characters.Enemies.States;

/// <summary>The enemy is done for this lap and waits for the progress to start over.</summary>
internal sealed class CycleBehaviour(Enemy enemy, float progress) : EndBehaviour(enemy)
{
    private float _oldProgress = progress;

    public override void Update()
    {
        if (Progress < _oldProgress)
            Enemy.BeginLap();
        _oldProgress = Progress ?? _oldProgress;
    }
}
