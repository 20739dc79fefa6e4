using Vantors.Engine.Collision;
using Vantors.Game.Services;
using Vantors.Game.Shooting.Projectiles;

namespace Vantors.Game.Shooting;

/// <summary>The player fires; the weapon gets the shot after the listeners have had their say.</summary>
/// <param name="Info">Where the shot will go.</param>
/// <param name="InfoBeforeCorrection">The target that the player meant, or an empty hit.</param>
public sealed record PlayerFiredEvent(Hit Info, Hit InfoBeforeCorrection) : GameEvent;

/// <summary>The weapon's next shot must go to this point, whatever its rate of fire.</summary>
public sealed record ForceNextShot(Vector3 TargetPoint) : GameEvent;

/// <summary>The weapon must drop its next shot.</summary>
public sealed record SuppressNextShot : GameEvent;

/// <summary>The automatic test player asks for a shot.</summary>
public sealed record ShootRequestEvent(Hit HitInfo) : GameEvent;

/// <summary>A projectile reached scenery, a prop or an explosive.</summary>
public sealed record BulletCollideObjectEvent(SceneObject Other, SceneObject Bullet) : GameEvent;

/// <summary>A projectile of the player's has begun its flight.</summary>
public sealed record BulletInitEvent(BulletController Bullet) : GameEvent;

/// <summary>A projectile of the player's has died.</summary>
public sealed record BulletDieEvent(BulletController Bullet) : GameEvent;

/// <summary>An enemy's projectile reached the player.</summary>
public sealed record EnemyBulletCollidePlayer(EnemyBulletController Bullet) : GameEvent;

/// <summary>The aim cursor is held at this screen point.</summary>
public sealed record AimCursorPositionChanged(Vector2 Position) : GameEvent;

/// <summary>The models of the player's weapon were made anew; the main one comes first.</summary>
public sealed record WeaponsUpdatedEvent(IReadOnlyList<SceneObject> Weapons) : GameEvent;
