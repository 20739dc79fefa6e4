/*
 * Dresses the wreck once, on creation, from the skin that the global settings report as flown: one
 * material for cabin and tail, and the skin's VintMaterial for the two Vint renderers.
 */
using Vantors.Engine.Drawing;
using Vantors.Game.State;

namespace Vantors.Game.Modes.Boss;

/// <summary>Paints the helicopter of a crash cut-scene in the colours of the player's own.</summary>
public class BossHelicopterCrash : Behaviour
{
    public required MeshRenderer Cabin { get; init; }

    public required MeshRenderer Tail { get; init; }

    public required MeshRenderer VintBig { get; init; }

    public required MeshRenderer VintSmall { get; init; }

    protected override void OnCreate()
    {
        var skin = GlobalSettings.GetFlownHelicopterSkinInfo();
        // A skin without a material falls back to the plain one.
        Cabin.Material = skin.Material ?? Material.Plain;
        Tail.Material = Cabin.Material;
        VintBig.Material = skin.VintMaterial ?? Material.Plain;
        VintSmall.Material = VintBig.Material;
    }
}
