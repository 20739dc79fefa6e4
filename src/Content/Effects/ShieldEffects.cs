using Vantors.Engine.Drawing.Effects;
using static Vantors.Content.Effects.EffectLayers;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Content.Effects;

/// <summary>The wave of a hostage's shield. It is made for a reach of one metre, and spawned at the scale of the real one.</summary>
internal static class ShieldEffects
{
    /// <summary>Seconds for which it grows.</summary>
    public const float Wave = 0.3f;

    private const int Blue = 0x20A8FF;
    private const int White = 0xE8FCFF;

    private static readonly Vector3 Chest = Vector3.Up * 0.22f;

    public static PooledEffect[] All =>
    [
        new(ShieldSphere,
        [
            Flash(Electric, 0.4f, 0.16f).Attached() with { Offset = Chest },
            Glow(Blue, 0.9f, 0.4f).Attached() with { Offset = Chest },
            Ripple(White, delay: 0),
            Ripple(Blue, delay: 0.06f),
            Ripple(Electric, delay: 0.12f),
            Sparks(28, 0.016f, 4.5f, 0.45f, Electric, White).Spreading() with { Offset = Chest, Gravity = 0 },
            Twinkles(14, 0.06f, 0.9f, Electric, White).Spreading() with { Offset = Chest, Delay = Wave / 2 },
        ]),
    ];

    private static Emitter Ripple(int color, float delay) => Ring(color, 1.2f, 1.5f * Wave, strength: 1).Attached() with
    {
        Look = ParticleLook.Level,
        Offset = Vector3.Up * 0.03f,
        Delay = delay,
        FadeFrom = 0.5f,
        Pull = 0,
    };
}
