namespace Vantors.Game.LevelContent.Patterns;

/// <summary>A level that repeats one chunk, drawn from a list.</summary>
public sealed class AnyOfPatternsConfig : PatternsConfig
{
    public IReadOnlyList<TextAsset> Prefabs { get; init; } = [];

    public override List<TextAsset> Accept(GetPrefabsListVisitor visitor) => visitor.Visit(this);
}
