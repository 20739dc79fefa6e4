using Vantors.Engine.Collision;
using Vantors.Game.Analytics;
using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.Shooting.Projectiles;
using Vantors.Game.State;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>
/// The player's trigger for one level: it keeps to the gun's rate of fire, obeys the tutorials, and fires bursts. It also decides when
/// its projectiles are hidden.
/// </summary>
public sealed class DirectShooter
{
    /// <summary>Times that differ by less than this count as equal.</summary>
    private const float Instant = 1e-4f;

    private readonly ShootModeConfig _config;
    private readonly bool _isCoverMode;
    private readonly WeaponHolder _holder = Data.SceneLinks.WeaponHolder;
    private readonly List<WeaponData> _weaponData = [];
    private readonly List<WeaponBurst> _bursts = [];
    private readonly Stack<WeaponBurst> _spareBursts = [];
    private readonly LaserBeams _lasers = new();
    private float _lastShootTime = Time.Now;
    private int _shotsMade;
    private bool _suppressNextShot;
    private Vector3? _forceNextPoint;

    public DirectShooter(ShootModeConfig config, GameMode gameMode)
    {
        _config = config;
        _isCoverMode = gameMode == GameMode.Cover;
        GlobalSettings.ForceHideBullets = false;
        EventBus.AddListener<AgentReachedFinish>(
            _ => GlobalSettings.ForceHideBullets = !GlobalSettings.ShootOnWinAnimation, Scene.Alive);
        EventBus.AddListener<WeaponsUpdatedEvent>(OnWeaponsUpdated, Scene.Alive);
        EventBus.AddListener<SuppressNextShot>(_ => _suppressNextShot = !_lasers.IsBurning, Scene.Alive);
        EventBus.AddListener<ForceNextShot>(order => _forceNextPoint = IsContinuousShooting ? null : order.TargetPoint, Scene.Alive);
        _holder.UpdateWeapon();
    }

    /// <summary>Raised when a burst's first volley leaves.</summary>
    public event Action? ShotStarted;

    public WeaponData MainWeapon => _weaponData[0];

    public bool IsContinuousShooting => MainWeapon.Stats.IsContinuousShooting;

    public float GetBulletSpeed() => MainWeapon.BulletSpeed;

    /// <param name="touchInfo">Where the player's finger met a target, for the replay.</param>
    public void Shoot(Hit hitInfo, Hit touchInfo)
    {
        if (_lasers.IsBurning)
        {
            UpdateWeaponRotation(hitInfo);
            _lasers.AimAt(hitInfo.Point);
            return;
        }

        if (TakeTarget(hitInfo.Point) is not { } target)
            return;

        _lastShootTime = Time.Now;
        _shotsMade++;
        _holder.Shoot();
        UpdateWeaponRotation(hitInfo);

        var burst = _spareBursts.TryPop(out var spare) ? spare : new WeaponBurst();
        burst.Begin(target, touchInfo.IsEmpty ? null : touchInfo.Point, _lasers.Press, _config.ShootDelay, MainWeapon.Stats.BurstCount);
        _bursts.Add(burst);
    }

    /// <summary>Turns the gunner toward a point without firing.</summary>
    public void UpdateWeaponRotation(Hit hitInfo) => Data.SceneLinks.Player.Object.GetOrAdd<GunnerTurn>().TurnToward(
        hitInfo.Point - MainWeapon.ShootPoint.Position, MainWeapon.BurstRate * MainWeapon.Stats.BurstCount, _config, isFull: _isCoverMode);

    /// <summary>The trigger is released: the beams go out.</summary>
    public void EndShoot() => _lasers.Release();

    /// <summary>Counts the bursts that have missed, and fires the volleys that are due. The owner calls it once a frame.</summary>
    public void Update()
    {
        _lasers.Follow(Data.SceneLinks.Player.Object.Position);
        for (var i = _bursts.Count - 1; i >= 0; i--)
        {
            _bursts[i].Update();
            if (_bursts[i].IsOver)
                Retire(i);
        }

        for (var i = 0; i < _bursts.Count && Time.Delta > 0; i++)
            Advance(_bursts[i]);
    }

    /// <summary>Where the shot goes, or nothing if it is not fired.</summary>
    private Vector3? TakeTarget(Vector3 aimedAt)
    {
        if (_suppressNextShot)
        {
            _suppressNextShot = false;
            return null;
        }

        if (_forceNextPoint is not { } forced)
            return Time.Now - _lastShootTime >= MainWeapon.ShootRate - Instant ? aimedAt : null;

        _forceNextPoint = null;
        return forced;
    }

    private void Retire(int index)
    {
        if (_bursts[index].IsMiss)
            LogAnalytics.PlayerShotMissed();
        _spareBursts.Push(_bursts[index]);
        _bursts.RemoveAt(index);
    }

    private void Advance(WeaponBurst burst)
    {
        burst.TimeToVolley -= Time.Delta;
        while (burst.TimeToVolley <= Instant && burst.VolleysFired < burst.VolleyCount)
        {
            if (burst.VolleysFired == 0)
                Open(burst);
            burst.TimeToVolley += MainWeapon.BurstRate;
            FireVolley(burst, burst.VolleysFired++).Forget(_holder);
        }
    }

    private void Open(WeaponBurst burst)
    {
        ShotStarted?.Invoke();
        foreach (var weapon in _weaponData)
            burst.Lines.Add((weapon, (burst.Target - weapon.ShootPoint.Position).Normalized));
    }

    /// <summary>In a timed burst every gun flashes at every volley; one that leaves all at once flashes and sounds once.</summary>
    private async Task FireVolley(WeaponBurst burst, int volley)
    {
        var isTimed = MainWeapon.BurstRate > 0;
        var isNoticed = isTimed || volley == 0;
        burst.VolleysUnderWay++;
        foreach (var (weapon, line) in burst.Lines)
        {
            var direction = isTimed ? line.TurnTowards(Vector3.Up, weapon.Stats.BurstRecoilAdditionalAngle * volley) : line;
            var ignoreDispersion = volley == 0 && IsExactBurst(weapon.Stats) && (!isTimed || weapon == MainWeapon);
            await SingleShot(burst, weapon, ignoreDispersion ? direction : weapon.Scatter(direction), secondary: volley > 0);
            if (isNoticed && weapon.Exists && (isTimed || weapon == MainWeapon))
                weapon.ShootEffects();
            weapon.Shoot();
        }

        burst.VolleysUnderWay--;
        if (isNoticed && _holder.Exists)
            ShotFeedback.Play(_holder.WeaponSkin, isShotgun: !isTimed && burst.VolleyCount > 1);
    }

    private bool IsExactBurst(WeaponStats stats) =>
        stats.FirstShotInTapDirectionRate != 0 && _shotsMade % stats.FirstShotInTapDirectionRate == 0;

    private async Task SingleShot(WeaponBurst burst, WeaponData weapon, Vector3 direction, bool secondary)
    {
        if (await BulletFactory.CreateBullet(weapon, _config.ShootPointOffset) is not { } bullet)
            return;

        var (speed, stats) = (weapon.BulletSpeed, weapon.Stats);
        bullet.Init(direction * speed, stats, secondary, _isCoverMode ? _config.CoverMode.TrailTimeMultiplier : 1);
        burst.AddBullet(bullet);
        if (bullet is BulletControllerLaser laser)
            _lasers.Add(laser, weapon, burst.Press);

        // A shot that was aimed at no target is judged along its flight.
        var touchPoint = burst.TouchPoint ?? bullet.Object.Position + direction;
        if (bullet.HasKillcam)
            await KillEnemyCameraAnimator.TryStart(bullet.Object, direction, touchPoint, speed, stats.Damage, burst.BulletsCount);
    }

    private void OnWeaponsUpdated(WeaponsUpdatedEvent update)
    {
        _lasers.Release();
        _weaponData.Clear();
        _weaponData.AddRange(update.Weapons.Select(model => model.Require<WeaponData>()));
    }
}
