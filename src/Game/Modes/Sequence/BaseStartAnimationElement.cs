using Vantors.Game.Analytics;
using Vantors.Game.LevelFlow;
using Vantors.Game.LevelFlow.Sequence;
using Vantors.Game.Modes.Cameras;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Modes.Sequence;

/// <summary>Hands the picture from the menu's view to the level's cameras, starts the level, and leaves its intro running.</summary>
public abstract class BaseStartAnimationElement : InstantElement
{
    protected static SceneCameras Cameras => Data.SceneLinks.Rig!.SceneCameras!;

    protected abstract ModePatternController Pattern { get; }

    /// <summary>Sooner or later it opens fire and sets the time manager running.</summary>
    protected abstract void StartIntro(ModeGameController game);

    protected sealed override void Apply(SequenceContext context)
    {
        EventBus.Dispatch(new StartGameAnimationTriggeredEvent());
        ScreenManager.Instance.TryGetScreen<LevelBar>()?.TurnToPlay();
        HandOverCamera(Data.SceneLinks.Rig!);
        Pattern.StartLevel();
        LogAnalytics.LevelStarted(Var.CurrentLevel, [Pattern], GlobalSettings.GetGameDifficulty());
        LevelServices.BossEventConfigWrapper.Attack();
        Data.SceneLinks.Player.StartGame();
        StartIntro(context.Get<ModeGameController>(ContextTags.GameController));
    }

    /// <summary>Reports a step of the intro that fails, and lets the level go on.</summary>
    protected static void Guarded(string origin, Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            var text = $"{exception.Message} {exception.StackTrace}";
            Log.Error(text);
            LogAnalytics.ReportError(origin, $"{text};\nLevel: {Data.LevelState.LevelNumber}");
        }
    }

    private static void HandOverCamera(SceneLinks.ModeSceneLinks links)
    {
        Data.SceneLinks.MainCameraTransform.SetParent(links.MainCameraParent, keepWorldPose: false);
        Cameras.Helicopter.SetParent(links.HelicopterParent, keepWorldPose: false);
        Cameras.StopMenuCamera();
        EventBus.Dispatch(new CutToIntroEvent());
    }
}
