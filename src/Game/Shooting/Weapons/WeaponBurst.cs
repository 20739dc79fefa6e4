using Vantors.Game.Shooting.Projectiles;

namespace Vantors.Game.Shooting.Weapons;

/// <summary>One pull of the trigger, from its delay through its volleys to the end of its last projectile. It is reused.</summary>
internal sealed class WeaponBurst
{
    private readonly List<BulletController> _flying = [];
    private bool _hasHit;

    /// <summary>Where the burst is aimed.</summary>
    public Vector3 Target { get; private set; }

    /// <summary>Where the player's finger met a target.</summary>
    public Vector3? TouchPoint { get; private set; }

    /// <summary>Which press of the trigger it belongs to.</summary>
    public int Press { get; private set; }

    /// <summary>The line of fire of each held gun, fixed when the first volley leaves.</summary>
    public List<(WeaponData Weapon, Vector3 Direction)> Lines { get; } = [];

    public float TimeToVolley { get; set; }

    public int VolleysFired { get; set; }

    public int VolleyCount { get; private set; }

    /// <summary>The volleys that still wait for a projectile or a replay.</summary>
    public int VolleysUnderWay { get; set; }

    public int BulletsCount { get; private set; }

    public bool IsOver => VolleysFired >= VolleyCount && VolleysUnderWay == 0 && _flying.Count == 0;

    /// <summary>None of the projectiles that have ended killed anyone or set anything off.</summary>
    public bool IsMiss => !_hasHit;

    public void Begin(Vector3 target, Vector3? touchPoint, int press, float delay, int volleyCount)
    {
        Target = target;
        TouchPoint = touchPoint;
        Press = press;
        TimeToVolley = delay;
        VolleyCount = volleyCount;
        VolleysFired = 0;
        BulletsCount = 0;
        _hasHit = false;
        Lines.Clear();
    }

    public void AddBullet(BulletController bullet)
    {
        _flying.Add(bullet);
        BulletsCount++;
    }

    /// <summary>Takes the results of the projectiles that have ended, before the pool lends them out again.</summary>
    public void Update()
    {
        for (var i = _flying.Count - 1; i >= 0; i--)
        {
            if (!_flying[i].Dead && _flying[i].Object.Exists)
                continue;

            _hasHit |= !_flying[i].Miss;
            _flying.RemoveAt(i);
        }
    }
}
