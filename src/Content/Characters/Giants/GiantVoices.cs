/*
 * Lists, for each kind of giant, which sound belongs to which occasion and which other sounds it
 * cuts short. A Giant names one of these methods as its Voice, and GiantFrame calls it once as it
 * builds a skin. Most lists are fixed; the talking giant's is put together from numbered lines and
 * shuffled at each call.
 */
using Vantors.Game.Presentation.Audio;
using Vantors.Game.Skins.Giants;
using static Vantors.Game.Skins.Giants.BossSkinEffectSoundType;

namespace Vantors.Content.Characters.Giants;

/// <summary>What each kind of giant sounds like.</summary>
internal static class GiantVoices
{
    /// <summary>
    /// The heavy step and fall that several giants share. Every read makes a new array.
    /// </summary>
    private static BossSkinSound[] Weight => [new(Step, Sounds.GiantStep), new(DieFall, Sounds.GiantDieFall)];

    /// <summary>
    /// The first sound of an entry is the one to play, and those after it are cut short: a greeting
    /// roar ends the idle growl.
    /// </summary>
    public static BossSkinSound[] Brute() =>
    [
        .. Weight,
        new(Appear, Sounds.GiantIdle),
        new(Idle, Sounds.GiantIdle),
        new(Greeting, Sounds.GiantRoar, Sounds.GiantIdle),
        new(Roar, Sounds.GiantRoar, Sounds.GiantIdle),
        new(DamageRoar, Sounds.GiantDamage, Sounds.GiantIdle, Sounds.GiantRoar),
        new(BossVictory, Sounds.GiantRoar),
        new(Kill, Sounds.GiantDeath, Sounds.GiantRoar, Sounds.GiantDamage),
    ];

    public static BossSkinSound[] Beast() =>
    [
        .. Weight,
        new(Roar, Sounds.DestroyRoar),
        new(DamageRoar, Sounds.DestroyDamage, Sounds.DestroyRoar),
        new(BossVictory, Sounds.DestroyRoar),
        new(Kill, Sounds.DestroyDeath, Sounds.DestroyRoar, Sounds.DestroyDamage),
    ];

    /// <summary>
    /// Lighter steps than Weight has, so the list spells out both entries and keeps just the
    /// giant's fall.
    /// </summary>
    public static BossSkinSound[] Toy() =>
    [
        new(Step, Sounds.ToyMonsterStep),
        new(DieFall, Sounds.GiantDieFall),
        new(Idle, Sounds.ToyMonsterSing),
        new(Greeting, Sounds.ToyMonsterGreeting),
        new(Roar, Sounds.ToyMonsterGreeting, Sounds.ToyMonsterSing),
        new(DamageRoar, Sounds.ToyMonsterDamage, Sounds.ToyMonsterSing, Sounds.ToyMonsterLaughShort),
        new(LaughingShort, Sounds.ToyMonsterLaughShort),
        new(LaughingLong, Sounds.ToyMonsterLaughLong),
        new(Kill, Sounds.ToyMonsterDeath, Sounds.ToyMonsterSing, Sounds.ToyMonsterGreeting, Sounds.ToyMonsterDamage),
    ];

    /// <summary>The one that talks. He goes through his lines before he repeats one, and each cuts the one before short.</summary>
    public static BossSkinSound[] Vantor()
    {
        // Ten greetings, 3 + 7, and eleven taunts, numbers 1 to 10 and one more.
        var (greetings, taunts) = (Lines("Appear", 3).Concat(Lines("Start", 7)), Lines("InGame", 10).Append(Sounds.VantorInGame23));
        (BossSkinEffectSoundType Occasion, IEnumerable<string> Lines)[] speech =
        [
            (Greeting, greetings),
            (Idle, taunts),
            (Roar, taunts),
            (LaughingShort, taunts),
            (DamageRoar, Lines("GetDamage", 9)),
            (BossVictory, Lines("Win", 7)),
            (Kill, Lines("Lose", 8)),
        ];
        // Taunts serve three occasions, so Distinct keeps each name once: 10 + 11 + 9 + 7 + 8 = 45
        // lines. ToList saves running the query again for every entry below.
        var all = speech.SelectMany(part => part.Lines).Distinct().ToList();
        // One entry for each pair of occasion and line, 67 in all, as the taunts count three
        // times. Each silences the idle growl and every line but itself.
        BossSkinSound[] spoken =
        [
            .. from part in speech
            from line in part.Lines
            select new BossSkinSound(part.Occasion, line, [Sounds.GiantIdle, .. all.Where(other => other != line)]),
        ];

        // Not the run's generator: what is said must not change how the fight goes.
        Random.Shared.Shuffle(spoken);
        // Only the spoken entries are shuffled; steps, fall and appearance stay in front.
        return [.. Weight, new(Appear, Sounds.GiantIdle), .. spoken];
    }

    /// <summary>
    /// Numbers start at 1: "Win" with 7 gives VantorWin1 to VantorWin7. The count has to match the
    /// sounds that exist under these names.
    /// </summary>
    private static IEnumerable<string> Lines(string mood, int count) =>
        Enumerable.Range(1, count).Select(number => $"Vantor{mood}{number}");
}
