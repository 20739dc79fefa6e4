using Vantors.Game.LevelContent.Patterns;

namespace Vantors.Game.Modes.Classic.Generators;

/// <summary>A tower of the test chunk alone.</summary>
public sealed class DebugTowerLevelGenerator : TowerLevelGenerator
{
    public DebugTowerLevelGenerator(PatternsConfig config, SceneObject platform, LevelType randomLevelType, int currentRandomLevel)
        : base(config, platform, randomLevelType, currentRandomLevel) => UseTestChunk();
}

/// <summary>A street of the test chunk alone.</summary>
public sealed class DebugStreetLevelGenerator : StreetLevelGenerator
{
    public DebugStreetLevelGenerator(PatternsConfig config, SceneObject platform, LevelType randomLevelType, int currentRandomLevel)
        : base(config, platform, randomLevelType, currentRandomLevel) => UseTestChunk();
}

/// <summary>A village of the test chunk alone.</summary>
public sealed class DebugCottagesLevelGenerator : CottagesLevelGenerator
{
    public DebugCottagesLevelGenerator(PatternsConfig config, SceneObject platform, LevelType randomLevelType, int currentRandomLevel)
        : base(config, platform, randomLevelType, currentRandomLevel) => UseTestChunk();
}
