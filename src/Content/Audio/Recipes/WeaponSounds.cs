using Vantors.Engine.Sound.Synthesis;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Content.Audio.Recipes;

/// <summary>Shots, and the hits that belong to a weapon or a shield.</summary>
internal static class WeaponSounds
{
    public static SoundRecipe[] All =>
    [
        new(Sounds.ShotPistol, -17, s => Gun(s, crack: 7000, decay: 0.03, boom: 90, room: 0.5)) { Takes = 3, CountMax = 6 },
        new(Sounds.ShotAuto, -19, s => Gun(s, crack: 6000, decay: 0.02, boom: 110, room: 0.3)) { Takes = 4, CountMax = 8 },
        new(Sounds.ShotShotgun, -15, Shotgun) { Takes = 2 },
        new(Sounds.ShotGrenade, -18, Launcher) { Takes = 2 },
        new(Sounds.ShotRPG, -16, Rocket),
        new(Sounds.ShotLaser, -19, Laser) { Takes = 3, CountMax = 6 },
        new(Sounds.ShotCrossbow, -20, Crossbow) { Takes = 2, CountMax = 6 },
        new(Sounds.ShotCat, -18, s => 0.7 * Launcher(s) + Meow(s, 0.45).After(0.04)) { Takes = 2 },
        new(Sounds.ShotSheep, -18, s => 0.7 * Launcher(s) + Bleat(s, 0.5).After(0.04)) { Takes = 2 },
        new(Sounds.ShotFun, -19, Cork) { Takes = 3, CountMax = 6 },
        new(Sounds.EnemyShot, -21, DistantShot) { Takes = 3 },
        new(Sounds.HitCat, -18, s => DestructionSounds.Thud(s) + Meow(s, 0.6)) { Takes = 2 },
        new(Sounds.HitSheep, -18, s => DestructionSounds.Thud(s) + Bleat(s, 0.7)) { Takes = 2 },
        new(Sounds.HitFun, -19, Splat) { Takes = 2 },
        new(Sounds.ShieldRicochet, -22, Ricochet) { Takes = 3 },
        new(Sounds.ShieldActivation, -20, ShieldHum),
        new(Sounds.PlayerDamage, -15, PlayerHit) { Takes = 2, CountMax = 2 },
    ];

    private static Signal Gun(Synth s, double crack, double decay, double boom, double room)
    {
        crack *= s.Between(0.9, 1.1);
        var shot = 0.7 * s.Hiss(2500, 0.004) + s.Rumble((crack, crack / 8, decay), decay)
            + 0.6 * s.Thump((3 * boom, boom, 0.015), decay) + 0.12 * s.Rasp(crack / 8, 4 * decay);
        return shot.Saturated(3).InRoom(room, 0.35);
    }

    private static Signal Shotgun(Synth s)
    {
        var pump = s.Ring(900, 0.012, Timbre.Metal) + s.Ring(1200, 0.012, Timbre.Metal).After(0.12);
        return Gun(s, crack: 5000, decay: 0.07, boom: 60, room: 0.8) + 0.4 * pump.After(0.35);
    }

    private static Signal DistantShot(Synth s) =>
        Gun(s, crack: 3600, decay: 0.025, boom: 140, room: 0.7) + 0.25 * s.Rasp((900, 2400, 0.2), 0.08, resonance: 5, attack: 0.08);

    private static Signal Launcher(Synth s) =>
        (s.Thump((320, 110, 0.03), 0.05) + 0.8 * s.Rasp(450, 0.05, resonance: 4) + 0.4 * s.Hiss(2000, 0.004)).Saturated(2).InRoom(0.4, 0.3);

    private static Signal Rocket(Synth s) =>
        (Gun(s, crack: 3000, decay: 0.05, boom: 55, room: 0.5) + 0.9 * s.Rasp((2800, 600, 0.4), 0.25, 1.5, attack: 0.06)).Saturated(1.5);

    private static Signal Laser(Synth s)
    {
        var beam = Oscillator.Modulated((s.Between(2400, 2800), 260, 0.05), ratio: 1.41, depth: (3, 0.5, 0.08), seconds: 0.42);
        var spark = 0.5 * s.Rasp((8000, 1500, 0.04), 0.04, resonance: 3) + 0.4 * s.Thump((240, 90, 0.02), 0.04);
        return (beam.Struck(0.06, attack: 0.001) + spark).InRoom(0.5, 0.4);
    }

    private static Signal Crossbow(Synth s)
    {
        var twang = Oscillator.Saw((220, 150, 0.02), 0.35).Filtered(Pass.Low, (4000, 400, 0.04)).Struck(0.05, attack: 0.001);
        return twang + 0.8 * s.Ring(500, 0.012, Timbre.Wood) + 0.4 * s.Rasp((5000, 2000, 0.1), 0.05, resonance: 2, attack: 0.02);
    }

    private static Signal Cork(Synth s) =>
        (s.Thump((180, s.Between(700, 900), 0.04), 0.035) + 0.7 * s.Rasp((700, 2500, 0.02), 0.02, 2)).Saturated(2).InRoom(0.3, 0.3);

    private static Signal Splat(Synth s)
    {
        var bubbles = s.Scatter(12, 0.3, () => s.Thump((s.Between(300, 600), s.Between(900, 1800), 0.03), 0.015));
        return (s.Rasp((2600, 500, 0.05), 0.06, resonance: 1.5) + 0.6 * s.Thump((240, 80, 0.02), 0.05) + 0.6 * bubbles).Saturated(2);
    }

    private static Signal Meow(Synth s, double seconds) => new Throat(1.5).Cry(s, seconds, "ieau", 520, s.Between(720, 840), 700, 450);

    private static Signal Bleat(Synth s, double seconds) =>
        new Throat(1.2) { Rattle = (0.7, 9) }.Cry(s, seconds, "eea", 290, s.Between(300, 340), 270);

    private static Signal Ricochet(Synth s)
    {
        var whine = new Sweep(4200, 1300, 0.18) * s.Between(0.8, 1.2);
        var flight = 0.8 * s.Rasp(whine, 0.1, resonance: 25, attack: 0.01) + 0.25 * s.Thump(whine, 0.09);
        return (s.Ring(1900, 0.015, Timbre.Metal) + flight.Tremolo(70, 0.4)).InRoom(0.5, 0.3);
    }

    private static Signal ShieldHum(Synth s)
    {
        var field = Oscillator.Modulated((110, 440, 0.2), ratio: 2.01, depth: (1, 4, 0.3), seconds: 0.7).Tremolo(24, 0.4).Held(attack: 0.1);
        return (field + 0.8 * s.Rasp((600, 6000, 0.25), 0.15, resonance: 3, attack: 0.2)).InRoom(0.8, 0.5);
    }

    private static Signal PlayerHit(Synth s) =>
        (DestructionSounds.Thud(s) + 0.6 * DestructionSounds.Clang(s) + 0.7 * CreatureSounds.Grunt(s).After(0.03)).Saturated(2);
}
