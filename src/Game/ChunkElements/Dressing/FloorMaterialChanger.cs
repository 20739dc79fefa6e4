using Vantors.Engine.Drawing;
using Vantors.Game.Presentation.Scenery;
using Vantors.Game.State;

namespace Vantors.Game.ChunkElements.Dressing;

/// <summary>In a chase, gives the ground on its object a material of its own, in the colours of the world.</summary>
public sealed class FloorMaterialChanger : Behaviour
{
    public required Material FloorMaterial { get; init; }

    public required WorldPaletteChanger PaletteChanger { get; init; }

    protected override void OnCreate()
    {
        if (Data.LevelState.Mode is GameMode.Cover or GameMode.DestroyBossMode && GlobalSettings.CustomFloorMaterial)
            PaletteChanger.PaletteChanged += palette => Object.Require<Renderer>().Material = FloorMaterial with { Palette = palette };
        else
            Destroy();
    }
}
