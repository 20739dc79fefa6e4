using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Scenery;

/// <summary>Gives the renderer on its object the colours of the world's glass, and leaves the rest of its material alone.</summary>
public sealed class GlassTextureChanger : Behaviour
{
    protected override void OnStart()
    {
        if (Data.LevelState.World?.GlassMaterial is not { } glass)
            return;

        var renderer = Object.Require<Renderer>();
        renderer.Material = renderer.Material with { Palette = glass.Palette };
    }
}
