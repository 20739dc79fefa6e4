/*
 * Checks when a tutorial lesson appears, what ends it, and when it is saved as complete. Teach
 * hangs a lesson on the current pattern and steps until it can show, after which clicks, pauses or
 * mishaps follow. A lesson holds back the game's time, so the tests also look for full speed once
 * it is over. The last two tests use DrivenTutorial and HastyLogic to run the logic by hand while
 * screens are still loading.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Input;
using Vantors.Game.Characters;
using Vantors.Game.ChunkElements;
using Vantors.Game.LevelFlow;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Tutorials;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Workbench.Playing;

namespace Vantors.Game.Tests.Presentation;

public sealed class TutorialTests : FightTest
{
    /// <summary>
    /// Long enough for a lesson to accept a click; one made right after it appears is ignored.
    /// </summary>
    private const float ReadingTime = 1.5f;

    [Fact]
    public void Only_a_shot_at_the_enemy_ends_the_first_lesson_which_is_saved_with_the_win()
    {
        StartFight();
        Teach(TutorialType.KillEnemy, Guard.Object);
        // Armored is the wrong target: the click must neither end the lesson nor hurt him, which
        // his full health confirms below.
        ClickAt(Armored.Center);
        Assert.True(IsTeaching);

        ClickAt(Guard.Center);
        Assert.True(IsTeaching, "The lesson is gone before anybody can have read it.");
        StepFor(ReadingTime);
        ClickAt(Guard.Center);
        StepUntil(() => Guard.IsKilled, 1);
        Assert.Equal(Armored.MaxHealth, Armored.CurrentHealth);
        Assert.False(Var.IsTutorialComplete(TutorialType.KillEnemy));

        // This lesson is not saved when it ends, but once the chunk is cleared and the level won.
        ClearChunk();
        StepUntil(() => Var.IsTutorialComplete(TutorialType.KillEnemy), 10);
    }

    [Theory]
    [InlineData("clicks")]
    [InlineData("holds the button")]
    [InlineData("drags the cursor")]
    public void A_lesson_can_be_read_whatever_the_hand_was_doing(string habit)
    {
        Settings.aim_autoshoot = habit == "drags the cursor" ? 1 : 0;
        GlobalSettings.HoldShoot = true;
        StartFight();
        var hand = new Hand(new QueuedInput());
        hand.BeginLevel();
        // The hand is already firing, away from the enemy, when the lesson appears, so that old
        // press must not count as an answer to it.
        hand.FireAt(Display.Size * 0.2f, isContinuous: true);
        Teach(TutorialType.KillEnemy, Guard.Object);

        ShootFor(1.3f);
        Assert.True(IsTeaching);
        ShootFor(0.7f);
        // After 2 s in all, clicking and dragging have ended the lesson. A button held since
        // before it appeared has not, because no new press was made.
        Assert.Equal(habit == "holds the button", IsTeaching);

        // Letting go for two frames makes the next shot a fresh press, which also ends the lesson
        // for the held button.
        hand.LetGo();
        Step(2);
        ShootFor(0.3f);
        Assert.True(!IsTeaching && Guard.IsKilled);

        void ShootFor(float seconds)
        {
            // Measured in unscaled time, because the lesson changes the time scale. The aim is
            // worked out anew each frame, and Step is the loop's advance, so every shot gets a
            // frame of its own.
            for (var end = Time.UnscaledNow + seconds; Time.UnscaledNow < end; Step())
                hand.FireAt(View.WorldToScreen(Guard.Center).XY, isContinuous: habit != "clicks");
        }
    }

    [Fact]
    public void Any_click_ends_the_lesson_of_the_barrel_which_is_saved_at_once()
    {
        StartFight();
        Teach(TutorialType.Explosion, Guard.Object.AddChild("Barrel").Add<Explosive>().Object);
        // Three units below the enemy, to show that this lesson does not care where the click
        // lands.
        ClickAt(Guard.Center + Vector3.Down * 3);
        Assert.True(IsTeaching);

        StepFor(ReadingTime);
        ClickAt(Guard.Center + Vector3.Down * 3);
        // No win comes before this check, unlike in the lesson about killing an enemy: this one is
        // saved as it ends.
        Assert.True(IsAtFullSpeed && Var.IsTutorialComplete(TutorialType.Explosion));
    }

    [Fact]
    public void An_enemy_that_survives_a_hit_must_be_shot_again_also_after_a_pause()
    {
        StartFight();
        Game.CurrentPattern.Object.AddChild("Lesson").Add<ArmoredTutorial>();
        Step();
        // One point of damage leaves the enemy alive, and such a hit must not finish the lesson.
        Armored.SetDamage(1, DamageCause.Other);
        // The first press pauses and the second resumes, so the lesson has to survive both
        // changes.
        for (var i = 0; i < 2; i++)
        {
            Controls.Queue.PressBack();
            StepFor(0.6f);
        }

        StepFor(ReadingTime);
        ClickAt(Guard.Center);
        Assert.True(IsTeaching);
        ClickAt(Armored.Center);
        Assert.True(!IsTeaching && Var.IsTutorialComplete(TutorialType.Armored));
    }

    [Fact]
    public void A_lesson_waits_while_its_target_is_hidden()
    {
        StartFight();
        // The wall stands 30% of the way from the enemy to the camera and so blocks the line of
        // sight.
        var wall = new SceneObject("Wall") { Layer = Layers.Hard, Position = Vector3.Lerp(Guard.Center, View.Object.Position, 0.3f) };
        wall.Add(new BoxCollider { Size = new Vector3(2) });
        Teach(TutorialType.KillEnemy, Guard.Object);
        Assert.False(IsTeaching);

        wall.Destroy();
        // Nothing is taught again here: the lesson that was held back has to start by itself once
        // the view is clear.
        Step(4);
        Assert.True(IsTeaching);
    }

    [Theory]
    [InlineData("no template")]
    [InlineData("target dies")]
    [InlineData("target leaves the view")]
    [InlineData("game ends")]
    public void A_lesson_that_cannot_be_finished_lets_the_game_run_on_and_is_not_saved(string mishap)
    {
        StartFight();
        if (mishap == "no template")
            Catalog.Remove("Screens/TutorialMessage");
        Teach(TutorialType.KillEnemy, Armored.Object);
        // Without its template the lesson never shows and one error is logged. In the other cases
        // it is running without errors, so the mishap strikes in the middle of it.
        Assert.Equal(mishap == "no template" ? (false, 1) : (true, 0), (IsTeaching, TakeErrors().Count));

        if (mishap == "target dies")
            Armored.SetFullDamage(DamageCause.Other);
        else if (mishap == "target leaves the view")
            Armored.Object.Position = View.ScreenToWorld(Display.Size * 2, 10);
        else if (mishap == "game ends")
            Data.LevelState.DeInitGame();
        Step(3);
        // A win is what saves a finished lesson of this type, so one that was given up must not be
        // saved by it.
        EventBus.Dispatch(new LevelWinEvent());
        Assert.True(IsAtFullSpeed && !IsShown(UIScreens.TutorialMessage) && !Var.IsTutorialComplete(TutorialType.KillEnemy));
    }

    [Fact]
    public void A_logic_may_end_its_lesson_as_soon_as_it_has_started()
    {
        StartFight();
        Catalog.Latency = _ => 4;
        var logic = new HastyLogic();
        new SceneObject("Lesson").Add(new DrivenTutorial(logic) { Type = TutorialType.HitHandler });
        // The lesson needs a frame to take up the logic before the test may start that by hand.
        Step();
        Finish(logic.StartTutorial());
        StepFor(0.5f);
        Assert.True(IsAtFullSpeed && Var.IsTutorialComplete(TutorialType.HitHandler));
    }

    [Fact]
    public void A_lesson_that_is_given_up_while_its_screens_load_leaves_neither_open()
    {
        StartFight();
        Catalog.Latency = _ => 4;
        var logic = new HastyLogic();
        var lesson = new SceneObject("Lesson").Add(new DrivenTutorial(logic) { Type = TutorialType.HitHandler });
        Step();
        // The task is kept and not yet finished, so that the lesson can be completed while its
        // screens are loading.
        var opening = logic.OpenScreens();
        StepUntil(() => IsTeaching);

        lesson.CompleteTutorial(restoreTime: true, waitForWin: true);
        // The loading runs to its end after the lesson is over; a screen that arrives this late
        // must not stay open.
        Finish(opening);
        StepFor(0.5f);
        Assert.False(IsShown(UIScreens.TutorialMessage) || IsShown(UIScreens.FakeTutorialMessage));
    }

    /// <summary>
    /// A start progress of 0 makes the lesson due at once, and four frames let it appear if the
    /// target is visible.
    /// </summary>
    private void Teach(TutorialType type, SceneObject target)
    {
        Game.CurrentPattern.Object.AddChild("Lesson").Add(new Tutorial { Type = type, StartProgress = 0, TargetObject = target });
        Step(4);
    }

    /// <summary>
    /// Hands out a logic made by the test, which keeps the reference and can call it directly.
    /// </summary>
    private sealed class DrivenTutorial(BaseTutorialLogic logic) : BaseTutorial
    {
        protected override BaseTutorialLogic CreateLogic() => logic;
    }

    private sealed class HastyLogic : BaseTutorialLogic
    {
        public override async Task StartTutorial()
        {
            await CommonTutorialStart();
            // Hiding this screen is what ends the lesson; the test that starts it makes no other
            // call to complete it.
            ScreenManager.Instance.Hide(UIScreens.FakeTutorialMessage);
        }

        public Task OpenScreens() => CommonTutorialStart();

        protected override string GetTutorialMessage() => "";
    }
}
