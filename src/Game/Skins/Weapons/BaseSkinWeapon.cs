using Vantors.Game.Characters;

namespace Vantors.Game.Skins.Weapons;

/// <summary>What an armed skin holds and fires.</summary>
public abstract class BaseSkinWeapon : Behaviour
{
    public virtual Task Init() => Task.CompletedTask;

    public abstract void Spawn(IEnemy? owner);

    public abstract void Show(bool show);

    public abstract void Shoot();
}
