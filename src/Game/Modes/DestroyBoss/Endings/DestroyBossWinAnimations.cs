using Vantors.Game.Presentation.Timelines;
using Vantors.Game.State;

namespace Vantors.Game.Modes.DestroyBoss.Endings;

/// <summary>Plays the cut-scene that fits the way in which a destroy-boss level was won.</summary>
public sealed class DestroyBossWinAnimations : Behaviour
{
    /// <summary>Raised at a skip, and at the cut-scene's end whether it was skipped or not.</summary>
    public event Action? Finished;

    public void StartWinAnimation(CompleteReason reason)
    {
        if (!Enum.IsDefined(reason))
            Log.Error($"Undefined camera logic for complete reason {reason}");

        var type = reason == CompleteReason.FinishReached ? TimelineType.JumpToHelicopter : TimelineType.HostageDance;
        if (Data.SceneLinks.Cover!.SceneCameras!.TryGetTimelineLogic(type) is not { } logic)
        {
            FinishAnimation();
            return;
        }

        logic.Finished += new TouchToSkip(FinishAnimation).Finish;
        logic.Begin();
    }

    public void FinishAnimation() => Finished?.Invoke();
}
