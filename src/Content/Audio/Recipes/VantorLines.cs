using Vantors.Engine.Sound.Synthesis;
using Vantors.Game.Presentation.Audio;

namespace Vantors.Content.Audio.Recipes;

/// <summary>The taunts of the Vantor, in a growled language of his own: each mood has its length, its pace and its melody.</summary>
internal static class VantorLines
{
    private const string Vowels = "aeiou";

    private static readonly Throat Growl = new(0.85) { Rattle = (0.45, 55), Breath = 0.35 };

    private static readonly Mood[] Moods =
    [
        new("Appear", Lines: 3, Syllables: 5, Pace: 0.2, FirstPitch: 95, LastPitch: 140),
        new("Start", Lines: 7, Syllables: 4, Pace: 0.17, FirstPitch: 120, LastPitch: 150),
        new("InGame", Lines: 10, Syllables: 4, Pace: 0.15, FirstPitch: 135, LastPitch: 105),
        new("GetDamage", Lines: 9, Syllables: 2, Pace: 0.13, FirstPitch: 210, LastPitch: 150),
        new("Win", Lines: 7, Syllables: 5, Pace: 0.14, FirstPitch: 180, LastPitch: 110),
        new("Lose", Lines: 8, Syllables: 3, Pace: 0.28, FirstPitch: 170, LastPitch: 75),
    ];

    public static IEnumerable<SoundRecipe> All => Moods
        .SelectMany(mood => Enumerable.Range(1, mood.Lines).Select(number => Line($"Vantor{mood.Name}{number}", mood)))
        .Append(Line(Sounds.VantorInGame23, Moods.Single(mood => mood.Name == "InGame")));

    private static SoundRecipe Line(string name, Mood mood) => new(name, -17, s => Speak(s, mood)) { CountMax = 1 };

    private static Signal Speak(Synth s, Mood mood)
    {
        var syllables = new List<Signal>();
        var start = 0.0;
        for (var i = 0; i < mood.Syllables; i++)
        {
            var seconds = mood.Pace * s.Between(0.7, 1.3) * (i == mood.Syllables - 1 ? 2 : 1);
            var pitch = double.Lerp(mood.FirstPitch, mood.LastPitch, i / (mood.Syllables - 1.0)) * s.Between(0.88, 1.12);
            var consonant = 0.35 * s.Rasp(s.Between(1200, 5000), 0.012, resonance: 2);
            var vowel = Growl.Cry(s, seconds, $"{AnyVowel(s)}{AnyVowel(s)}", pitch, 1.12 * pitch, 0.85 * pitch);
            syllables.Add((consonant + vowel.After(0.02)).After(start));
            start += seconds + 0.03;
        }

        return Signal.Sum(syllables).Saturated(3).InRoom(0.6, 0.3);
    }

    private static char AnyVowel(Synth s) => Vowels[(int)s.Between(0, Vowels.Length)];

    private sealed record Mood(string Name, int Lines, int Syllables, double Pace, double FirstPitch, double LastPitch);
}
