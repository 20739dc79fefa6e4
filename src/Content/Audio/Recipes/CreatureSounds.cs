using Vantors.Engine.Sound.Synthesis;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Content.Audio.Recipes;

/// <summary>The cries and steps of enemies, monsters and machines.</summary>
internal static class CreatureSounds
{
    private static readonly Throat Man = new(1.1);
    private static readonly Throat Toy = new(1.3) { Rattle = (0.5, 45), Breath = 0.3 };

    public static SoundRecipe[] All =>
    [
        new(Sounds.EnemyDamage, -20, s => DestructionSounds.Thud(s) + 0.7 * Grunt(s).After(0.02)) { Takes = 4 },
        new(Sounds.EnemyDeath, -19, s => 0.8 * DestructionSounds.Thud(s) + DeathCry(s).After(0.03)) { Takes = 6, CountMax = 6 },
        new(Sounds.BossDeath, -15, s => 0.6 * DestructionSounds.Thud(s) + Roar(s, 1.3, pitch: 1.6)) { CountMax = 1 },
        new(Sounds.ZombieDeath, -19, Groan) { Takes = 3 },
        new(Sounds.AlienDeath, -19, Warble) { Takes = 3 },
        new(Sounds.RobotDeath, -19, s => PowerDown(s, 900) + 0.7 * DestructionSounds.Clang(s, s.Between(0.7, 1.1))) { Takes = 3 },
        new(Sounds.DroneDeath, -18, s => PowerDown(s, 1800) + DestructionSounds.Explosion(s, 0.08)) { Takes = 2 },
        new(Sounds.DroneDive, -22, s => Oscillator.Modulated((320, s.Between(900, 1100), 0.5), 0.51, 3, 0.9).Tremolo(34, 0.5).Held(0.1)),
        new(Sounds.CockroachDeath, -21, Crunch) { Takes = 3 },
        new(Sounds.ToadCroak, -23, Croak) { Takes = 2, CountMax = 2 },
        new(Sounds.ToadDeath, -19, s => Croak(s) + 0.6 * Crunch(s)) { Takes = 2 },
        new(Sounds.GiantRoar, -15, s => Roar(s, 1.6, pitch: 1)),
        new(Sounds.GiantIdle, -21, s => Roar(s, 1.1, pitch: 0.7).Filtered(Pass.Low, 900)),
        new(Sounds.GiantDamage, -18, s => Roar(s, 0.45, s.Between(1.1, 1.4))) { Takes = 2, CountMax = 1 },
        new(Sounds.GiantDeath, -14, s => Roar(s, 2.4, pitch: 1.15)),
        new(Sounds.GiantStep, -17, s => Step(s, 0.12)) { Takes = 2 },
        new(Sounds.GiantDieFall, -13, s => Step(s, 0.3) + 0.6 * DestructionSounds.Collapse(s, 1.4)),
        new(Sounds.DestroyRoar, -15, s => Roar(s, 1.9, pitch: 0.85)),
        new(Sounds.DestroyDamage, -18, s => Roar(s, 0.5, s.Between(0.95, 1.2))) { Takes = 2, CountMax = 1 },
        new(Sounds.DestroyDeath, -14, s => Roar(s, 2.6, pitch: 0.95)),
        new(Sounds.ToyMonsterGreeting, -17, s => Toy.Cry(s, 0.9, "eeoou", 260, 340, 200, 280).Saturated(2).InRoom(0.9, 0.4)),
        new(Sounds.ToyMonsterDamage, -19, s => Toy.Cry(s, 0.3, "iau", 420, s.Between(520, 640), 300).Saturated(2)) { Takes = 2 },
        new(Sounds.ToyMonsterDeath, -16, s => Toy.Cry(s, 1.8, "iaaou", 420, 620, 380, 200, 70).Saturated(3).InRoom(1.2, 0.5)),
        new(Sounds.ToyMonsterLaughShort, -18, s => Chant(s, 0.15, "aa", 380, 350, 310)),
        new(Sounds.ToyMonsterLaughLong, -18, s => Chant(s, 0.16, "aa", 360, 420, 400, 370, 340, 310, 280, 240)),
        new(Sounds.ToyMonsterSing, -19, s => Chant(s, 0.36, "ua", 392, 330, 440, 392, 330, 294, 262)),
        new(Sounds.ToyMonsterStep, -19, s => Step(s, 0.07) + 0.3 * Toy.Cry(s, 0.12, "ui", 700, 1000)) { Takes = 2 },
    ];

    public static Signal Grunt(Synth s)
    {
        var pitch = s.Between(150, 220);
        return Man.Cry(s, s.Between(0.16, 0.24), "au", pitch, 1.26 * pitch, 0.8 * pitch).Saturated(2);
    }

    private static Signal DeathCry(Synth s)
    {
        var pitch = s.Between(190, 320);
        var vowels = s.Between(0, 1) < 0.5 ? "uaao" : "eaou";
        return Man.Cry(s, s.Between(0.4, 0.7), vowels, pitch, 1.5 * pitch, 1.3 * pitch, 0.63 * pitch).Saturated(2).InRoom(0.4, 0.2);
    }

    private static Signal Roar(Synth s, double seconds, double pitch)
    {
        Signal Layer(double brightness, double rattle, double up) => new Throat(brightness) { Rattle = (0.8, rattle), Breath = 0.8 }
            .Cry(s, seconds, "oaau", 65 * up, 110 * up, 95 * up, 50 * up);

        return (Layer(0.65, 32, pitch) + 0.6 * Layer(0.8, 23, 1.5 * pitch)).Saturated(4).InRoom(1.2, 0.5);
    }

    private static Signal Groan(Synth s) => new Throat(0.85) { Rattle = (0.7, 27), Breath = 0.5 }
        .Cry(s, 0.8, "uaou", 110, s.Between(140, 180), 120, 65).Saturated(3).InRoom(0.4, 0.2);

    private static Signal Warble(Synth s) => new Throat(1.6) { Rattle = (0.9, 17) }
        .Cry(s, 0.55, "ieiu", 600, s.Between(1000, 1300), 500, 800, 250).Saturated(2).InRoom(0.5, 0.4);

    private static Signal Croak(Synth s) =>
        new Throat(0.8) { Rattle = (1, 38) }.Cry(s, 0.35, "oeo", 110, s.Between(160, 200), 80).Saturated(3);

    private static Signal PowerDown(Synth s, double pitch)
    {
        var motor = Oscillator.Modulated((pitch, 50, 0.2), ratio: 0.51, depth: 4, seconds: 0.7).Tremolo(30, 0.6).Held(attack: 0.005);
        return 0.6 * motor + 0.6 * s.Scatter(25, 0.5, () => s.Hiss(s.Between(2500, 6000), 0.003));
    }

    private static Signal Crunch(Synth s) =>
        (s.Scatter(16, 0.14, () => s.Rasp(s.Between(1200, 5000), 0.004, 3)) + 0.7 * s.Rasp((1500, 350, 0.04), 0.05, 3)).Saturated(2);

    private static Signal Step(Synth s, double decay) =>
        (s.Thump((110, 38, 0.04), decay) + s.Rumble((1200, 140, 0.04), 1.3 * decay)).Saturated(3).InRoom(0.9, 0.35);

    private static Signal Chant(Synth s, double beat, string vowels, params double[] pitches) => Signal
        .Sum(pitches.Select((pitch, i) => Toy.Cry(s, 0.85 * beat, vowels, 1.08 * pitch, pitch, 0.95 * pitch).After(i * beat)))
        .Saturated(2).InRoom(0.9, 0.4);
}
