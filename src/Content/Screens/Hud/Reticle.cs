using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Engine.Screens.Art;
using Vantors.Engine.Screens.Painting;
using Vantors.Game.Characters;
using Vantors.Game.Shooting;

namespace Vantors.Content.Screens.Hud;

/// <summary>
/// The crosshair. It kicks with every shot. At a hit it fades to let the victim be seen, and four ticks flash around him: white for
/// a wound, red for a kill.
/// </summary>
internal sealed class Reticle : Graphic
{
    private const float KickSeconds = 0.18f;
    private const float HitSeconds = 0.4f;

    private static readonly Artwork HitMark = new(
        new ShapeLayer(Shape.Line(0.04f, 0, 0.68f, 0, 0.9f).Around(4).Turned(45), Color.White, Color.White) { Outline = 0.03f });

    private float _shotTime = float.MinValue;
    private (float Time, Color Color) _hit = (float.MinValue, Color.White);

    protected override void OnEnable()
    {
        EventBus.AddListener<PlayerFiredEvent>(_ => _shotTime = Time.UnscaledNow, WhileActive);
        EventBus.AddListener<EnemyDamagedEvent>(_ => _hit = (Time.UnscaledNow, Color.White), WhileActive);
        EventBus.AddListener<EnemyDownEvent>(_ => _hit = (Time.UnscaledNow, Palette.Title), WhileActive);
    }

    protected override void Paint(in Brush brush)
    {
        var kick = 1 - Mathx.Clamp01((Time.UnscaledNow - _shotTime) / KickSeconds);
        var flash = 1 - Mathx.Clamp01((Time.UnscaledNow - _hit.Time) / HitSeconds);
        var glare = MathF.Min(1, 2 * flash);
        var spread = 1 + 0.35f * kick * kick;
        Icons.Crosshair.Paint(brush.Tinted(Color.WithAlpha(1 - 0.85f * glare)), Area.Around(Vector2.Zero, Size * spread));
        HitMark.Paint(brush.Tinted(_hit.Color.WithAlpha(glare)), Area.Around(Vector2.Zero, Size * (2.1f - 0.5f * flash)));
    }
}
