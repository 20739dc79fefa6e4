using Vantors.Engine.Collision;

namespace Vantors.Game.ChunkElements.Panes;

/// <summary>A solar panel, whose cells fly apart.</summary>
public sealed class SolarPanelDestroyer : PaneDestroyer
{
    protected override void Scatter(float impulse, Vector3 center, float radius, ForceMode mode) =>
        PiecesRoot.GetAllInChildren<SolarPanelPiece>().ForEach(piece => piece.Explode(impulse, center, radius, mode));
}

/// <summary>One cell of a solar panel.</summary>
public sealed class SolarPanelPiece : Behaviour
{
    public void Explode(float impulse, Vector3 position, float radius, ForceMode mode) =>
        Object.Require<RigidBody>().AddExplosionForce(impulse, position, radius, upwardModifier: 0, mode);
}
