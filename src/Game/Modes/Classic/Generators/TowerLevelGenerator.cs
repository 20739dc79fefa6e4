/*
 * Stacks floors by raising LevelHeight after each one, so PlaceFloor must run in building order.
 */
using Vantors.Game.LevelContent.Patterns;
using Vantors.Game.Modes.Classic.Chunks;

namespace Vantors.Game.Modes.Classic.Generators;

/// <summary>Stacks the floors and puts the roof on the last.</summary>
public class TowerLevelGenerator(PatternsConfig config, SceneObject platform, LevelType randomLevelType, int currentRandomLevel)
    : LevelGenerator(config, platform, randomLevelType, currentRandomLevel)
{
    protected override string EnergyTutorialChunk => "Tutorial_event_An_midl_20";

    protected override async Task PlaceFloor(PatternController floor, int floorIndex)
    {
        PutOnTop(floor.Object);
        // Raised only after the floor is placed, since the next piece stands on this height. With
        // 3 floors, the roof follows the floor of index 2.
        LevelHeight += floor.YSize;
        if (floorIndex == CountFloors - 1)
            PutOnTop(await GenerateRoof());
    }

    private void PutOnTop(SceneObject chunk) => chunk.Position = chunk.Position with { Y = LevelHeight };
}
