/*
 * Holds boss chunk links, of which the visitor loads the first, so the list must not be empty
 * then.
 */
using Vantors.Game.Config;

namespace Vantors.Game.LevelContent.Patterns;

/// <summary>The chunks of boss levels.</summary>
public sealed class BossPatternsConfig : PatternsConfig
{
    public IReadOnlyList<TextAssetLink> RandomLevels { get; init; } = [];

    public override List<TextAsset> Accept(GetPrefabsListVisitor visitor) => visitor.Visit(this);
}
