namespace Vantors.Game.Characters.Enemies.States;

/// <summary>The enemy reels from a hit that it survived.</summary>
internal sealed class StunBehaviour(Enemy enemy, float stunEndPercent) : EnemyBehavior(enemy)
{
    private float? _startPercent;

    public override void Enter()
    {
        _startPercent = Progress;
        Enemy.StunAnimation();
        Enemy.Marks?.HideExclamationMark();
    }

    public override void Update()
    {
        // A stun that would end beyond the lap's end ends with the lap.
        if (Progress < _startPercent)
            Enemy.BeginLap();
        else if (Progress > stunEndPercent)
            Enemy.GoToNextState();
    }
}
