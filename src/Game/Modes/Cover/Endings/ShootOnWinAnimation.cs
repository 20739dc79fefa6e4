using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Shooting.Weapons;

namespace Vantors.Game.Modes.Cover.Endings;

/// <summary>Sits on the gunner while the win cut-scene plays, and keeps him firing straight ahead, for show.</summary>
public sealed class ShootOnWinAnimation : Behaviour
{
    private const float ShootInterval = 0.1f;
    private const float RaiseDegrees = 5;

    private DirectShooter? _shooter;
    private Vector3 _playerForward;
    private float _timePassed = float.PositiveInfinity;

    public void Init(DirectShooter shooter)
    {
        _shooter = shooter;
        Object.LocalRotation = Quaternion.Identity;
        _playerForward = Quaternion.AngleAxis(RaiseDegrees, -Object.Right) * Object.Forward;
    }

    protected override void OnUpdate()
    {
        if (_shooter is null)
            return;

        _timePassed += Time.Delta;
        _shooter.Update();
        if (_timePassed <= _shooter.MainWeapon.ShootRate + ShootInterval)
            return;

        ShootLogic.FakeShoot(_playerForward, _shooter);
        _timePassed = 0;
    }

    protected override void OnDestroy() => _shooter?.EndShoot();
}
