using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Game.Presentation.Scenery;

/// <summary>Shows the world's facade in place of its object's own mesh, if the world has one.</summary>
public sealed class WorldFacadeSwitcher : Behaviour
{
    public bool Corner { get; init; }

    protected override void OnStart()
    {
        var world = Data.LevelState.World;
        if ((Corner ? world?.FacadeCorner : world?.Facade) is not { } facade)
            return;

        facade.Instantiate(Object).LocalPosition = Vector3.Zero;
        Object.Require<MeshRenderer>().Enabled = false;
    }
}
