using Vantors.Game.Services;

namespace Vantors.Game.Characters;

/// <summary>An enemy survived a hit. The damage includes the head-shot multiplier.</summary>
public sealed record EnemyDamagedEvent(IEnemy Enemy, Vector3 Position, int Damage, DamageCause Cause, bool Headshot) : GameEvent;

/// <summary>An enemy died, or was removed with points.</summary>
public sealed record EnemyDownEvent(SceneObject EnemyObj, DamageCause DamageCause, int Damage, bool Headshot, Vector3 Position) : GameEvent;

/// <summary>A hostage died.</summary>
public sealed record HostageDownEvent(SceneObject Hostage, DamageCause DamageCause) : GameEvent;

/// <summary>A hit is about to damage a hostage. A listener that shields the hostage says so on the record.</summary>
public sealed record BeforeHostageDownEvent(SceneObject Hostage, DamageCause DamageCause, Vector3 DamageDirection) : GameEvent
{
    public bool IsShieldActivated { get; set; }
}
