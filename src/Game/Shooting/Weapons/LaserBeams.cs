using Vantors.Game.Shooting.Projectiles;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>The beams that burn while the trigger is held, at most one for each gun.</summary>
internal sealed class LaserBeams
{
    private readonly Dictionary<WeaponData, BulletControllerLaser> _lasers = [];
    private Vector3? _lastSeat;
    private Vector3 _travelPerFrame;

    /// <summary>A beam hits a frame after it was aimed, and trails further because it swings only a part of the way each time.</summary>
    private static float FramesOfLag => 1 / BulletControllerLaser.SwingInFrame;

    /// <summary>The number of the trigger's present or next press.</summary>
    public int Press { get; private set; }

    public bool IsBurning => _lasers.Count > 0;

    /// <summary>Fixes a new beam to its muzzle; one whose press is already over goes out at once.</summary>
    public void Add(BulletControllerLaser laser, WeaponData weapon, int press)
    {
        if (press == Press && _lasers.TryAdd(weapon, laser))
            laser.Object.SetParent(weapon.ShootPoint, keepWorldPose: true);
        else
            laser.Stop();
    }

    /// <summary>Is told once a frame where the gunner is.</summary>
    public void Follow(Vector3 seat)
    {
        _travelPerFrame = seat - (_lastSeat ?? seat);
        _lastSeat = seat;
    }

    /// <summary>Aims from where the muzzle is about to be, or the flight would carry the beam past its target.</summary>
    public void AimAt(Vector3 point)
    {
        foreach (var (weapon, laser) in _lasers)
            laser.SetDirection((point - weapon.ShootPoint.Position - _travelPerFrame * FramesOfLag).Normalized);
    }

    public void Release()
    {
        Press++;
        foreach (var laser in _lasers.Values)
            laser.Stop();
        _lasers.Clear();
    }
}
