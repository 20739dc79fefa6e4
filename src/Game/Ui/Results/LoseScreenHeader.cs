using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Results;

/// <summary>A title of the lose screen, which says why the level was lost and tells when it has come in.</summary>
public sealed class LoseScreenHeader : Behaviour
{
    public event Action? HeaderInFinished;

    public required Animator Animator { get; init; }

    /// <summary>Null for a title that does not name the level.</summary>
    public Label? LevelLabel { get; init; }

    public void Init(LoseScreen.GameOverLevelType levelType)
    {
        Object.SetActive(true);
        LevelLabel?.Text = levelType == LoseScreen.GameOverLevelType.Event
            ? LevelNames.InEvent(EventUtils.GetCurrentWave(), EventUtils.GetCurrentLevelInWave())
            : LevelNames.InMainList(Var.CurrentLevel);
        ComeIn().Forget(this);
    }

    private async Task ComeIn()
    {
        await Animator.Reaches(PopUpStates.Idle, Alive);
        HeaderInFinished?.Invoke();
    }
}
