using Vantors.Engine.Collision;
using Vantors.Game.Services;
using Vantors.Game.Services.Pooling;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements;

/// <summary>A barrel, a bottle or a charge. It carries the numbers of its blast; the level's explosion manager sets it off.</summary>
public class Explosive : Behaviour, IContactListener
{
    /// <summary>How far below its centre a blast seems to lie, so that it lifts what it throws.</summary>
    public const float UpwardModifier = 0.9f;

    private Vector3 _collisionPoint;
    private bool _touchesFloor;

    /// <summary>Raised by the explosion manager after the blast has acted on its neighbours.</summary>
    public Action? OnExplode { get; set; }

    public float ExplosionRadius { get; set; }

    /// <summary>The reach against a running hostage.</summary>
    public float RunningAgentExplosionRadius { get; set; } = 1.5f;

    public float ExplosionForce { get; set; }

    /// <summary>Seconds between a neighbour's blast and its own.</summary>
    public float ExplosionDelay { get; set; } = 0.25f;

    /// <summary>Whether a neighbour's blast sets it off.</summary>
    public bool ParticipateInSequences { get; set; } = true;

    public PoolItemType ExplosionPrefabSerialized { get; set; }

    public PoolItemType ExplosionPrefabNonLetal { get; init; }

    public bool BurnsFloor { get; init; } = true;

    public PoolItemType FloorBurnPrefab { get; init; }

    public ExplosionHapticPower HapticPower { get; init; }

    public int Damage { get; set; }

    /// <summary>Sets off even the neighbours that take no part in chains.</summary>
    public bool ForceTriggerSequence { get; init; }

    public bool DestroyWalls { get; init; } = true;

    /// <summary>Whether a shot on it slows time for a moment.</summary>
    public bool SlowTime { get; init; } = true;

    public AnimationCurve CoverModeTimescaleCurve { get; set; } = AnimationCurve.Linear((0, 1), (1, 1));

    /// <summary>It is the blast of a grenade or a rocket.</summary>
    public bool IsBulletExplosion { get; set; }

    /// <summary>It has gone off or is about to.</summary>
    public bool IsDestroyed { get; set; }

    /// <summary>The origin of the blast.</summary>
    public Vector3 GetCenter() => Object.Get<Collider>()?.Bounds.Center ?? Object.Position;

    public virtual float GetExplosionDelay() => ExplosionDelay;

    /// <summary>The effect to show now. In a mode where many go off together, each has its lamp only now and then.</summary>
    public PoolItemType GetExplosionPrefab()
    {
        var effect = GlobalSettings.NonLetalExplosions ? ExplosionPrefabNonLetal : ExplosionPrefabSerialized;
        return LevelServices.Mode?.ExplosionLight.GetPrefab(effect) ?? effect;
    }

    public void TryBurnFloor()
    {
        if (_touchesFloor && BurnsFloor && !GlobalSettings.NonLetalExplosions)
            PoolManager.SpawnObject(FloorBurnPrefab, _collisionPoint, Quaternion.Identity).Forget(this);
    }

    public void OnContactStay(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.Floor)
        {
            _touchesFloor = true;
            _collisionPoint = contact.Points[0];
        }
    }

    public void OnContactExit(Collider other) => _touchesFloor &= other.Object.Tag != Tags.Floor;
}
