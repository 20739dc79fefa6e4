/*
 * Turns taps into shots, and bullet hits into explosions or a loss. StartShooting, called from
 * Start, builds the helpers and wires the events; the trigger then only stores a point in
 * _pendingShot, and LateUpdate fires it. Shots requested over the event bus skip that wait and go
 * straight to the shoot logic. The bus listeners are tied to the token that DeInit cancels.
 */
using Vantors.Engine.Cameras;
using Vantors.Game.Analytics;
using Vantors.Game.ChunkElements;
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Services;
using Vantors.Game.Shooting;
using Vantors.Game.Shooting.Aiming;
using Vantors.Game.Shooting.Weapons;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Classic;

// The way from a touch to a shot, and what shots do to the level.
public sealed partial class GameController
{
    private ExplosionManager _explosionManager = null!;
    private ShootLogic _shootLogic = null!;
    private TouchTrigger _trigger = null!;
    /// <summary>
    /// Null when nothing waits to be fired. It holds one point, so a later request before
    /// LateUpdate replaces the earlier one.
    /// </summary>
    private Vector2? _pendingShot;

    public required Camera Camera { get; init; }

    public required DirectShooter Shooter { get; init; }

    /// <summary>A classic level never holds its fire.</summary>
    public bool CanShoot
    {
        get => true;
        set { }
    }

    /// <summary>Fires the frame's shot, now that the camera stands where the player will see it.</summary>
    public void LateUpdate()
    {
        if (_pendingShot is not { } point)
            return;

        // Cleared before firing, so that one request gives one shot and not one in each later
        // frame.
        _pendingShot = null;
        _shootLogic.ShootPositionWithShooter(point, Shooter);
    }

    private void StartShooting()
    {
        var config = Data.Configs.ShootModeConfig;
        _explosionManager = CurrentGameMode == GameMode.AroundTower
            ? new ExplosionManager(Camera, Patterns.Select(chunk => (chunk.Object.Position.Y, chunk.YSize)))
            : new ExplosionManager(Camera);
        _shootLogic = new ShootLogic(config.ScreenShootRect, config.ScreenShootRadius);
        _trigger = new TouchTrigger(this, Shooter, _shootLogic);
        _trigger.Tapped += LogAnalytics.LogTap;
        // Once the last enemy is down, a new request stores null, which also drops a shot still
        // waiting.
        _trigger.ShotAsked += point => _pendingShot = WinSequenceStarted ? null : point;
        Shooter.ShotStarted += LogAnalytics.ShotPerformed;
        EventBus.AddListener<EnemyBulletCollidePlayer>(OnBulletCollidePlayer, _playing.Token);
        EventBus.AddListener<BulletCollideObjectEvent>(OnBulletCollision, _playing.Token);
        EventBus.AddListener<ShootRequestEvent>(OnShootRequest, _playing.Token);
    }

    private void OnShootRequest(ShootRequestEvent request) => _shootLogic.BotShoot(request.HitInfo, Shooter);

    private void OnBulletCollidePlayer(EnemyBulletCollidePlayer hit)
    {
        // GameOver does nothing if the level is already decided, but a hit during the win delay
        // still loses it.
        GameOver(hit.Bullet.Enemy, isExplosion: false);
        AudioManager.Play(Sounds.PlayerDamage);
    }

    private void OnBulletCollision(BulletCollideObjectEvent hit)
    {
        if (hit.Other.Get<Explosive>() is not { } explosive || !GameServices.IsActive)
            return;
        // While the camera moves between chunks, hits on explosives have no effect unless the
        // setting allows them.
        if (GameServices.CurveProgress.InTransition && !GlobalSettings.InteractWithFinishedChunk)
            return;

        if (explosive.SlowTime)
            BriefSlowMotion.OnExplosion();
        _explosionManager.BulletExplode(hit.Bullet, explosive);
    }
}
