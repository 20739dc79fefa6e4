using Vantors.Engine.Animation;

namespace Vantors.Game.Ui.Elements;

/// <summary>What the animator of a button listens to.</summary>
public static class ButtonParameters
{
    public const string Normal = "Normal";
    public const string OnIn = "on_in";
    public const string Disabled = "Disabled";

    /// <summary>While set, the button pulses to ask for a click.</summary>
    public const string IsPump = "normal_is_pump";

    public static void PlayButtonIn(this Animator animator)
    {
        animator.ResetTrigger(Normal);
        animator.SetTrigger(OnIn);
    }
}
