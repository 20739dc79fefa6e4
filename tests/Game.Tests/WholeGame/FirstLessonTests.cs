/*
 * Plays early levels step by step, to see that each lesson comes up and points at a target in the
 * open. A test begins with Start, which creates the rig, walks to the running level and readies
 * the marksman and his tactics; the other helpers rely on those fields. Until drives the rest: it
 * acts and steps the rig until a condition holds, and fails after Patience seconds. Defend shoots
 * only under a lasting threat, while Fight shoots at once.
 */
using Vantors.Engine.Cameras;
using Vantors.Engine.Collision;
using Vantors.Engine.Screens;
using Vantors.Game.Characters.Hostages;
using Vantors.Game.Characters.Signs;
using Vantors.Game.Modes.Classic;
using Vantors.Game.Presentation;
using Vantors.Game.Presentation.Hints;
using Vantors.Game.State;
using Vantors.Game.Ui.Hud;
using Vantors.Workbench;
using Vantors.Workbench.Playing;
using Vantors.Workbench.Playing.Fighting;
using Vantors.Workbench.Playing.Modes;

namespace Vantors.Game.Tests.WholeGame;

/// <summary>The shipped levels teach a slow beginner, who shoots only at what has threatened him for a while.</summary>
public sealed class FirstLessonTests : IDisposable
{
    private const float Hesitation = 0.5f;
    private const float Patience = 60;

    private readonly ScratchFolder _data = new();
    private readonly Hand _hand = new(new QueuedInput());
    private Rig _rig = null!;
    private Marksman _marksman = null!;
    private Tactics _tactics = null!;
    private float? _threatenedSince;

    public static MatrixTheoryData<int, bool> WindowsAndSchemes => new([1280, 720], [false, true]);

    private static TutorialMessage? Message => Scene.FindFirst<TutorialMessage>();

    private static Camera View => Data.SceneLinks.MainCamera;

    private static SceneObject Chunk => Scene.FindFirst<LevelController>()!.GameController!.CurrentPattern.Object;

    public void Dispose()
    {
        _rig.Dispose();
        _data.Dispose();
    }

    [Theory]
    [MemberData(nameof(WindowsAndSchemes))]
    public void The_first_level_teaches_the_shot_and_then_the_barrel(int width, bool dragsCursor)
    {
        Start(level: 1, width, dragsCursor);

        FollowLesson(Layers.Enemy);
        FollowLesson(Layers.Explosive);
        Until(() => Var.CurrentLevel == 2, Fight);

        Assert.True(Var.IsTutorialComplete(TutorialType.KillEnemy) && Var.IsTutorialComplete(TutorialType.Explosion));
    }

    [Theory]
    [MemberData(nameof(WindowsAndSchemes))]
    public void The_first_shot_at_a_hostage_is_a_warning(int width, bool dragsCursor)
    {
        Start(level: 3, width, dragsCursor);
        var hostage = Chunk.GetAllInChildren<Hostage>()[0];
        // Waits for a hostage whom nothing hides and who stands within a tenth of the window's
        // width from its middle, between 512 and 768 of 1280.
        Until(() => PointOn(hostage) is var point && SeenAt(point) == Layers.Hostage && MathF.Abs(point.X / width - 0.5f) < 0.1f, Defend);

        // The point is worked out anew in each step, so the aim follows a hostage who moves.
        Until(() => Var.IsTutorialComplete(TutorialType.Hostage), () => _hand.FireAt(PointOn(hostage), isContinuous: false));

        Assert.Equal(GameHint.HintType.HostageTutorial, Scene.FindFirst<GameHintCollector>()!.GlobalHint.CurrentType);
        _hand.LetGo();
        // Leaves a shot that is still on its way time to do harm before the hostage is checked.
        Pass(0.6f);
        Assert.True(hostage.IsAlive);
    }

    [Theory]
    [InlineData(1280, false, false)]
    [InlineData(720, false, false)]
    [InlineData(1280, false, true)]
    [InlineData(1280, true, true)]
    [InlineData(720, false, true)]
    [InlineData(720, true, true)]
    public void The_first_armored_enemy_is_pointed_out(int width, bool dragsCursor, bool isQuick)
    {
        Start(level: 4, width, dragsCursor);
        // The quick player does not wait to be threatened. FollowLesson then finds the message
        // already up and has nothing to defend against.
        if (isQuick)
            Until(() => Message is not null, Fight);

        FollowLesson(Layers.Enemy);

        Assert.True(Var.IsTutorialComplete(TutorialType.Armored));
    }

    private static Vector2 PointOn(Hostage hostage) => View.WorldToScreen(hostage.Center).XY;

    private static int? SeenAt(Vector2 point)
    {
        // Takes in more than the targets, so that a hard or soft thing in front of one is reported
        // in its place.
        const int Solid = LayerMaskCustom.SmallCharacter | LayerMaskCustom.Explosive | LayerMaskCustom.HardAll | LayerMaskCustom.Soft;
        return Physics.Raycast(View.ScreenRay(point), out var hit, 40, Solid) ? hit.Object!.Layer : null;
    }

    /// <summary>What is drawn over the middle of the target at a screen point, or over its sides.</summary>
    private static List<string> SceneryBefore(Vector2 point)
    {
        const float HalfWidth = 0.25f;
        // This mask leaves the hard and soft layers out, so the ray reaches the target through
        // whatever stands before it. That is then searched for along three lines from the eye, to
        // the point hit and 0.25 to either side.
        Physics.Raycast(View.ScreenRay(point), out var target, 40, LayerMaskCustom.SmallCharacter | LayerMaskCustom.Explosive);
        var (eye, side) = (View.Object.Position, View.Object.Right * HalfWidth);
        return new DrawnScenery().CrossedBy((eye, target.Point), (eye, target.Point - side), (eye, target.Point + side));
    }

    private void Start(int level, int width, bool dragsCursor)
    {
        // Has to be written before the rig is created, which gets this folder as its data.
        File.WriteAllText(Path.Combine(_data.Path, "game_settings.json"), $$"""{ "aim_autoshoot": {{(dragsCursor ? 1 : 0)}} }""");
        // The height is what the width leaves of 2000: 1280 gives a wide window of 1280 x 720, and
        // 720 a tall one of 720 x 1280.
        var settings = new PlaySettings { From = level, DataFolder = _data.Path, Size = (width, 2000 - width) };
        _rig = new Rig(settings);
        _marksman = new Marksman(_hand, new MachineReflexes(), new Random(1));
        Until(() => Data.LevelState.GameStarted, new ScreenWalker(_hand, new Random(1), settings with { Temper = Temper.Idle }).Walk);
        _hand.BeginLevel();
        // The tactics are made from the level's game controller, hence only after the wait for the
        // game to start.
        _marksman.BeginFight(_tactics = Tactics.For(Scene.FindFirst<LevelController>()!.GameController!, isPatient: true));
    }

    /// <summary>Plays up to the next message, checks that it points at a target in the open, and does what it asks.</summary>
    private void FollowLesson(int targetLayer)
    {
        Until(() => Message is not null, Defend);
        _hand.LetGo();
        Pass(1);
        // Taken once for the whole lesson. The check that time stands still is what lets the same
        // point serve for the shots below.
        var point = Canvas.ToScreen(Message!.TutorialPositionAnchor.Position.XY);
        Assert.Equal((0, targetLayer), (Time.Scale, SeenAt(point)));
        Assert.Empty(SceneryBefore(point));
        // In a window of 1280 x 720 the target must lie between 320 and 1088 across and between
        // 216 and 576 in height.
        Assert.InRange(point.X / Display.Width, 0.25f, 0.85f);
        Assert.InRange(point.Y / Display.Height, 0.3f, 0.8f);

        if (targetLayer == Layers.Explosive)
            _hand.Click(point);
        Until(() => Message is null, () => _hand.FireAt(point, isContinuous: false));
        _hand.LetGo();
    }

    private void Defend()
    {
        var isThreatened = Chunk.GetAllInChildren<Marks>().Exists(marks => marks.IsActive);
        // Keeps the moment at which the threat began; one look without an active mark clears it. A
        // threat from 10.0 on is answered after 10.5. Without a threat the difference below is
        // null, which is not greater than anything, so the hand lets go.
        _threatenedSince = isThreatened ? _threatenedSince ?? Time.UnscaledNow : null;
        if (Time.UnscaledNow - _threatenedSince > Hesitation)
            Fight();
        else
            _hand.LetGo();
    }

    private void Fight() => _marksman.Fight(_tactics);

    private void Pass(float seconds)
    {
        // Counts unscaled time, because a message sets the time scale to zero and game time would
        // never reach the end.
        for (var end = Time.UnscaledNow + seconds; Time.UnscaledNow < end;)
            _rig.Step();
    }

    private void Until(Func<bool> isDone, Action act)
    {
        // The condition is asked before the first action, so one that already holds costs no step
        // and no shot.
        for (var end = Time.UnscaledNow + Patience; !isDone(); _rig.Step())
        {
            Assert.True(Time.UnscaledNow < end, "It did not happen.");
            act();
        }

        _rig.AssertNoErrors();
    }
}
