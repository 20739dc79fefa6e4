using Vantors.Engine.Cameras;
using Vantors.Game.Analytics;
using Vantors.Game.ChunkElements;
using Vantors.Game.Config;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic;

// The way from a touch to a shot, and what shots do to the level.
public sealed partial class GameController
{
    private ExplosionManager _explosionManager = null!;
    private ShootLogic _shootLogic = null!;
    private ShootComponentTouchHandler _shootTouchHandler = null!;
    private bool _isNeedShoot;
    private Vector2 _shootPoint;

    public required Camera Camera { get; init; }

    public required DirectShooter Shooter { get; init; }

    /// <summary>A classic level never holds its fire.</summary>
    public bool CanShoot
    {
        get => true;
        set { }
    }

    private static TouchController Touches => LevelServices.TouchController;

    /// <summary>Fires the frame's shot, now that the camera stands where the player will see it.</summary>
    public void LateUpdate()
    {
        if (!_isNeedShoot)
            return;

        _isNeedShoot = false;
        _shootLogic.ShootPositionWithShooter(_shootPoint, Shooter);
    }

    private void StartShooting()
    {
        var config = Data.Configs.ShootModeConfig;
        _explosionManager = CurrentGameMode == GameMode.AroundTower
            ? new ExplosionManager(Camera, Patterns.Select(chunk => (chunk.Object.Position.Y, chunk.YSize)))
            : new ExplosionManager(Camera);
        _shootLogic = new ShootLogic(config.ScreenShootRect, config.ScreenShootRadius);
        _shootTouchHandler = RemoteConfigWrapper.AimAutoshoot
            ? new ShootComponentTouchHandlerAim(this, Shooter, _shootLogic)
            : new ShootComponentTouchHandler(this, Shooter, _shootLogic);

        Touches.OnTouchBegin += OnShootClick;
        Touches.OnTouchHoldEnd += OnShootEnd;
        if (GlobalSettings.HoldShoot || Shooter.IsContinuousShooting || RemoteConfigWrapper.AimAutoshoot)
            Touches.OnTouch += OnShootHold;
        Shooter.ShotStarted += LogAnalytics.ShotPerformed;
        Bus.AddListener<EnemyBulletCollidePlayer>(OnBulletCollidePlayer);
        Bus.AddListener<BulletCollideObjectEvent>(OnBulletCollision);
        Bus.AddListener<ShootRequestEvent>(OnShootRequest);
    }

    /// <summary>The release of a touch is still heard afterwards, because nothing else ends a beam.</summary>
    private void StopShooting()
    {
        Touches.OnTouchBegin -= OnShootClick;
        Touches.OnTouch -= OnShootHold;
        _shootTouchHandler.DeInit();
        Bus.RemoveListener<EnemyBulletCollidePlayer>(OnBulletCollidePlayer);
        Bus.RemoveListener<BulletCollideObjectEvent>(OnBulletCollision);
        Bus.RemoveListener<ShootRequestEvent>(OnShootRequest);
    }

    private void OnShootClick(Vector2 position)
    {
        LogAnalytics.LogTap();
        _isNeedShoot = _shootTouchHandler.ShootClick(position, out _shootPoint) && !WinSequenceStarted;
    }

    private void OnShootHold(Vector2 position)
    {
        // A click of the same frame keeps its shot.
        if (_shootTouchHandler.ShootHold(position, out var point) && !WinSequenceStarted)
            (_isNeedShoot, _shootPoint) = (true, point);
    }

    private void OnShootEnd(Vector2 position) => _shootTouchHandler.ShootEnd();

    private void OnShootRequest(ShootRequestEvent request) => _shootLogic.BotShoot(request.HitInfo, Shooter);

    private void OnBulletCollidePlayer(EnemyBulletCollidePlayer hit)
    {
        GameOver(hit.Bullet.Enemy, isExplosion: false);
        AudioManager.Play(Sounds.PlayerDamage);
    }

    private void OnBulletCollision(BulletCollideObjectEvent hit)
    {
        if (hit.Other.Get<Explosive>() is not { } explosive || !GameServices.IsActive)
            return;
        if (GameServices.CurveProgress.InTransition && !GlobalSettings.InteractWithFinishedChunk)
            return;

        if (explosive.SlowTime)
            BriefSlowMotion.OnExplosion();
        var bullet = hit.Bullet.Get<BulletController>();
        _explosionManager.ExplodeExplosive(explosive, bullet is RocketController or GrenadeController);
        bullet?.Miss = false;
    }
}
