using Vantors.Engine.Animation;

namespace Vantors.Game.Ui.Results.Chests;

/// <summary>Passes on the moment of a chest's opening at which its reward is to be seen.</summary>
public sealed class ChestAnimationEventsListener : Behaviour
{
    public const string OpenTrigger = "open";

    public event Action? OnShowReward;

    public void ShowRewardEvent() => OnShowReward?.Invoke();

    protected override void OnCreate() => Object.Require<Animator>().Listen(nameof(ShowRewardEvent), _ => ShowRewardEvent());
}
