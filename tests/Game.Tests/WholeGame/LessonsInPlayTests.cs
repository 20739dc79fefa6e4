using Vantors.Content;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Tutorials;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>The lessons of chases and giants, in the levels that ship them.</summary>
public sealed class LessonsInPlayTests
{
    public static TheoryData<int> TeachingLevels =>
    [
        .. from level in PlaythroughTests.ModeLevels.Select(row => row.Data)
           let chunk = ChunkFile.KeyOf(PlaythroughTests.Shipped[level - 1].Chunks[0])
           where ChunkFile.Read(File.ReadAllBytes(Path.Combine(GameContent.Root, chunk))).Objects.Any(IsLesson)
           select level,
    ];

    [Theory]
    [MemberData(nameof(TeachingLevels))]
    public void Every_lesson_comes_up_when_a_beginner_first_wins_its_level(int level)
    {
        var settings = new PlaySettings { From = level, Skill = Skill.Novice, FramesPerSecond = 30 };
        using var rig = new Rig(settings);
        var watch = new LessonWatch();
        rig.Add(watch);

        Assert.NotEmpty(new ScriptedPlayer(rig, settings).Play().ToList());

        Assert.NotEmpty(watch.Shipped);
        Assert.Empty(watch.Shipped.Except(watch.Taught));
    }

    private static bool IsLesson(ChunkTransformData thing) => thing.Name.EndsWith("Lesson", StringComparison.Ordinal);

    private sealed class LessonWatch : IOnlooker
    {
        public HashSet<TutorialType> Shipped { get; } = [];

        public HashSet<TutorialType> Taught { get; } = [];

        public void Frame(Run run, Action step)
        {
            step();
            foreach (var lesson in Scene.FindAll<BaseTutorial>())
            {
                Shipped.Add(lesson.Type);
                if (lesson.TutorialStarted)
                    Taught.Add(lesson.Type);
            }
        }
    }
}
