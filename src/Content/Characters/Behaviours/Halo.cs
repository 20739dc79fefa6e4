using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Characters;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>A ring on the ground that marks a character out from the crowd, with a ripple running outward.</summary>
internal sealed class Halo(Killable character, Color color, float radius) : Behaviour, IDrawable
{
    private const float RippleSeconds = 0.9f;

    /// <summary>Clear of sleepers, steps and hatches.</summary>
    private const float Lift = 0.17f;

    /// <summary>Half the size of the box that must touch something: a character in the air has no ground to mark.</summary>
    private static readonly Vector3 Soles = new(0.1f, 0.3f, 0.1f);

    private static readonly Quaternion Lying = Quaternion.Euler(90, 0, 0);

    public void Draw(DrawList list)
    {
        if (!character.IsAlive || !Physics.CheckBox(Object.Position, Soles, Quaternion.Identity, LayerMaskCustom.Support))
            return;

        var (center, ripple) = (Object.Position + Vector3.Up * Lift, Mathx.Repeat(Time.Now / RippleSeconds, 1));
        list.Sprites.AddOriented(SpriteShape.Disc, center, Lying, new Vector2(radius), color.WithAlpha(0.5f));
        list.Sprites.AddOriented(SpriteShape.Ring, center, Lying, new Vector2(radius * 1.1f), Color.White);
        list.Sprites.AddOriented(SpriteShape.Ring, center, Lying, new Vector2(radius * (1 + ripple)), color.WithAlpha(1 - ripple));
    }
}
