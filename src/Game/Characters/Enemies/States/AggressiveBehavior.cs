using Vantors.Game.State;

namespace Vantors.Game.Characters.Enemies.States;

/// <summary>The enemy turns to the helicopter, shows its mark, keeps aiming, and shoots when its moment comes.</summary>
internal sealed class AggressiveBehavior(Enemy enemy, float shootPercent) : EnemyBehavior(enemy)
{
    private const float RotationTime = 0.15f;

    /// <summary>The share of the remaining angle that the aim catches up in a sixtieth of a second.</summary>
    private const float Tracking = 0.2f;

    private Quaternion _startRotation;
    private Quaternion _targetRotation;
    private float _rotationTimer;
    private float? _exclamationTimer;

    private Quaternion FacingPlayer => Quaternion.Look((Data.SceneLinks.Player.Head.Position - Enemy.Object.Position).Flat);

    public override void Enter()
    {
        Enemy.Object.Get<AirEnemyMovement>()?.OnAttentionLineCrossed();
        _startRotation = Enemy.Object.Rotation;
        _targetRotation = FacingPlayer;
        _exclamationTimer = Enemy.ExclamationMarkDelay + RotationTime;
    }

    public override void Update()
    {
        Turn();
        CountDownToMark();
        if (IsStepDue)
            Enemy.ChangeState(new MoveBehaviour(Enemy));

        if (Progress >= shootPercent)
        {
            Enemy.ShootPlayer();
            Enemy.GoToNextState();
        }
    }

    private void Turn()
    {
        if (_rotationTimer >= RotationTime)
        {
            Enemy.Object.Rotation = Quaternion.Lerp(Enemy.Object.Rotation, FacingPlayer, Time.ShareInFrame(Tracking));
            return;
        }

        _rotationTimer += Time.Delta;
        Enemy.Object.Rotation = Quaternion.Lerp(_startRotation, _targetRotation, Mathx.Clamp01(_rotationTimer / RotationTime));
        if (_rotationTimer >= RotationTime)
            Enemy.Aim();
    }

    private void CountDownToMark()
    {
        _exclamationTimer -= Time.Delta;
        if (_exclamationTimer is not <= 0)
            return;

        _exclamationTimer = null;
        Enemy.Marks?.ShowExclamationMark();
    }
}
