using Vantors.Engine.Collision;
using Vantors.Engine.Drawing;
using Vantors.Game;
using Vantors.Game.Characters;

namespace Vantors.Content.Characters.Behaviours;

/// <summary>A green ring on the ground that marks a hostage out from the crowd, with a ripple running outward.</summary>
internal sealed class Halo(Killable hostage) : Behaviour, IDrawable
{
    private const float Radius = 0.85f;
    private const float RippleSeconds = 0.9f;

    /// <summary>Half the size of the box that must touch something: a hostage in the air has no ground to mark.</summary>
    private static readonly Vector3 Soles = new(0.1f, 0.3f, 0.1f);

    private static readonly Color Green = Color.Hex(0x2FF07A);
    private static readonly Quaternion Lying = Quaternion.Euler(90, 0, 0);

    public void Draw(DrawList list)
    {
        if (!hostage.IsAlive || !Physics.CheckBox(Object.Position, Soles, Quaternion.Identity, LayerMaskCustom.Support))
            return;

        var (center, ripple) = (Object.Position + Vector3.Up * 0.06f, Mathx.Repeat(Time.Now / RippleSeconds, 1));
        list.Sprites.AddOriented(SpriteShape.Disc, center, Lying, new Vector2(Radius), Green.WithAlpha(0.5f));
        list.Sprites.AddOriented(SpriteShape.Ring, center, Lying, new Vector2(Radius * 1.1f), Color.White);
        list.Sprites.AddOriented(SpriteShape.Ring, center, Lying, new Vector2(Radius * (1 + ripple)), Green.WithAlpha(1 - ripple));
    }
}
