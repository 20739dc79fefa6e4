using Vantors.Engine.Drawing;

namespace Vantors.Content.Buildings.Cottages;

/// <summary>Puffs that rise from its object and drift off with the wind.</summary>
internal sealed class ChimneySmoke : Behaviour, IDrawable
{
    private const int Puffs = 6;
    private const float Seconds = 4;

    public void Draw(DrawList list)
    {
        for (var i = 0; i < Puffs; i++)
        {
            var age = Mathx.Repeat(Time.Now / Seconds + (float)i / Puffs, 1);
            var color = Color.White.WithAlpha(MathF.Min(age * 8, 1 - age) * 0.85f);
            list.Sprites.AddBillboard(
                SpriteShape.Puff, Object.Position + new Vector3(age * age * 1.6f, age * 2.2f, 0), 0.2f + age * 0.5f, color, i);
        }
    }
}
