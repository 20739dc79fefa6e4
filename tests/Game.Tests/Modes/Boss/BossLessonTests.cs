/*
 * Plays the boss level's lessons against a real fight and checks when each one counts as learned.
 * The Lessons table gives each kind its chunk and a test of whether its target is shot, and the
 * theory runs one flow over all of them: wait for the message, shoot at the point it shows, then
 * win. Completion is read twice, since it must be saved by the win and not by the shot. The last
 * test reloads the scene under a waiting lesson.
 */
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Boss.Helicopter;
using Vantors.Game.Presentation;
using Vantors.Game.Startup;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.Modes.Boss;

public sealed class BossLessonTests : ArenaTest
{
    private const string Throw = """ "acts": [[4.5, "Rotate"], [6, "ThrowCar"]] """;
    private const string DebrisLesson = """["DebrisLesson", { "when": 6 }]""";

    /// <summary>
    /// IsShot reads the scene anew at each call. For the explosion a missing sphere counts as shot
    /// too, because null is not false.
    /// </summary>
    private static readonly Dictionary<TutorialType, (string Arena, string Children, Func<bool> IsShot)> Lessons = new()
    {
        [TutorialType.BossModeKillEnemy] = ("", """["HeadLesson", { "when": 5 }]""", () => Giant.CurrentHealth < Giant.MaxHealth),
        [TutorialType.BossModeExplosion] =
            ("", """["GasSphere", 4, 0, 5], ["BlastLesson", { "when": 5 }]""", () => Scene.FindFirst<Explosive>()?.IsDestroyed != false),
        [TutorialType.BossModeDebris] = (Throw, DebrisLesson, () => Scene.FindFirst<IDebris>() is null),
    };

    public static MatrixTheoryData<TutorialType, bool> KindsAndSchemes => new([.. Lessons.Keys], [false, true]);

    [Theory]
    [MemberData(nameof(KindsAndSchemes))]
    public void A_lesson_holds_the_fight_until_its_target_is_shot_and_is_saved_with_the_win(TutorialType kind, bool dragsCursor)
    {
        Settings.aim_autoshoot = dragsCursor ? 1 : 0;
        var (arena, children, isShot) = Lessons[kind];
        PlayArena(arena, children);
        var hand = new Hand(new QueuedInput());
        hand.BeginLevel();
        // The kill lesson is left out because its IsShot compares health with the maximum: one
        // scratch would make its target look shot already.
        if (kind != TutorialType.BossModeKillEnemy)
            Scratch();
        StepUntil(() => IsTeaching);
        StepFor(1.5f);
        Assert.True(IsTeaching && !isShot());

        // The point is read again for each frame, as the target moves in the picture. Sixty frames
        // are the limit, and the loop stops as soon as the lesson does.
        for (var frame = 0; frame < 60 && IsTeaching; frame++, Step())
            hand.FireAt(Data.SceneLinks.MainCamera.WorldToScreen(Shown<TutorialMessage>().Point!.Value).XY, isContinuous: false);
        hand.LetGo();
        StepUntil(() => isShot() && !IsShown(UIScreens.TutorialMessage), atMostSeconds: 6);
        // The lesson is over and the fight goes on, yet nothing is saved until the giant dies
        // below.
        Assert.Equal((true, false), (Fight.IsStarted, Var.IsTutorialComplete(kind)));

        Giant.SetFullDamage(DamageCause.Other);
        Assert.True(Var.IsTutorialComplete(kind));
    }

    [Fact]
    public void A_debris_lesson_that_is_still_waiting_ends_with_its_scene()
    {
        PlayArena(Throw, DebrisLesson);
        StepFor(2.2f);

        LevelSceneLoader.LoadCurrentLevel();
        StepToNextScene();
        StepFor(5);
        // Sent by hand in the new scene: a lesson still listening from the old one would save
        // itself here.
        EventBus.Dispatch(new LevelWinEvent());

        Assert.False(IsShown(UIScreens.TutorialMessage) || Var.IsTutorialComplete(TutorialType.BossModeDebris));
    }
}
