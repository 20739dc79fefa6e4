using Vantors.Engine.Screens.Fields;

namespace Vantors.Game.Debugging.Rows;

/// <summary>A box that is ticked by a click or by the keyboard.</summary>
public sealed class Tick : KeyButton
{
    public required SceneObject Mark { get; init; }

    public bool IsOn => Mark.ActiveSelf;

    public void Bind(bool isOn, Action<bool> set)
    {
        Mark.SetActive(isOn);
        Clicked += () =>
        {
            Mark.SetActive(!IsOn);
            set(IsOn);
        };
    }
}
