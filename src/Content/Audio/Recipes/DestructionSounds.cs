using Vantors.Engine.Sound.Synthesis;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Content.Audio.Recipes;

/// <summary>Blasts, and things that break, fall or are struck.</summary>
internal static class DestructionSounds
{
    public static SoundRecipe[] All =>
    [
        new(Sounds.ExplosionSmall, -15, s => Explosion(s, 0.15)) { Takes = 2 },
        new(Sounds.ExplosionGrenade, -15, s => Explosion(s, 0.2) + 0.25 * Clang(s)) { Takes = 2 },
        new(Sounds.ExplosionMedium, -13.5f, s => Explosion(s, 0.3)) { Takes = 2 },
        new(Sounds.ExplosionGreat, -12, s => Explosion(s, 0.5)) { Takes = 2, CountMax = 3 },
        new(Sounds.EventExplosion, -14, s => Explosion(s, 0.25) + 0.3 * Shatter(s, 40, 0.6)),
        new(Sounds.Glass, -20, s => Shatter(s, shards: 70, seconds: 0.7)) { Takes = 3 },
        new(Sounds.GlassNoisy, -18, s => Shatter(s, shards: 160, seconds: 1.3) + 0.4 * Thud(s)) { Takes = 2, CountMax = 3 },
        new(Sounds.DoorKnock, -21, Knocks),
        new(Sounds.DoorCrash, -17, s => (Splinter(s) + 0.8 * s.Rumble((900, 150, 0.05), 0.08)).Saturated(2).InRoom(0.5, 0.3)),
        new(Sounds.KillingPlatform, -16, s => (Clang(s, 0.45) + Thud(s) + 0.6 * Collapse(s, 0.6)).Saturated(2)),
        new(Sounds.DestructBuildingPiece, -19, s => Collapse(s, 0.45)) { Takes = 3 },
        new(Sounds.DestructBuildingShort, -17, s => Collapse(s, 1)),
        new(Sounds.DestructBuildingMiddle, -16, s => Collapse(s, 2)),
        new(Sounds.DestructBuildingLong, -15, s => Collapse(s, 3.5)),
        new(Sounds.EnergySphereDamage, -21, s => 0.6 * Shatter(s, 8, 0.1) + s.Rasp((900, 5000, 0.05), 0.05, resonance: 6)) { Takes = 2 },
        new(Sounds.EnergySphereDestroy, -16, s => Shatter(s, 90, 0.9) + s.Rasp((6000, 300, 0.2), 0.2, 6) + 0.6 * Explosion(s, 0.12)),
    ];

    public static Signal Explosion(Synth s, double decay)
    {
        var fire = s.Flutter(s.Rumble((5000, 250, decay / 2), decay), frequency: 25, depth: 0.7);
        var debris = s.Scatter((int)(150 * decay), 4 * decay, () => s.Rasp(s.Between(700, 4000), 0.006, resonance: 2));
        var blast = 0.5 * s.Hiss(1500, 0.012) + fire + 0.5 * s.Thump((120, 42, 0.06), 0.6 * decay) + 0.15 * debris.After(0.08);
        return blast.Saturated(3).InRoom(1.2, 0.35);
    }

    public static Signal Collapse(Synth s, double seconds)
    {
        var stones = s.Scatter((int)(70 * seconds), seconds, () => s.Rasp(s.Between(250, 2500), s.Between(0.008, 0.03), resonance: 3));
        return (s.Rumble(220, seconds / 4, attack: 0.05) + stones).Saturated(2).InRoom(1, 0.4);
    }

    /// <summary>A hit on a body.</summary>
    public static Signal Thud(Synth s) =>
        (0.8 * s.Thump((220, 80, 0.015), 0.035) + s.Rasp((1800, 400, 0.02), 0.025, resonance: 1.2)).Saturated(3);

    public static Signal Clang(Synth s, double pitch = 1)
    {
        var plate = s.Ring(520 * pitch, 0.12, Timbre.Metal) + 0.5 * s.Ring(1370 * pitch, 0.06, Timbre.Metal);
        return (plate + 0.8 * s.Hiss(2000, 0.006)).Saturated(1.5).InRoom(0.4, 0.3);
    }

    public static Signal Splinter(Synth s)
    {
        var chips = s.Scatter(14, 0.25, () => s.Ring(s.Between(300, 1100), 0.012, Timbre.Wood));
        return (s.Ring(210, 0.03, Timbre.Wood) + 0.7 * s.Rasp(1500, 0.01) + 0.5 * chips).Saturated(2);
    }

    private static Signal Shatter(Synth s, int shards, double seconds)
    {
        var tinkle = s.Scatter(shards, seconds, () => s.Ring(s.Between(1800, 6500), s.Between(0.01, 0.05), Timbre.Glass));
        return (0.8 * s.Hiss(3000, 0.04) + tinkle + 0.3 * s.Thump(220, 0.015)).InRoom(0.5, 0.3);
    }

    private static Signal Knocks(Synth s) => Signal
        .Sum(Enumerable.Range(0, 3).Select(i => (s.Ring(s.Between(150, 190), 0.025, Timbre.Wood) + s.Rasp(900, 0.008)).After(0.16 * i)))
        .Saturated(2).InRoom(0.3, 0.3);
}
