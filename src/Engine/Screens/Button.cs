using Vantors.Engine.Screens.Painting;

namespace Vantors.Engine.Screens;

/// <summary>
/// Makes its widget clickable. With all below it, it swells under the pointer, dips when pressed and greys when it is off.
/// </summary>
public class Button : PointerTrigger
{
    private const float Responsiveness = 22;

    /// <summary>From -1, fully pressed, to 1, fully hovered.</summary>
    private float _lift;

    public bool Interactable { get; set; } = true;

    /// <summary>Whether the look answers the pointer. A button that covers a whole screen should keep still.</summary>
    public bool Reacts { get; set; } = true;

    /// <summary>Whether the look turns grey while the button is not interactable.</summary>
    public bool GreysOut { get; set; } = true;

    /// <summary>Makes the look grey although the button still takes clicks, as a price that cannot be paid does.</summary>
    public bool IsMuted { get; set; }

    public override void Click()
    {
        if (Interactable)
            base.Click();
    }

    internal Brush Dress(in Brush brush)
    {
        if (!Reacts)
            return brush;

        var swell = 1 + _lift * (_lift > 0 ? 0.04f : 0.06f);
        return brush with
        {
            Matrix = Matrix4x4.CreateScale(swell) * brush.Matrix,
            Light = brush.Light + _lift * 0.09f,
            Grey = IsMuted || (!Interactable && GreysOut) ? 1 : brush.Grey,
        };
    }

    protected override void OnUpdate()
    {
        var wanted = !Interactable || !IsHovered ? 0 : IsPressed ? -1 : 1;
        _lift = Mathx.Lerp(_lift, wanted, Responsiveness * Time.UnscaledDelta);
    }

    protected override void OnDisable() => _lift = 0;
}
