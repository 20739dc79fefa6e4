using Vantors.Game.Skins.Ragdolls;

namespace Vantors.Game.Skins.Giants;

/// <summary>A giant's limbs are solid whether it stands or falls.</summary>
public sealed class GiantSkinRagdoll : BaseSkinRagdoll;
