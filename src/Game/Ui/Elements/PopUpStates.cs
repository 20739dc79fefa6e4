using Vantors.Engine.Animation;

namespace Vantors.Game.Ui.Elements;

/// <summary>The animator states that plates and panels wait for.</summary>
public static class PopUpStates
{
    /// <summary>The panel has come in.</summary>
    public const string Idle = "PopUpIdle";

    public static FrameWait Reaches(this Animator animator, string state, CancellationToken owner) =>
        Wait.Until(() => animator.IsInState(state), owner);

    /// <summary>Plays the panel's way out, to its end.</summary>
    public static FrameWait Disappear(this Animator animator, CancellationToken owner)
    {
        animator.SetTrigger(BaseScreen.TRIGGER_CLOSE_SCREEN);
        return animator.Reaches(ScreenParts.Finished, owner);
    }
}
