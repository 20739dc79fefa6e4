using Vantors.Game.LevelContent.Tables;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Results;
using Vantors.Workbench;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>What the scripted player meets and does between the shipped levels.</summary>
public sealed class BetweenLevelsTests
{
    private static readonly UIScreens[] Wardrobes = [UIScreens.GunsScreen, UIScreens.CharactersScreen, UIScreens.HelicopterCustomiseScreen];

    [Fact]
    public void The_player_visits_every_wardrobe_early_buys_guns_and_both_takes_and_declines()
    {
        var settings = new PlaySettings { Count = 30, Seed = 3, FramesPerSecond = 30 };
        var diary = new Diary();
        using var rig = new Rig(settings);
        rig.Add(diary);

        Assert.DoesNotContain(new ScriptedPlayer(rig, settings).Play().ToList(), attempt => attempt.Result == Outcome.Stuck);

        rig.AssertNoErrors();
        Assert.All(Wardrobes, wardrobe => Assert.InRange(diary.Screens[wardrobe].Min(), 2, 10));
        Assert.NotEmpty(diary.Screens[UIScreens.BuyBoosterScreen]);
        Assert.NotEmpty(diary.Screens[UIScreens.BonusLevelScreen]);
        Assert.True(diary.HasDeclinedPrize && Var.GetOwnedCharacters()!.Length > 3);
        Assert.True(Var.GetOwnedWeapons()!.Length > 5);
    }

    [Fact]
    public void Every_bonus_level_is_offered_by_a_level_and_can_be_won()
    {
        using var data = new ScratchFolder();
        File.WriteAllText(Path.Combine(data.Path, "game_settings.json"), """{ "free_bonus_level": 1 }""");
        var levels = LevelsWithABonus();
        Assert.True(levels.Count >= 3);

        Assert.All(levels, level =>
        {
            var (settings, diary) = (new PlaySettings { From = level, DataFolder = data.Path, FramesPerSecond = 30 }, new Diary());
            using var rig = new Rig(settings);
            rig.Add(diary);
            new ScriptedPlayer(rig, settings).Play().Last().AssertWon();
            Assert.Equal([level], diary.BonusLevels);
            rig.AssertNoErrors();
        });
    }

    private static List<int> LevelsWithABonus()
    {
        using var rig = new Rig(new PlaySettings());
        rig.StepToFirstLevel();
        var levels = Enumerable.Range(1, Data.Configs.BossEventConfig.Levels.Count);
        return [.. levels.Where(level => BonusLevelsConfigWrapper.GetBonusLevel(Var.CurrentLevel = level) is not null)];
    }

    private sealed class Diary : IOnlooker
    {
        /// <summary>For each screen, the levels at which it was shown.</summary>
        public Dictionary<UIScreens, HashSet<int>> Screens { get; } =
            Enum.GetValues<UIScreens>().ToDictionary(screen => screen, _ => new HashSet<int>());

        public HashSet<int> BonusLevels { get; } = [];

        public bool HasDeclinedPrize { get; private set; }

        public void Frame(Run run, Action step)
        {
            step();
            if (Time.FrameCount % 10 != 0)
                return;

            Scene.FindAll<BaseScreen>().ForEach(screen => Screens[screen.GetScreenType()].Add(Var.CurrentLevel));
            HasDeclinedPrize |= Var.GetSkipCharacters().Length + Var.GetSkipHelicopters().Length > 0;
            if (Scene.FindFirst<WinScreen>() is { Header.HeaderSpecial.ActiveSelf: true })
                BonusLevels.Add(Var.CurrentLevel - 1);
        }
    }
}
