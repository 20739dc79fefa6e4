using Vantors.Engine.Collision;
using Vantors.Game.Shooting;

namespace Vantors.Game.ChunkElements.Bodies;

/// <summary>A loose part of a wreck, which every blast kicks equally hard.</summary>
public abstract class BlastedPart : Behaviour, IExplosionTarget
{
    public float Force { get; init; } = 20;

    public void Explode(Explosive bomb, float explosionRadius) =>
        Object.Require<RigidBody>().AddForce((Object.Position - bomb.GetCenter()).Normalized * Force, ForceMode.Impulse);
}

/// <summary>A loose part of a fuel station.</summary>
public sealed class GasStationParts : BlastedPart;

/// <summary>A loose part of a transformer.</summary>
public sealed class TransformerPiece : BlastedPart;
