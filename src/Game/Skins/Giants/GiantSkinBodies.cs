using Vantors.Engine.Collision;
using Vantors.Game.Modes.Boss.Abilities;
using Vantors.Game.Modes.DestroyBoss;
using Vantors.Game.Skins.Bodies;

namespace Vantors.Game.Skins.Giants;

/// <summary>A point at which a giant holds debris in one kind of attack. The attack throws once for each of its links.</summary>
public sealed record SkinAbilityAttackLink(AttackType Type, SceneObject Link);

/// <summary>The body of a boss level's giant.</summary>
public sealed class BossSkinBody : BaseSkinBody
{
    public required IReadOnlyList<SkinAbilityAttackLink> AttackAbilityLinks { get; init; }

    public override bool IsHeadCollider(Collider target) => target.Object == HeadTransform;
}

/// <summary>The body of a chasing giant.</summary>
public sealed class DestroyBossSkinBody : BaseSkinBody
{
    public required IReadOnlyList<SweepSphere> SweepSpheres { private get; init; }

    public IReadOnlyList<SweepSphere> GetSweepSpheres() => SweepSpheres;

    public override bool IsHeadCollider(Collider target) => target.Object == HeadTransform;
}
