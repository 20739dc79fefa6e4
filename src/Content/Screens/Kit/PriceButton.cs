using Vantors.Engine.Screens;

namespace Vantors.Content.Screens.Kit;

/// <summary>Keeps a price's button grey for as long as the player cannot pay. A click on it still tells what is missing.</summary>
internal sealed class PriceButton(Button button, Func<bool> isAffordable) : Behaviour
{
    protected override void OnLateUpdate() => button.IsMuted = button.IsRunning && !isAffordable();
}
