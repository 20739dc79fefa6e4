using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Breakables;

/// <summary>An air conditioner. A shot wrecks it; blasts do not.</summary>
public sealed class Coditioneer : Behaviour, IHitTarget
{
    public required SceneObject ObjectToDisable { get; init; }

    public required SceneObject ObjectToEnable { get; init; }

    public void Shoot(float bulletImpulse, Vector3 position, Vector3 direction) => ObjectToDisable.SwapFor(ObjectToEnable);
}
