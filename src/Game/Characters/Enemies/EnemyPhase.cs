namespace Vantors.Game.Characters.Enemies;

/// <summary>A stretch of the chunk in which an enemy fights. All four values are chunk progress, 0..1.</summary>
/// <param name="AttentionPercent">Here the enemy notices the helicopter.</param>
/// <param name="StartShootPercent">Here it shoots, unless a hit delays it.</param>
/// <param name="EndShootPercent">A shot that is delayed beyond this is dropped.</param>
/// <param name="ShootDelta">How long after a hit the next shot comes.</param>
public sealed record EnemyPhase(float AttentionPercent, float StartShootPercent, float EndShootPercent, float ShootDelta);
