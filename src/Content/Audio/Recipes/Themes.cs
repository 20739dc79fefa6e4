using Vantors.Game.Presentation.Audio;

namespace Vantors.Content.Audio.Recipes;

/// <summary>The music.</summary>
internal static class Themes
{
    private static readonly string[] Heroic = ["4--4--2-0-1-2---", "2--1--0-------..", "4--4--2-0-1-2---", "4--5--7-------.."];
    private static readonly string[] Urgent = ["0-0.2-0.4--3--2-", "0-0.2-0.1-----..", "0-0.2-0.4--5--4-", "7--4--2-4-----.."];
    private static readonly string[] Looming = ["0-----1-2-------", "4---3---2---1---", "0-----1-2-------", "4---5---4-----.."];
    private static readonly string[] Restless = ["7.7.4.7.6-4-2-4-", "0--2--4-------..", "7.7.4.7.8-7-6-4-", "2--1--0-------.."];

    public static SoundRecipe[] All =>
    [
        Theme(Sounds.MainTheme, new(120, Root: 36, [0, -2, 2, -1, 0, -2, 3, 4], Heroic) { IntroBars = 4 }),
        Theme(Sounds.GiantMainTheme, new(100, Root: 34, [0, 0, -2, -3], Looming)),
        Theme(Sounds.BossModeRandomMainTheme, new(140, Root: 38, [0, -1, -2, -1], Heroic)),
        Theme(Sounds.BossMainTheme1, new(144, Root: 38, [0, 0, -2, -3], Urgent)),
        Theme(Sounds.BossMainTheme2, new(138, Root: 36, [0, 3, -2, 4], Restless)),
        Theme(Sounds.BossMainTheme3, new(150, Root: 40, [0, -1, -2, -3], Looming)),
        Theme(Sounds.BossMainTheme4, new(132, Root: 35, [0, 2, 3, 4], Urgent)),
        Theme(Sounds.BossMainTheme5, new(146, Root: 37, [0, -2, 0, -1], Restless)),
        Theme(Sounds.BossMainTheme6, new(128, Root: 33, [0, 3, 0, 4], Looming)),
        Theme(Sounds.BossMainTheme7, new(156, Root: 39, [0, -2, -4, -3], Urgent)),
        Theme(Sounds.BossMainTheme8, new(142, Root: 41, [0, -3, -2, -1], Restless)),
    ];

    private static SoundRecipe Theme(string name, Tune tune) => new(name, -20, tune.Play) { Bus = SoundBus.Theme, CountMax = 0 };
}
