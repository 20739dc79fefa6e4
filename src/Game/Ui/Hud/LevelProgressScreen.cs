using Vantors.Engine.Animation;
using Vantors.Game.Config;
using Vantors.Game.LevelContent.Tables;
using Vantors.Game.Presentation.Cameras;
using Vantors.Game.State;
using Vantors.Game.Ui.Map;

namespace Vantors.Game.Ui.Hud;

/// <summary>Shows the levels of the present stage as points on the way to its boss.</summary>
public sealed class LevelProgressScreen : BaseScreen
{
    private bool _hasPoints;

    /// <summary>True while the screen is shown with points.</summary>
    public static bool IsShowed => ScreenManager.Instance.TryGetScreen(UIScreens.LevelProgress) is LevelProgressScreen { _hasPoints: true };

    public required SceneObject ProgressParent { get; init; }

    public required Template ProgressPointTemplate { get; init; }

    public required SceneObject LineObject { get; init; }

    public required Animator Animator { get; init; }

    private static bool IsMainScreen { get => Run.State<Opening>().IsMainScreen; set => Run.State<Opening>().IsMainScreen = value; }

    /// <param name="fromMainScreen">It marks the level to come, and not the one just played.</param>
    public static void ShowProgress(bool fromMainScreen)
    {
        if (!RemoteConfigWrapper.BossLevelsEnabled)
            return;

        IsMainScreen = fromMainScreen;
        ScreenManager.Instance.Show(UIScreens.LevelProgress).Forget();
    }

    public static void HideProgress() => ScreenManager.Instance.Hide(UIScreens.LevelProgress);

    public override UIScreens GetScreenType() => UIScreens.LevelProgress;

    public override Task Show()
    {
        RegisterScreenAnimator(Animator);
        if (IsMainScreen)
            Animator.SetTrigger("ForceIdle");

        AddPoints(IsMainScreen ? Var.CurrentLevel : Var.CurrentLevel - 1);
        EventBus.AddListener<CameraAnimationListener.Event>(OnCameraMoment, Alive);
        EventBus.AddListener<BoosterScreenShownEvent>(_ => Close(), Alive);
        EventBus.AddListener<BonusLevelOfferShownEvent>(_ => Close(), Alive);
        return base.Show();
    }

    public override void Close()
    {
        _hasPoints = false;
        base.Close();
    }

    private void AddPoints(int markedLevel)
    {
        var current = StageStructureManager.SlotOf(markedLevel);
        var levels = Enumerable.Range(Math.Max(1, markedLevel) - current, RemoteConfigWrapper.LevelsOnStage);
        var types = levels.Select(level => LevelConfigWrapper.Instance.GetLevelType(level)).ToList();
        _hasPoints = types.Contains(LevelType.Boss);
        LineObject.SetActive(_hasPoints);
        if (!_hasPoints)
            return;

        foreach (var (index, type) in types.Index())
        {
            var point = ProgressPointTemplate.Instantiate(ProgressParent).Require<MainMenuMapPoint>();
            point.Init(type, passed: index < current, isCurrent: index == current, IsMainScreen);
        }
    }

    private void OnCameraMoment(CameraAnimationListener.Event moment)
    {
        if (moment.Type == CameraAnimationListener.EventType.ShowShield)
            Close();
    }

    private sealed class Opening
    {
        public bool IsMainScreen { get; set; }
    }
}
