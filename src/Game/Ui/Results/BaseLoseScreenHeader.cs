using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.LiveEvents;
using Vantors.Game.State;
using Vantors.Game.Ui.Elements;

namespace Vantors.Game.Ui.Results;

/// <summary>A title of the lose screen, which says why the level was lost and tells when it has come in.</summary>
public class BaseLoseScreenHeader : Behaviour
{
    public event Action? HeaderInFinished;

    public required Animator Animator { get; init; }

    /// <summary>Lies on a tag. Null for a title that does not name the level.</summary>
    public Label? LevelLabel { get; init; }

    public virtual void Init(LoseScreen.GameOverLevelType levelType)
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

/// <summary>The boss event's fight is no level of the list, so its title names none.</summary>
public sealed class LoseScreenBossHeader : BaseLoseScreenHeader
{
    public override void Init(LoseScreen.GameOverLevelType levelType)
    {
        base.Init(levelType);
        LevelLabel?.Object.Parent!.SetActive(!BossEventConfigWrapper.IsEventActive);
    }
}
