using Vantors.Engine.Drawing;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.State;

namespace Vantors.Content.Minions;

/// <summary>Rings whatever flies at the helicopter, so that it stands out from the town and from the giant behind it.</summary>
internal sealed class Menace(IDebris debris, Vector3 center, float radius) : Behaviour, IDrawable
{
    private const float RippleSeconds = 0.6f;

    private static readonly Color Alarm = Color.Hex(0xFFE030);

    // The crash is nobody's menace any more.
    protected override void OnCreate() => EventBus.AddListener<BossHelicopterDownEvent>(_ => Destroy(), Alive);

    public void Draw(DrawList list)
    {
        if (!debris.IsInitialized || !Data.LevelState.GameStarted)
            return;

        var (middle, ripple) = (Object.TransformPoint(center), Mathx.Repeat(Time.Now / RippleSeconds, 1));
        list.Sprites.AddBillboard(SpriteShape.Ring, middle, new Vector2(radius), Color.White.WithAlpha(0.75f));
        list.Sprites.AddBillboard(SpriteShape.Ring, middle, new Vector2(radius * (1.4f - 0.4f * ripple)), Alarm.WithAlpha(ripple));
    }
}
