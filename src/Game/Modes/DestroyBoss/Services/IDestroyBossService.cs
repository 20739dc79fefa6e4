using Vantors.Game.Modes.DestroyBoss.Giant;

namespace Vantors.Game.Modes.DestroyBoss.Services;

/// <summary>One of the small services that drive a destroy-boss level. It fills in only the moments that concern it.</summary>
public interface IDestroyBossService
{
    void Init() { }

    void DeInit() { }

    void Update() { }

    /// <summary>The giant stands on its rail, in its skin.</summary>
    void RegisterBoss(DestroyBossEnemy boss) { }

    /// <summary>The giant stands where the chase goes on, which may be far down its rail.</summary>
    void BeginChase(DestroyBossEnemy boss) { }

    /// <summary>The giant has died, or the level is over.</summary>
    void UnregisterBoss() { }
}
