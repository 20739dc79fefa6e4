using Vantors.Engine.Screens;

namespace Vantors.Game.Presentation.Audio;

/// <summary>Clicks as soon as the pointer goes down on its button.</summary>
public sealed class ButtonSound : Behaviour
{
    protected override void OnCreate()
    {
        var button = Object.Require<Button>();
        button.Down += () =>
        {
            if (button.Interactable)
                AudioManager.Play(Sounds.ButtonClick);
        };
    }
}
