using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Painting;

namespace Vantors.Content.Screens.Kit;

/// <summary>Paper that bursts from the middle when it is switched on, and then rains for ever.</summary>
public sealed class Confetti : Graphic
{
    private const float UnitsPerPiece = 26;
    private const float BurstSeconds = 0.9f;

    private static readonly Color[] Colors =
        [Palette.Gold, Color.Hex(0xFF5C8A), Color.Hex(0x5CE1FF), Color.Hex(0x8CF05C), Color.White, Color.Hex(0xC49BFF)];

    private float _start;

    protected override void OnEnable()
    {
        base.OnEnable();
        _start = Time.UnscaledNow;
    }

    protected override void Paint(in Brush brush)
    {
        var (age, tinted) = (Time.UnscaledNow - _start, brush.Tinted(Color));
        var spread = Ease.OutCubic.At(Mathx.Clamp01(age / BurstSeconds));
        for (var i = 0; i < Size.X / UnitsPerPiece; i++)
        {
            var (pace, phase) = (0.6f + Scatter.Of(i, 0), Scatter.Of(i, 1) * 360);
            var fallen = Mathx.Repeat(Scatter.Of(i, 2) + age * pace * 0.13f, 1);
            var place = new Vector2(Scatter.Of(i, 3) - 0.5f, (0.5f - fallen) * 1.05f) * Size;
            place.X += Mathx.Sin(phase + age * 110 * pace) * 30;

            var flip = Mathx.Cos(phase + age * 320 * pace);
            var color = Colors[i % Colors.Length].Shaded(flip < 0 ? 0.18f : 0);
            var size = new Vector2(22, 3 + 11 * MathF.Abs(flip)) * (0.45f + pace * 0.55f);
            tinted.At(place * spread, phase + age * 90 * pace).Box(Area.Around(Vector2.Zero, size), new Coat(color, color), radius: 3);
        }
    }
}
