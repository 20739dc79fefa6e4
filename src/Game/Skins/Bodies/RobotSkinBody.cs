using Vantors.Engine.Collision;

namespace Vantors.Game.Skins.Bodies;

/// <summary>A body whose head does not stop a bullet.</summary>
public sealed class RobotSkinBody : BaseSkinBody
{
    public override bool IsSolidCollider(Collider target) => target != HeadCollider;
}
