using Vantors.Engine.Drawing;
using Vantors.Game.Modes.Boss;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.State;

namespace Vantors.Content.Minions;

/// <summary>Rings whatever flies at the helicopter, so that it stands out from the town and from the giant behind it.</summary>
/// <param name="isMinion">It is a target while it waits, too, and its red would be lost before a red giant.</param>
internal sealed class Menace(IDebris debris, Vector3 center, float radius, bool isMinion = false) : Behaviour, IDrawable
{
    private const float RippleSeconds = 0.6f;

    private static readonly Color Alarm = Color.Hex(0xFFE030);
    private static readonly Color Haze = Color.Hex(0xE8FCFF, 0.6f);

    // The crash is nobody's menace any more.
    protected override void OnCreate() => EventBus.AddListener<BossHelicopterDownEvent>(_ => Destroy(), Alive);

    public void Draw(DrawList list)
    {
        if (!(debris.IsInitialized || isMinion) || !Data.LevelState.GameStarted)
            return;

        var middle = Object.TransformPoint(center);
        list.Sprites.AddBillboard(SpriteShape.Ring, middle, radius, Color.White.WithAlpha(0.75f));
        if (isMinion)
            list.Sprites.AddBillboard(SpriteShape.Blob, middle, radius, Haze, pull: -0.7f * radius);
        if (!debris.IsInitialized)
            return;

        var ripple = Mathx.Repeat(Time.Now / RippleSeconds, 1);
        list.Sprites.AddBillboard(SpriteShape.Ring, middle, radius * (1.4f - 0.4f * ripple), Alarm.WithAlpha(ripple));
    }
}
