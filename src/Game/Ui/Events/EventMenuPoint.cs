using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Game.Config;
using Vantors.Game.LiveEvents;

namespace Vantors.Game.Ui.Events;

/// <summary>One dot of the wave's row: a level to come, to play or won, or the reward.</summary>
public sealed class EventMenuPoint : Behaviour
{
    public const string CompleteTrigger = "Complete";

    public required SceneObject GrayState { get; init; }
    public required SceneObject YellowState { get; init; }
    public required SceneObject GreenState { get; init; }
    public required SceneObject GearsState { get; init; }
    public required SceneObject MoneyState { get; init; }
    public required Animator Animator { get; init; }

    public void SetGrayState() => ShowOnly(GrayState);

    public void SetYellowState() => ShowOnly(YellowState);

    public void SetGreenState() => ShowOnly(GreenState);

    public void SetRewardState()
    {
        var (state, amounts) = RemoteConfigWrapper.EventMoneyInsteadOfGearsRewards
            ? (MoneyState, RemoteConfigWrapper.EventWaveMoneyRewards)
            : (GearsState, RemoteConfigWrapper.EventWaveGearsRewards);
        ShowOnly(state);
        state.Find("Amount")!.Require<Label>().Text = $"{amounts.ElementAtOrDefault(EventUtils.GetCurrentWave() - 1)}";
    }

    public void GoIn() => Animator.SetTrigger(CompleteTrigger);

    private void ShowOnly(SceneObject shown)
    {
        foreach (var state in (ReadOnlySpan<SceneObject>)[GrayState, YellowState, GreenState, GearsState, MoneyState])
            state.SetActive(state == shown);
    }
}
