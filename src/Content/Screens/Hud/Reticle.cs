using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;
using Vantors.Game.Characters;
using Vantors.Game.Services;
using Vantors.Game.Shooting;

namespace Vantors.Content.Screens.Hud;

/// <summary>The crosshair. It kicks with every shot, and a cross flashes in it for a hit: white for a wound, red for a kill.</summary>
internal sealed class Reticle : Graphic
{
    private const float KickSeconds = 0.18f;
    private const float HitSeconds = 0.3f;

    private static readonly Artwork HitMark = new(
        new ShapeLayer(Shape.Line(0.075f, 0, 0.42f, 0, 0.86f).Around(4).Turned(45), Color.White, Color.White) { Outline = 0.04f });

    private float _shotTime = float.MinValue;
    private (float Time, Color Color) _hit = (float.MinValue, Color.White);

    protected override void OnEnable()
    {
        var bus = GlobalEventDispatcher.Instance;
        bus.AddListener<PlayerFiredEvent>(_ => _shotTime = Time.UnscaledNow, WhileActive);
        bus.AddListener<EnemyDamagedEvent>(_ => _hit = (Time.UnscaledNow, Color.White), WhileActive);
        bus.AddListener<EnemyDownEvent>(_ => _hit = (Time.UnscaledNow, Palette.Title), WhileActive);
    }

    protected override void Paint(in Brush brush)
    {
        var kick = 1 - Mathx.Clamp01((Time.UnscaledNow - _shotTime) / KickSeconds);
        Icons.Crosshair.Paint(brush.Tinted(Color), Area.Around(Vector2.Zero, Size * (1 + 0.35f * kick * kick)));

        var flash = 1 - Mathx.Clamp01((Time.UnscaledNow - _hit.Time) / HitSeconds);
        HitMark.Paint(brush.Tinted(_hit.Color.WithAlpha(MathF.Min(1, 2 * flash))), Area.Around(Vector2.Zero, Size * (1.3f - 0.3f * flash)));
    }
}
