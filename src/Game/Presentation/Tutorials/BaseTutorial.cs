using Vantors.Game.LevelFlow;
using Vantors.Game.Services;
using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Hud;

namespace Vantors.Game.Presentation.Tutorials;

/// <summary>A lesson in a chunk: it freezes the game under a message, and once it is done its kind is never shown again.</summary>
public class BaseTutorial : Behaviour
{
    private const int NoRequest = -1;

    private int _pauseRequestToken = NoRequest;
    private bool _tutorialComplete;

    public TutorialType Type { get; set; }

    /// <summary>Only the lesson of a switch heeds it.</summary>
    public TutorialMessage.Align MessageAlign { get; init; } = TutorialMessage.Align.Center;

    public bool IsTutorialComplete => !GlobalSettings.HudEnabled || Var.IsTutorialComplete(Type) || _tutorialComplete;

    /// <summary>Drives a tutorial that does not drive itself. Null before the start.</summary>
    protected BaseTutorialLogic? Logic { get; private set; }

    /// <summary>Its message has come up.</summary>
    public bool TutorialStarted { get; private set; }

    protected bool IsFreezing => _pauseRequestToken != NoRequest;

    public void StartTutorial()
    {
        TutorialStarted = true;
        if (IsFreezing)
            return;

        // A shot that is on its way must not end the lesson in the next frame.
        _pauseRequestToken = LevelServices.TimeController.AddRequest(0, TimeController.Priority.TutorialPause);
        LevelServices.TimeController.ForceUpdate();
    }

    /// <param name="waitForWin">The kind counts as learnt only if the level is won.</param>
    public virtual void CompleteTutorial(bool restoreTime, bool waitForWin)
    {
        if (waitForWin)
            EventBus.AddListener<LevelWinEvent>(OnLevelWin, Alive);
        else
            Var.CompleteTutorial(Type);

        _tutorialComplete = true;
        if (restoreTime)
            Unfreeze();
    }

    /// <summary>Opens one of the tutorial's screens. If that fails, the tutorial is given up and the answer is null.</summary>
    internal async Task<T?> Open<T>(UIScreens id) where T : BaseScreen
    {
        try
        {
            var screen = (T)await ScreenManager.Instance.Show(id).WaitAsync(Alive);
            if (IsFreezing)
                return screen;
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Log.Error($"The screen {id} of the tutorial {Type} could not be opened; the game goes on without it.", exception);
        }

        GiveUp();
        return null;
    }

    /// <summary>Ends this tutorial and lets the game run on. Its kind stays to be learnt.</summary>
    protected virtual void GiveUp()
    {
        _tutorialComplete = true;
        Unfreeze();
        ScreenManager.Instance.Hide(UIScreens.TutorialMessage);
        ScreenManager.Instance.Hide(UIScreens.FakeTutorialMessage);
    }

    /// <summary>A mode's tutorial answers with the logic of its kind.</summary>
    protected virtual BaseTutorialLogic? CreateLogic() => null;

    protected override void OnStart() => PrepareTutorialLogic();

    protected override void OnDestroy()
    {
        Logic?.Destroy();
        Unfreeze();
    }

    private void PrepareTutorialLogic()
    {
        Logic = CreateLogic();
        Logic?.Prepare(this);
    }

    private void OnLevelWin(LevelWinEvent _) => Var.CompleteTutorial(Type);

    private void Unfreeze()
    {
        if (IsFreezing && LevelServices.IsActive)
            LevelServices.TimeController.RemoveRequest(_pauseRequestToken);
        _pauseRequestToken = NoRequest;
    }
}
