using Vantors.Game.Config.Tuning;
using Vantors.Game.Modes.DestroyBoss.Giant;
using Vantors.Game.Modes.DestroyBoss.Services;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Floors;

/// <summary>A service that acts on what the living giant comes near.</summary>
public abstract class FloorService : IDestroyBossService
{
    protected static DestroyBossModeConfig Config => Data.Configs.DestroyBossModeConfig;

    protected SceneObject? Target { get; private set; }

    public virtual void Init() { }

    public virtual void RegisterBoss(DestroyBossEnemy boss) => Target = boss.Object;

    public void UnregisterBoss() => Target = null;

    public abstract void Update();

    /// <summary>One step of a free fall, which ends with the object being switched off.</summary>
    /// <returns>Whether it falls on.</returns>
    protected static bool Drop(SceneObject falling, float secondsFallen)
    {
        if (secondsFallen < Config.FloorPartLifetime)
            falling.Position += Vector3.Down * (Config.FloorPartFallGravity * secondsFallen * Time.Delta);
        else
            falling.SetActive(false);
        return falling.ActiveSelf;
    }

    protected bool IsBossWithin(float distance, Vector3 point) => Target is not null && (Target.Position - point).Flat.Length() < distance;
}
