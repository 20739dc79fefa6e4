using Vantors.Engine.Collision;
using Vantors.Game.Services;

namespace Vantors.Game.Shooting;

/// <summary>The player is about to fire: the hit that the shot will use, and what the aim assist found before the mode's correction.</summary>
public sealed record PlayerFiredEvent(Hit Info, Hit InfoBeforeCorrection) : GameEvent;

/// <summary>The weapon's next shot must go to this point.</summary>
public sealed record ForceNextShot(Vector3 TargetPoint) : GameEvent;

/// <summary>The weapon must drop its next shot.</summary>
public sealed record SuppressNextShot : GameEvent;

/// <summary>A projectile reached a blocking object or an explosive.</summary>
public sealed record BulletCollideObjectEvent(SceneObject Other, SceneObject Bullet) : GameEvent;

/// <summary>The aim cursor moved to this screen position.</summary>
public sealed record AimCursorPositionChanged(Vector3 Position) : GameEvent;

/// <summary>The player's gun models were made anew.</summary>
public sealed record WeaponsUpdatedEvent(IReadOnlyList<SceneObject> Weapons) : GameEvent;

// PENDING(shooting): BulletInitEvent(BulletController Bullet), BulletDieEvent(..), EnemyBulletCollidePlayer(EnemyBulletController Bullet)
