using Vantors.Game.Services;

namespace Vantors.Game.Modes.Boss.Helicopter;

/// <summary>Anything that flies at the helicopter and can bring it down: a thrown piece, a frog or a drone.</summary>
public interface IDebris
{
    event Action<IDebris>? OnDie;

    /// <summary>This near to the helicopter, it makes a held shield rise.</summary>
    float GetShieldEnableDistance { get; }

    /// <summary>This near, it strikes a shield that is up.</summary>
    float GetShieldCollisionDistance { get; }

    /// <summary>It is in flight.</summary>
    bool IsInitialized { get; }

    /// <summary>What the loss is put down to if it hits.</summary>
    BossModeCompleteReason BossModeCompleteReason { get; }

    void ShieldCollision();

    Vector3 GetPosition();
}

/// <summary>A piece of debris or a minion has come into the level.</summary>
public sealed record BossModeDebrisCreate(IDebris Debris) : GameEvent;

/// <summary>A piece of debris or a minion has left the level.</summary>
public sealed record BossModeDebrisDestoy(IDebris Debris) : GameEvent;
