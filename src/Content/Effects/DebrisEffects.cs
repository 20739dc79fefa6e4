/*
 * Pairs the pooled effects for shot-down debris, minions and evening dust with their layers. Smash
 * serves the debris: its first palette colours the haze and its second the chips, so a daytime and
 * an evening version can share their pieces and differ in dust. Clockwork is the common part of
 * the drone's and the frog's end, to which each adds its own flames or haze.
 */
using Vantors.Engine.Drawing.Effects;
using static Vantors.Content.Effects.EffectLayers;
using static Vantors.Game.Services.Pooling.PoolItemType;

namespace Vantors.Content.Effects;

/// <summary>What is left of debris and minions that are shot down, and dust in the evening light of the giants' world.</summary>
internal static class DebrisEffects
{
    /// <summary>
    /// Takes the place of Plaster in the evening versions of Smash, and also colours the two dust
    /// effects.
    /// </summary>
    private static readonly int[] EveningDust = [0xFFE0C0, 0xF0B8B0];
    /// <summary>
    /// Goes to the water burst of PropEffects, in place of colours chosen there.
    /// </summary>
    private static readonly int[] EveningWater = [0x58B0F8, 0xB0D0FF, 0xFFE8D8];
    /// <summary>
    /// This palette and the next go to Chips, which makes one mesh for each colour, so a longer
    /// list gives a more varied heap but no more chips.
    /// </summary>
    private static readonly int[] Sleepers = [0x9A5C34, 0xB9C4DC, 0xD99A52];
    private static readonly int[] Wagon = [0x2E86F0, 0x39415C, 0xFFC531];
    private static readonly int[] Tin = [0xF0302E, 0xFFF4E0, 0x39415C];

    public static PooledEffect[] All =>
    [
        new(DebrisPicesTrack, Smash(Plaster, Sleepers)),
        new(DebrisPicesTrain, Smash(Plaster, Wagon), Scale: 1.3f),
        new(CraneExplosion, [.. Smash(Plaster, [0xFFC531, 0x39415C]), Sparks(24, 0.07f, 18, 0.6f, FlameYellow)]),
        new(DestroyDroneBody, [.. Clockwork, Flames(9, 0.6f, 0.9f, 0.45f, heat: 1.1f, endHeat: 0.1f)]),
        new(BloodMinionDrone, [Drops(16, 0.14f, 9, 0.7f, 0x3A2C68, 0x6848B8)]),
        new(DestroyFrogBody, [.. Clockwork, Haze(8, 0.5f, 1, 0.45f, 0xFFF4E0)], Scale: 1.5f),
        new(BloodMinionFrog, [Pieces(12, 0.36f, 8, EffectMeshes.Gob(0x78D828), EffectMeshes.Gob(0xA8F040))]),
        new(DustSunset, [Haze(20, 0.65f, 1.8f, 1.1f, EveningDust).Rising(95)]),
        new(DustLowSunset, [Haze(22, 0.4f, 1.8f, 0.7f, EveningDust).Spreading()]),
        new(WaterSunset, [.. PropEffects.WaterBurst(EveningWater), Chips(14, 0.36f, 7, Sleepers)], Scale: 3.4f),
        new(DebrisPiecesSunset, Smash(EveningDust, Rubble)),
        new(DebrisPiecesTrackSunset, Smash(EveningDust, Sleepers)),
        new(DebrisPiecesTrainSunset, Smash(EveningDust, Wagon), Scale: 1.3f),
    ];

    /// <summary>
    /// The layers go off together. The flash (0.16 seconds) and the ring (0.3) are over first,
    /// while the chips and nuts live for 0.7 to 1.15 seconds and are still falling.
    /// </summary>
    private static Emitter[] Clockwork =>
    [
        Flash(FlameYellow, 1.7f, 0.16f),
        Ring(0xFFFFFF, 2, 0.3f),
        Chips(10, 0.5f, 9, Tin),
        Pieces(7, 0.36f, 10, EffectMeshes.Nut),
        Sparks(18, 0.05f, 14, 0.5f, FlameYellow, Electric),
    ];

    /// <summary>The dust is thin and brief, because the next piece is right behind it.</summary>
    private static Emitter[] Smash(int[] dust, int[] pieces) =>
        [Flash(0xFFF0C8, 1.8f, 0.12f), Haze(9, 0.7f, 1.5f, 0.4f, dust), Chips(18, 0.7f, 9, pieces).Rising(140)];
}
