/*
 * Finds the mode levels whose first chunk ships a lesson, plays each as a novice, and checks that
 * the lessons found in the scene also started. LessonWatch fills its sets frame by frame while the
 * player runs, so the results can be judged only once the whole play has been drawn out into a
 * list.
 */
using Vantors.Content;
using Vantors.Engine.Tweens;
using Vantors.Game.LevelContent.Chunks;
using Vantors.Game.Modes.Cover;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Tutorials;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>The lessons of chases and giants, in the levels that ship them.</summary>
public sealed class LessonsInPlayTests
{
    /// <summary>
    /// Levels count from 1 and the list from 0, hence level - 1. Only the first chunk is searched,
    /// so a lesson in a later chunk does not bring its level in.
    /// </summary>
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

        // Without this, a play in which no lesson was found would pass the next check, since an
        // empty set has nothing left to teach.
        Assert.NotEmpty(watch.Shipped);
        Assert.Empty(watch.Shipped.Except(watch.Taught));
        Assert.Equal(0, watch.Spared);
    }

    private static bool IsLesson(ChunkTransformData thing) => thing.Name.EndsWith("Lesson", StringComparison.Ordinal);

    private sealed class LessonWatch : IOnlooker
    {
        /// <summary>From the shot until the blast has thrown everybody.</summary>
        private const float BlastTime = 0.8f;

        public HashSet<TutorialType> Shipped { get; } = [];

        public HashSet<TutorialType> Taught { get; } = [];

        /// <summary>Those whom a barrel left alive after its lesson had promised to "blow them all up".</summary>
        public int Spared { get; private set; }

        public void Frame(Run run, Action step)
        {
            // The frame runs first, so that the scene is searched as that frame left it.
            step();
            foreach (var lesson in Scene.FindAll<BaseTutorial>())
            {
                Shipped.Add(lesson.Type);
                // Add is true only the first time, so the blast is watched once per play, however
                // many frames the lesson stays up.
                if (lesson.TutorialStarted && Taught.Add(lesson.Type) && lesson.Type == TutorialType.CoverModeExplosion)
                    WatchBlast(lesson);
            }
        }

        private void WatchBlast(BaseTutorial lesson)
        {
            // The list is fixed when the lesson starts, so chasers who turn up later are not
            // counted as spared.
            var crowd = CoverPatternController.Current.ReachLogic.Enemies.Where(chaser => chaser.Enemy.IsAlive).ToList();
            Assert.NotEmpty(crowd);

            // The game stands still until the shot.
            Tween.DelayedCall(BlastTime, CountSpared).BindTo(lesson);

            void CountSpared() => Spared = crowd.Count(chaser => chaser is { Exists: true, Enemy.IsAlive: true });
        }
    }
}
