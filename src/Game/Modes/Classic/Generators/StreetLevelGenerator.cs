/*
 * Spreads the floors along x at one shared height, so LevelHeight is never raised here, and
 * generates a roof for each floor.
 */
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.Modes.Classic.Chunks;

namespace Vantors.Game.Modes.Classic.Generators;

/// <summary>Lines the floors up along x, each under a roof of its own.</summary>
public class StreetLevelGenerator(PatternsConfig config, SceneObject platform, LevelType randomLevelType, int currentRandomLevel)
    : LevelGenerator(config, platform, randomLevelType, currentRandomLevel)
{
    private const float XOffset = 14;

    protected override async Task PlaceFloor(PatternController floor, int floorIndex)
    {
        // With 4 floors, the first one built is shifted by 3 * 14 = 42 and the last, where play
        // starts, by 0.
        var shift = (CountFloors - 1 - floorIndex) * XOffset;
        Place(floor.Object, shift, LevelHeight);
        Place(await GenerateRoof(), shift, LevelHeight + floor.YSize);
    }

    private static void Place(SceneObject chunk, float shift, float height) =>
        chunk.Position = new Vector3(chunk.Position.X + shift, height, chunk.Position.Z);
}
