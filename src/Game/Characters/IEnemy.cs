using Vantors.Game.Skins;

namespace Vantors.Game.Characters;

/// <summary>A character that the player is meant to shoot.</summary>
public interface IEnemy : IKillable
{
    event Action? Killed;

    event Action? Annihilated;

    /// <summary>The enemy is alive, but no longer keeps its chunk from finishing.</summary>
    bool IsDefeated { get; }

    SkinContainer Skin { get; }

    void StunEnable(float stunSpeed);

    void StunDisable();

    void SetVelocity(Vector3 velocity);

    void ShowWeapons(bool show);
}
