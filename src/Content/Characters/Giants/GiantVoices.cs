using Vantors.Game.Presentation.Audio;
using Vantors.Game.Skins.Giants;
using static Vantors.Game.Skins.Giants.BossSkinEffectSoundType;

namespace Vantors.Content.Characters.Giants;

/// <summary>What each kind of giant sounds like.</summary>
internal static class GiantVoices
{
    private static BossSkinSound[] Weight => [new(Step, Sounds.GiantStep), new(DieFall, Sounds.GiantDieFall)];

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

    /// <summary>The one that talks has other taunts in each fight.</summary>
    public static BossSkinSound[] Vantor() =>
    [
        .. Weight,
        new(Appear, AnyLine("Appear", 3)),
        new(Greeting, AnyLine("Start", 7)),
        new(Idle, AnyLine("InGame", 10)),
        new(LaughingShort, Sounds.VantorInGame23),
        new(Roar, Sounds.GiantRoar),
        new(DamageRoar, AnyLine("GetDamage", 9), Sounds.GiantRoar),
        new(BossVictory, AnyLine("Win", 7)),
        new(Kill, AnyLine("Lose", 8), Sounds.GiantRoar),
    ];

    private static string AnyLine(string mood, int count) => $"Vantor{mood}{Rand.Range(1, count + 1)}";
}
