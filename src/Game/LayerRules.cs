using Vantors.Engine.Collision;
using static Vantors.Game.LayerMaskCustom;

namespace Vantors.Game;

/// <summary>Which <see cref="Layers"/> push each other as bodies. Queries and triggers do not ask.</summary>
public static class LayerRules
{
    private const int Scenery = Default | HardAll;
    private const int Loose = Soft | SoftCustomInteraction;
    private const int Limbs = Character | Player;

    public static void Apply() => Physics.SetCollidingLayers(
        (Scenery, Scenery | Loose | Explosive | Limbs | Debris),
        (Loose, Loose | Explosive | Limbs),
        (Explosive, Explosive));
}
