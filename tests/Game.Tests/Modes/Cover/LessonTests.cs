/*
 * Plays short streets with a lesson on them, which halts the player until a certain target is
 * shot. Lessons gives each tutorial its street and a check that the target was hit. The tests
 * cover the ways out of a lesson: the right shot, a target that is gone or out of reach, and a
 * deed done before the lesson was met. Completion is saved only when the game is over, so it is
 * read both before and after that.
 */
using Vantors.Content.ChunkSources;
using Vantors.Engine.Cameras;
using Vantors.Engine.Input;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.ChunkElements.Breakables;
using Vantors.Game.ChunkElements.Panes;
using Vantors.Game.LevelFlow;
using Vantors.Game.Modes.Cover.Obstacles;
using Vantors.Game.Presentation;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.Modes.Cover;

public sealed class LessonTests : StreetTest
{
    /// <summary>
    /// One enemy, set off at 12 m and so before the lesson at 16 m.
    /// </summary>
    private const string Chaser = """[12, [8, 0], 1]""";
    private const string ChaserLesson = """["ChaserLesson", 16]""";
    private const string BarrelLesson = """["Barrel", 14, 0, 3], ["BarrelLesson", 19]""";

    /// <summary>
    /// The checks are functions because they must look at the chunk in play, which is not there yet
    /// when this table is filled.
    /// </summary>
    private static readonly Dictionary<TutorialType, (string Along, Func<bool> IsShot)> Lessons = new()
    {
        [TutorialType.CoverModeKillEnemy] = (ChaserLesson, () => Chunk.KilledEnemies == 1),
        [TutorialType.CoverModeExplosion] = (BarrelLesson, () => Only<Explosive>().IsDestroyed),
        [TutorialType.CoverModeBrokeGlass] =
            ("""["GlassFloor", 14, 0.1, 0], ["GlassLesson", 19]""", () => Only<GlassDestroyer>().IsBroken),
        [TutorialType.CoverModeCrushing] = ("""["Barrel", 14, 0, 3], ["CrushingLesson", 19]""", () => Only<Explosive>().IsDestroyed),
        [TutorialType.CoverModeObstacle] = ("""["Drawbridge", 26], ["ButtonLesson", 19]""", () => Only<ObstacleLogicBase>().IsFinished),
        [TutorialType.HitHandler] = ("""["FallingWaterTower", 17], ["SwitchLesson", 19]""", () => Only<HitHandler>().IsUsed),
    };

    /// <summary>
    /// Six lessons under two aim schemes make 12 runs.
    /// </summary>
    public static MatrixTheoryData<TutorialType, bool> KindsAndSchemes => new([.. Lessons.Keys], [false, true]);

    private static Vector2 Beside => Display.Size * new Vector2(0.1f);

    [Theory]
    [MemberData(nameof(KindsAndSchemes))]
    public void Only_a_shot_at_its_target_ends_a_lesson_which_is_saved_with_the_win(TutorialType kind, bool dragsCursor)
    {
        Settings.aim_autoshoot = dragsCursor ? 1 : 0;
        PlayStreet(Lessons[kind].Along, kind == TutorialType.CoverModeKillEnemy ? Chaser : "");
        var hand = new Hand(new QueuedInput());
        hand.BeginLevel();
        // Shoots wide until the lesson begins; the second condition ends the loop if the chase
        // stops without one.
        for (; !IsTeaching && Chase.IsStarted; Step())
            hand.FireAt(Beside, isContinuous: false);
        // Read as the lesson begins, before the view has narrowed, to be the full width for the
        // checks below.
        var wide = View.FieldOfView;

        for (var frame = 0; frame < 70; frame++, Step())
            hand.FireAt(Beside, isContinuous: false);
        // After 70 frames of shots beside the target the lesson must still be on.
        Assert.True(IsTeaching && !Lessons[kind].IsShot());
        hand.LetGo();
        Step(2);
        var isDragShown = Scene.FindFirst<TutorialAimCursor>()?.TutorialObject.ActiveSelf ?? false;
        Assert.Equal((!dragsCursor, dragsCursor), (Shown<TutorialMessage>().AimTutorial.ActiveSelf, isDragShown));
        // The lesson narrows the view to 85 percent, so 60 degrees would become 51.
        Assert.Equal(wide * 0.85f, View.FieldOfView, tolerance: 0.5f);

        // The target is projected anew in each frame, since the same world point moves on the
        // screen as the view changes.
        for (var frame = 0; frame < 60 && IsTeaching; frame++, Step())
            hand.FireAt(View.WorldToScreen(Shown<TutorialMessage>().Point!.Value).XY, isContinuous: false);
        hand.LetGo();
        StepUntil(() => Lessons[kind].IsShot() && !IsShown(UIScreens.TutorialMessage), atMostSeconds: 3);
        StepFor(1.5f);
        Assert.Equal(wide, View.FieldOfView, tolerance: 0.5f);
        // The hit ends the lesson but does not save it; that comes with the end of the game.
        Assert.False(Var.IsTutorialComplete(kind));

        StepUntil(() => !Data.LevelState.GameStarted);
        Assert.True(Var.IsTutorialComplete(kind));
    }

    [Theory]
    [InlineData(ChaserLesson, TutorialType.CoverModeKillEnemy)]
    [InlineData(BarrelLesson, TutorialType.CoverModeExplosion)]
    public void A_player_who_has_done_it_unasked_is_not_stopped(string along, TutorialType kind)
    {
        PlayStreet($"""["Barrel", 24, 0, 3], {along}""", Chaser);
        StepUntil(() => Chunk.ReachLogic.Enemies is [{ Enemy.IsAlive: true }]);
        Chunk.ReachLogic.Enemies[0].Enemy.SetFullDamage(DamageCause.Shot);
        // The barrel lesson's street has two barrels, and its own, at 14 m, is listed last. On the
        // chaser's street this is the only one.
        Chunk.Object.GetAllInChildren<Explosive>()[^1].IsDestroyed = true;

        // If the lesson did begin, the wait would end here with the tutorial not yet saved, and
        // the assertion would fail.
        StepUntil(() => IsTeaching || !Data.LevelState.GameStarted);

        Assert.True(Var.IsTutorialComplete(kind));
    }

    [Theory]
    [InlineData("target goes")]
    [InlineData("window narrows")]
    public void A_lesson_whose_shot_can_no_longer_be_made_lets_the_run_go_on(string mishap)
    {
        PlayStreet(BarrelLesson);
        StepUntil(() => IsTeaching);
        for (var i = 0; i < 2; i++, StepFor(0.6f))
            Controls.Queue.PressBack();
        Assert.True(IsTeaching && !PauseLogic.IsGamePaused);

        // Either way the shot is lost: the barrel is gone, or the window is only 20 wide and 900
        // high.
        if (mishap == "target goes")
            Only<Explosive>().IsDestroyed = true;
        else
            Display.Resize(20, 900);
        StepFor(0.5f);

        Assert.True(Time.Scale > 0 && !IsShown(UIScreens.TutorialMessage));
    }

    [Theory]
    [InlineData("ChaserLesson")]
    [InlineData("BarrelLesson")]
    [InlineData("GlassLesson")]
    [InlineData("ButtonLesson")]
    [InlineData("SwitchLesson")]
    public void A_lesson_with_nothing_to_point_at_does_not_compile(string lesson)
    {
        // The streets have no target on them, and the wave starts at 30 m, past the lesson at 19
        // m, so the chaser lesson finds no enemy either.
        var mistake = Assert.Throws<SourceException>(() => UseStreet($"""["{lesson}", 19]""", waves: """[30, "behind", 1]"""));

        Assert.Contains($"{lesson} has nothing to point at", mistake.Message);
    }

    /// <summary>
    /// Inactive objects count too, and the index throws if there is no match.
    /// </summary>
    private static T Only<T>() where T : Behaviour => Chunk.Object.GetAllInChildren<T>(includeInactive: true)[0];
}
