using Vantors.Engine.Drawing;
using Vantors.Game.Characters;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>The soft spot that ties a standing figure to its floor, also in the shade.</summary>
internal sealed class ContactShadow(IKillable character) : Behaviour, IDrawable
{
    private static readonly Color Shade = Color.Hex(0x2A2460, 0.4f);
    private static readonly Quaternion Lying = Quaternion.Euler(90, 0, 0);

    public void Draw(DrawList list)
    {
        if (character.IsAlive)
            list.Sprites.AddOriented(SpriteShape.Blob, Object.Position + Vector3.Up * 0.03f, Lying, Object.WorldScale.XY * 0.6f, Shade);
    }
}
